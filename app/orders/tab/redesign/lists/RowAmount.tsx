import { View } from 'react-native';
import { formatMoney } from '../../../../ui/format/money';
import { TLText } from '../../../../ui/text/TLText';
import { atoms } from '../../../../ui/theme/theme';
import { PendingAmountButton } from '../../../PendingAmountButton';
import type { Money, OrderRecord } from '../../../store/records';

interface Props {
  order: OrderRecord;
  money?: Money;
  isPaid?: boolean;
  /** The amount may still change: a sheet explains why. */
  isPending?: boolean;
}

/** The right end of an order's row: an amount, and what it means. */
export function RowAmount({ order, money, isPaid = false, isPending = false }: Props) {
  return (
    <View style={atoms.aife}>
      <TLText style={atoms.f6}>
        {formatMoney(money)}
        {isPending && '*'}
      </TLText>
      <View style={[atoms.flx_row, atoms.aic]}>
        <TLText
          I18nId={meaningOf(isPaid, isPending)}
          style={[atoms.f7, isPaid ? atoms.secondary : atoms.gray40]}
        />
        {isPending && <PendingAmountButton order={order} style={infoButton} />}
      </View>
    </View>
  );
}

function meaningOf(isPaid: boolean, isPending: boolean) {
  if (isPaid) return 'orders.ordersManagement.paid';
  return isPending ? 'orders.orderContainer.pending' : 'orders.ordersManagement.remaining';
}

const infoButton = { width: 24, height: 24 };
