export const numeric = /^\d+$/;

/** An amount with at most two decimals. */
export const isValidDecimalNumber = (typed: string) => /^\d+(\.\d{1,2})?$/.test(typed);
