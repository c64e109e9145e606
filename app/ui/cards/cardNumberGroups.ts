/**
 * Reduces a card number to its digits and joins them in spaced groups: 378282246310005 becomes
 * "3782 822463 10005", and missing text becomes "".
 */
export const toBaseCardNumber = (text?: string | null) => (text ?? '').replace(/\D/g, '');

/** In fours; American Express has 4, 6 and the rest. */
export function groupCardNumber(text: string | null | undefined, isAmericanExpress: boolean) {
  const digits = toBaseCardNumber(text);
  const groups = isAmericanExpress
    ? [digits.slice(0, 4), digits.slice(4, 10), digits.slice(10)]
    : digits.match(/\d{1,4}/g);
  return groups?.join(' ').trim() ?? '';
}
