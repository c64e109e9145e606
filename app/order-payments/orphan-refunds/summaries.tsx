import { View } from 'react-native';
import { dateUtils } from '../../ui/format/dateUtils';
import { formatMoney } from '../../ui/format/money';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import type { OrphanOrderRecord, OrphanRefundRecord } from '../store/records';

export const RefundsOrphanSelectedRefund = ({ refund }: { refund: OrphanRefundRecord }) => (
  <Summary
    of="refund"
    name={refund.schemeMerchantName}
    amount={formatMoney(refund.refundAmount)}
    date={dateUtils.formatAs(refund.refundDate)}
    id={refund.id}
  />
);

export const RefundsOrphanSelectedOrder = ({ order }: { order: OrphanOrderRecord }) => (
  <Summary
    of="order"
    name={order.merchantName}
    amount={formatMoney(order.originalAmount)}
    date={dateUtils.formatAs(order.orderDate)}
    id={order.id}
  />
);

interface Props {
  of: 'refund' | 'order';
  name: string;
  amount: string | null;
  date: string;
  id: string | number;
}

const Summary = ({ of, ...values }: Props) => (
  <View>
    <TLText I18nId={`orders.refunds.orphan.selected.${of}.title`} style={[atoms.f5, atoms.b]} />
    {Object.keys(values).map((line) => (
      <TLText
        key={line}
        I18nId={`orders.refunds.orphan.selected.${of}.${line}`}
        interpolationValues={values}
        style={atoms.f6}
      />
    ))}
  </View>
);
