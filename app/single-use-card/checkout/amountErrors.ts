import { t } from '../../i18n/translator';
import { KnownError } from '../../services/typed/callErrors';
import { formatMoney } from '../../ui/format/money';
import { CREATE_CARD_ERROR_TRANSLATION_MAP, MESSAGE_CODES } from '../model/ghostCardConstants';
import type { MerchantLimit } from '../model/records';

const errors = 'ghostCard.createCard.errors';

/** Why this amount can't be spent here. Null for one that can, and for what is no number. */
export function amountError(
  amount: number,
  merchantName: string,
  { min, max, currency }: MerchantLimit,
  /** Left out while it is not known. */
  balance = Number.POSITIVE_INFINITY,
) {
  const withLimit = (key: string, limit: number) =>
    t(`${errors}.${key}`, { merchantName, amount: formatMoney({ amount: limit, currency }) });
  if (balance <= 0 && amount) return t(`${errors}.amountTooHigh.creditZero`);
  if (amount > balance) return t(`${errors}.amountTooHigh.credit`);
  if (amount <= min) return withLimit('amountTooLow', min);
  if (amount >= max) return withLimit('amountTooHigh.merchant', max);
  return null;
}

/** What the service said when it refused to create a card. */
export const refusalOf = (error: unknown): { errorCode?: string; message?: string } =>
  error instanceof KnownError ? error.data : {};

export function createErrorText(error: unknown) {
  const { errorCode = '', message } = refusalOf(error);
  const key = CREATE_CARD_ERROR_TRANSLATION_MAP[errorCode];
  if (key) return t(key);
  if (message && errorCode === 'restricted_items') {
    return t(`${errors}.restrictedItems`, { restrictedItems: message });
  }
  return message && MESSAGE_CODES[errorCode] ? message : t('defaultError.defaultErrorMessage');
}
