import { NUM_OF_PAYMENTS } from '../base/constants/limits';
import { DEFAULT_COUNTRY_CODES_BY_REGION } from '../base/constants/regions';
import { settings } from '../base/settings';
import { formatNumberAsMoney } from '../ui/format/money';

/** The four instalments of a purchase, as texts. The last takes the cents that don't divide. */
export function calculatePaymentAmounts(
  total: number,
  countryCode: string = DEFAULT_COUNTRY_CODES_BY_REGION[settings.defaultRegion],
): string[] {
  const share = movePoint(Math.floor(movePoint(total / NUM_OF_PAYMENTS, 2)), -2);
  const last = total - (NUM_OF_PAYMENTS - 1) * share;
  return [share, share, share, last].map(
    (amount) => formatNumberAsMoney(amount, countryCode) ?? '',
  );
}

/** In the number's text: multiplied by 100, 1.15 would be a little less than 115. */
function movePoint(value: number, places: number) {
  const [digits, exponent = 0] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
}
