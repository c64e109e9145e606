/*
 * Shows the payment method of an order next to a button that leads to the screen for changing it.
 * The button's label depends on whether there is a card: with one it offers to change it, without
 * one to choose it. The row wraps, so the button can move below the method when space is short.
 */
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { listCards } from '../../payment-methods/store/actions';
import { TLButton } from '../../ui/buttons/TLButton';
import { atoms } from '../../ui/theme/theme';
import { PaymentMethod } from '../PaymentMethod';
import type { OrderPayment } from '../store/records';

interface Props {
  card?: OrderPayment;
  orderNumber: string;
}

/** What the order is paid with, and a button to change it. */
export function OrderCardInfo({ card, orderNumber }: Props) {
  const dispatch = useDispatch();
  const navigation = useNavigation();

  function changeCard() {
    // Dispatched ahead of the navigation, so the request for the cards is already out when the
    // next screen opens.
    dispatch(listCards());
    // The upper-cased label and the order number together form the next screen's title.
    const title = `${t('orders.return.returnDetails.orderId').toUpperCase()} ${orderNumber}`;
    navigation.navigate('orderChangePreferredCard', { title, orderNumber });
  }

  return (
    <View style={row}>
      <PaymentMethod card={card} />
      <TLButton
        small
        type="secondary"
        textStyle={atoms.f7}
        I18nId={`orderCardInfo.button.${card ? 'changeCard' : 'chooseCard'}`}
        onPress={changeCard}
      />
    </View>
  );
}

const row = [
  atoms.flx_row,
  atoms.flx_wrap,
  atoms.aic,
  atoms.jcsb,
  atoms.bg_gray,
  atoms.ph3,
  atoms.pv2,
];
