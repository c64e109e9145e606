/** The binary fraction of an amount may lie just below it, as that of 1.005 does. */
const inCents = (amount: number) => Number((amount * 100).toPrecision(12));

/** Half a cent goes up. */
export const toCents = (amount: number) => Math.round(inCents(amount));

/** What is less than a cent goes. */
export const wholeCentsOf = (amount: number) => Math.floor(inCents(amount));

export const sumOf = (amounts: readonly number[]) =>
  amounts.reduce((cents, amount) => cents + toCents(amount), 0) / 100;
