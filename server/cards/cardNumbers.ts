export function hasRightCheckDigit(number: string) {
  if (!/^\d{12,19}$/.test(number)) return false;
  let sum = 0;
  for (const [place, digit] of [...number].reverse().map(Number).entries()) {
    sum += place % 2 ? doubled(digit) : digit;
  }
  return sum % 10 === 0;
}

/** The digits of the double, added up. */
const doubled = (digit: number) => (digit < 5 ? 2 * digit : 2 * digit - 9);

const beginnings: Record<string, string> = {
  AMEX: '3700000000',
  DISCOVER: '60110000000',
  MASTERCARD: '55000000000',
};

/** A number that could be the card's: its own isn't known. */
export const numberEndingIn = (lastDigits: string, brand: string) =>
  [...'0123456789']
    .map((digit) => `${beginnings[brand] ?? '41000000000'}${digit}${lastDigits}`)
    .find(hasRightCheckDigit) ?? lastDigits;
