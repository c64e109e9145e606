/** Half a cent goes up, also where the binary fraction lies just below it, as that of 1.005 does. */
export const toCents = (amount: number) => Math.round(Number((amount * 100).toPrecision(12)));

export const sumOf = (amounts: readonly number[]) =>
  amounts.reduce((cents, amount) => cents + toCents(amount), 0) / 100;
