import type { StyleProp, TextStyle } from 'react-native';
import { t } from '../i18n/translator';
import { atoms } from '../ui/theme/theme';
import type { OrderRecord } from './store/records';
import { TwoColumns } from './TwoColumns';

interface Props {
  order: OrderRecord;
  style?: StyleProp<TextStyle>;
  /** Of the first line. */
  titleStyle?: StyleProp<TextStyle>;
}

/** What was bought, and how many of each. */
export const ItemLines = ({ order, style, titleStyle = atoms.b }: Props) => (
  <>
    <TwoColumns
      left={t('orders.orderDetails.item')}
      right={t('orders.orderDetails.quantity')}
      style={titleStyle}
    />
    {Object.entries(order.orderItems ?? {}).map(([place, { name, quantity }]) => (
      <TwoColumns key={place} left={name} right={quantity} style={style} />
    ))}
  </>
);
