/** Fit for keys and paddings. */
export const randomBytes = (count: number) => crypto.getRandomValues(new Uint8Array(count));
