import {
  CURRENCY_CODE_BY_COUNTRY_CODE,
  CURRENCY_SYMBOL_BY_CURRENCY_CODE,
} from '../../base/constants/regions';

export interface Money {
  /** In dollars or pounds, not cents; the service also sends texts such as "67.96". */
  amount?: number | string | null;
  /** ISO code, "AUD". */
  currency?: string | null;
}

type MaybeCode = string | null | undefined;

const currencies: Readonly<Record<string, string>> = CURRENCY_CODE_BY_COUNTRY_CODE;
const symbols: Readonly<Record<string, string>> = CURRENCY_SYMBOL_BY_CURRENCY_CODE;

/** "$40.00", or "$40" with `trimWholeNumbers`. Null when there is nothing to show. For a bare number see `formatNumberAsMoney`. */
export function formatMoney(money?: Money | null, trimWholeNumbers = false): string | null {
  if (!money?.currency) return null;
  const amount = Number(money.amount);
  if (!Number.isFinite(amount)) return null;
  const decimals = trimWholeNumbers && Number.isInteger(amount) ? 0 : 2;
  const symbol = symbols[money.currency] ?? `${money.currency} `;
  return `${amount < 0 ? '-' : ''}${symbol}${Math.abs(amount).toFixed(decimals)}`;
}

/** An amount in the country's currency. Only takes numbers; `formatMoney` also takes texts. */
export function formatNumberAsMoney(
  amount: unknown,
  countryCode: MaybeCode,
  trimWholeNumbers = false,
): string | null {
  if (typeof amount !== 'number' || !countryCode) return null;
  return formatMoney({ amount, currency: currencies[countryCode] }, trimWholeNumbers);
}

/** "119,00 $", as the service writes it in French: "$119.00", as the app writes it everywhere. */
export function respellAmounts<Text extends string | null | undefined>(text: Text) {
  const respell = (_: string, units: string, cents?: string) =>
    `$${units.replace(/\D/g, '')}${cents ? `.${cents}` : ''}`;
  return (text ? text.replace(frenchAmount, respell) : text) as Text;
}

/** Never the end of a longer number. */
const frenchAmount =
  /(?<![\d.,$])(\d{1,3}(?:[\u00a0\u202f ]\d{3})+|\d+)(?:[.,](\d\d))?[\u00a0\u202f ]?\$(?!\d)/g;

export const getCurrencySymbol = (countryCode: MaybeCode): string | undefined =>
  symbols[currencies[countryCode ?? ''] ?? ''];

/** "($50.5 USD @ 1.4321)": an amount in the merchant's currency and the rate used, both as they came. */
export function formatAmountWithExchangeRate(
  amount: number | string,
  currencyCode: string,
  exchangeRate: number | string,
  squareBrackets = false,
): string {
  const text = `${symbols[currencyCode] ?? ''}${amount} ${currencyCode} @ ${exchangeRate}`;
  return squareBrackets ? `[${text}]` : `(${text})`;
}

/** What the consumer types between dollars and cents. */
export const getDecimalSeparatorForLocale = (locale: string) => (locale === 'fr-CA' ? ',' : '.');

export const centsToDollarsString = (cents: number) => (cents / 100).toFixed(2);
