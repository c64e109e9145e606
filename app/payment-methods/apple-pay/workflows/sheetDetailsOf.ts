/*
 * Builds what the Apple Pay sheet shows for a purpose: one line, a total and the amount they
 * share. contentOf chooses texts and amount by payment type, and sheetDetailsOf fills in the
 * defaults and shapes the result. The text helper completes the translation keys and supplies the
 * app's name.
 */
import dayjs from 'dayjs';
import { CURRENCY_CODE_BY_COUNTRY_CODE } from '../../../base/constants/regions';
import { type CountryCode, settings } from '../../../base/settings';
import { t } from '../../../i18n/translator';
import type { SheetDetails } from '../../../platform/applePayHelper';
import type { ApplePayPurpose } from '../store/records';

/** The sheet's line and its total. Nothing when there is no amount to show. */
export function sheetDetailsOf(
  purpose: ApplePayPurpose,
  countryCode: CountryCode,
): SheetDetails | undefined {
  const { line, total, value, currency } = contentOf(purpose, countryCode);
  // Only a missing amount stops here. A value of 0 goes on and is shown as "0".
  if (value === undefined) return undefined;
  const amount = {
    currency: currency ?? CURRENCY_CODE_BY_COUNTRY_CODE[countryCode],
    value: String(value),
  };
  return {
    id: t('cards.applePayPaymentSheetId', { appName: settings.appName.toLowerCase() }),
    displayItems: [{ label: line, amount }],
    total: { label: total ?? text('CorporateName'), amount },
  };
}

interface Content {
  line: string;
  total?: string;
  value?: number | string;
  currency?: string;
}

function contentOf(purpose: ApplePayPurpose, countryCode: CountryCode): Content {
  if (purpose.paymentType === 'ORDER') {
    // What is still owed comes before the full amount: with 100 scheduled and 25 owed, the sheet
    // asks for 25. Amount and currency fall back separately.
    const { summary, amount, currency } = purpose.paymentSchedules;
    return {
      line: text('Pay'),
      value: summary?.owed?.amount ?? amount,
      currency: summary?.owed?.currency ?? currency,
    };
  }
  if (purpose.paymentType === 'ORDER_PAYMENT_CHANGE') {
    // An empty list gives {} here, so the value is undefined and no sheet details are made.
    // Otherwise the first schedule supplies both date and amount.
    const { dueDate, originalAmount } = purpose.paymentSchedules[0] ?? {};
    // 5 March 2024 reads 03/05/24 in the US and 05/03/24 elsewhere. Without a due date the total
    // falls back to the corporate name.
    const day = dueDate && dayjs(dueDate).format(countryCode === 'US' ? 'MM/DD/YY' : 'DD/MM/YY');
    return {
      line: text('Remaining', { amountOfRemainingPayments: purpose.paymentSchedules.length }),
      total: day ? text('NextPaymentDate', { dueDate: day }) : undefined,
      value: originalAmount?.amount,
      currency: originalAmount?.currency,
    };
  }
  // Any other purpose only authorises. The zero is a string, which passes the check for a missing
  // amount, and the currency follows from the country.
  return { line: text('Auth'), value: '0.00' };
}

const text = (name: string, values?: object) =>
  t(`cards.applePayPaymentSheet${name}`, { appName: settings.appName.toUpperCase(), ...values });
