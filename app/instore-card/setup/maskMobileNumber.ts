/** "049***0006". Nothing for a number too short to hide a digit of. */
export const maskMobileNumber = (number?: string | null) =>
  number && number.length > 7
    ? number.slice(0, 3) + '*'.repeat(number.length - 7) + number.slice(-4)
    : undefined;
