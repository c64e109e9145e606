/** The HTTP status of a failed request. One that was never sent has none. */
export const statusOf = (answer: object) => (answer as { error?: { error?: number } }).error?.error;
