import { View } from 'react-native';
import { useNavigation } from '../../../../shell/navigation/core/useNavigation';
import { formatMoney } from '../../../../ui/format/money';
import { TLInfoButton } from '../../../../ui/iconButtons/TLInfoButton';
import { TLText } from '../../../../ui/text/TLText';
import { atoms } from '../../../../ui/theme/theme';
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
  const navigation = useNavigation();
  const storeName = order.merchantInfo?.name;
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
        {isPending && (
          <TLInfoButton
            size={16}
            style={infoButton}
            onPress={() => navigation.navigate('orderAmountPendingBottomSheet', { storeName })}
          />
        )}
      </View>
    </View>
  );
}

function meaningOf(isPaid: boolean, isPending: boolean) {
  if (isPaid) return 'orders.ordersManagement.paid';
  return isPending ? 'orders.orderContainer.pending' : 'orders.ordersManagement.remaining';
}

const infoButton = [atoms.aic, atoms.jcc, { width: 24, height: 24 }];
