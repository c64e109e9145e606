import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../i18n/translator';
import { closeOrderErrorModal } from '../orders/store/actions';
import { getOrdersErrorKey } from '../orders/store/selectors';
import { dismissKeyboard } from '../platform/keyboard';
import { TLAlertModal } from '../ui/modals/TLAlertModal';
import { atoms } from '../ui/theme/theme';

export function PaymentFailureModal({ modalErrorText }: { modalErrorText: string }) {
  const dispatch = useDispatch();
  // A field beneath may have the focus: the keyboard would cover the text.
  useEffect(() => void dismissKeyboard(), []);
  // What was told as failed was taken after all.
  const isPaid = useSelector(getOrdersErrorKey) === 'earlier_payment_made';
  return (
    <View aria-modal style={atoms.absolute_fill}>
      <TLAlertModal
        isError={!isPaid}
        title={t(`orders.paymentFailureModal.${isPaid ? 'paid' : 'whoops'}`)}
        body={modalErrorText}
        onClosePress={() => dispatch(closeOrderErrorModal())}
      />
    </View>
  );
}
