/*
 * Shows the card that an order is paid with, as a row that leads to the screen for choosing
 * another. Once `orderPaid` is set, the row can't be pressed and its chevron is gone, though the
 * payment method stays visible.
 */
import { TouchableOpacity } from 'react-native';
import { useDispatch } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { ChevronIconThin } from '../../icons/IconIndex';
import { listCards } from '../../payment-methods/store/actions';
import { rounded } from '../../ui/theme/rounded';
import { atoms, palette } from '../../ui/theme/theme';
import { PaymentMethod } from '../PaymentMethod';
import type { OrderPayment } from '../store/records';

interface Props {
  /**
   * May be missing; `PaymentMethod` is then rendered without a card.
   */
  card?: OrderPayment;
  orderTitle: string;
  /**
   * Goes to the next screen under the name `orderNumber`.
   */
  orderId: string;
  orderPaid: boolean;
}

/** The payment method. While something is owed, a press changes it. */
export function OrderCardRow({ card, orderTitle, orderId, orderPaid }: Props) {
  const dispatch = useDispatch();
  const navigation = useNavigation();

  // Asks for the list of cards first and opens the screen without waiting for it, so that screen
  // can't count on the list being there.
  function changeCard() {
    dispatch(listCards());
    navigation.navigate('orderChangePreferredCardNew', { title: orderTitle, orderNumber: orderId });
  }

  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={orderPaid}
      onPress={changeCard}
      style={row}
    >
      <PaymentMethod card={card} />
      {!orderPaid && <ChevronIconThin size={20} color={palette.midGray} />}
    </TouchableOpacity>
  );
}

const row = [
  atoms.flx_row,
  atoms.aic,
  atoms.jcsb,
  atoms.ba,
  atoms.b__gray80,
  atoms.pl3,
  atoms.pr2,
  rounded(12),
  { minHeight: 56 },
];
