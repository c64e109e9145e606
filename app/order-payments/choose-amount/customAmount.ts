import { toCents } from '../../base/cents';
import { t } from '../../i18n/translator';
import { formatMoney, getDecimalSeparatorForLocale } from '../../ui/format/money';

const LEAST = 0.01;

const read = (text: string) => Number.parseFloat(text.replace(',', '.'));

/** The error's text, or nothing. `text` is undefined until the first keystroke, which an emptied field is not. */
export function validateCustomAmount(
  text: string | undefined,
  owed: number,
  currency: string | undefined,
  locale: string,
): string | undefined {
  if (text === undefined) return undefined;
  const isNumber = /^\d*\.?\d*$/.test(text.replace(getDecimalSeparatorForLocale(locale), '.'));
  if (isNumber && read(text) >= LEAST && read(text) <= owed) return undefined;
  return t('orders.partialPayment.paymentError', {
    minError: formatMoney({ amount: LEAST, currency }) ?? '',
    maxError: formatMoney({ amount: owed, currency }) ?? '',
  });
}

/** Of a text that has passed. Rounded here once, so that what is shown is what is paid. */
export const customAmountOf = (text: string) => toCents(read(text)) / 100;
