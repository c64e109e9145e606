import { wholeCentsOf } from '../base/cents';
import { NUM_OF_PAYMENTS } from '../base/constants/limits';
import { DEFAULT_COUNTRY_CODES_BY_REGION } from '../base/constants/regions';
import { settings } from '../base/settings';
import { formatNumberAsMoney } from '../ui/format/money';

/** The four instalments of a purchase, as texts. The last takes the cents that don't divide. */
export function calculatePaymentAmounts(
  total: number,
  countryCode: string = DEFAULT_COUNTRY_CODES_BY_REGION[settings.defaultRegion],
): string[] {
  const share = wholeCentsOf(total / NUM_OF_PAYMENTS) / 100;
  const last = total - (NUM_OF_PAYMENTS - 1) * share;
  return [share, share, share, last].map(
    (amount) => formatNumberAsMoney(amount, countryCode) ?? '',
  );
}
