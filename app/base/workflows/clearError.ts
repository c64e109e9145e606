export const CLEAR_ERROR = 'error/CLEAR_ERROR';

/** The slices with error fields empty them. */
export const clearError = () => ({ type: CLEAR_ERROR }) as const;
