export const hasRightCheckDigit = (number: string) =>
  /^\d{12,19}$/.test(number) &&
  [...number]
    .reverse()
    .reduce((sum, digit, place) => sum + Number(place % 2 ? doubled[Number(digit)] : digit), 0) %
    10 ===
    0;

const doubled = [0, 2, 4, 6, 8, 1, 3, 5, 7, 9];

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
