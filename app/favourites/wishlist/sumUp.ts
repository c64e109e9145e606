import { sumOf } from '../../base/cents';
import type { ProductRecord } from '../../shop/store/records';
import { formatNumberAsMoney } from '../../ui/format/money';

export interface SelectedTotal {
  amount: number;
  formattedAmount?: string | null;
}

/** In the consumer's currency, whatever the products' are. */
export function sumUp(products: readonly ProductRecord[], countryCode: string) {
  const amount = sumOf(products.map(({ price }) => Number(price) || 0));
  const currencies = new Set(products.flatMap(({ currencyCode }) => currencyCode || []));
  const total: SelectedTotal = {
    amount,
    formattedAmount: formatNumberAsMoney(amount, countryCode),
  };
  return { total, hasMultipleCurrencies: currencies.size > 1 };
}
