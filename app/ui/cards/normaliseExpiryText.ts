/** What is typed, as month and year: "4" is "04", "13" is "01/3", "0825" is "08/25". */
export const normaliseExpiryText = (text: string) =>
  text
    .replace(/\D/g, '')
    .replace(/^([2-9])$/, '0$1')
    .replace(/^1([3-9])$/, '01/$1')
    .replace(/^0+/, '0')
    .replace(/^([01]\d)(\d{1,2}).*/, '$1/$2');

/** Nothing until both are there. */
export function monthAndYearOf(shown: string) {
  const [, cardExpiryMonth, cardExpiryYear] = shown.match(/^(0\d|1[0-2])\/(\d\d)$/) ?? [];
  return cardExpiryMonth ? { cardExpiryMonth, cardExpiryYear } : undefined;
}
