import type { StyleProp, TextStyle } from 'react-native';
import { formatAmountWithExchangeRate } from '../ui/format/money';
import { TLText } from '../ui/text/TLText';
import type { OrderRecord } from './store/records';

interface Props {
  order: OrderRecord;
  squareBrackets?: boolean;
  style?: StyleProp<TextStyle>;
}

/** For a purchase in the merchant's own currency, with the rate: "($50 USD @ 1.28)". */
export function MerchantPrice({ order, squareBrackets, style }: Props) {
  const { exchangeRate, merchantOrderAmount } = order;
  if (!exchangeRate || !merchantOrderAmount) return null;
  const { amount, currency = '' } = merchantOrderAmount;
  return (
    <TLText style={style}>
      {formatAmountWithExchangeRate(amount, currency, exchangeRate, squareBrackets)}
    </TLText>
  );
}
