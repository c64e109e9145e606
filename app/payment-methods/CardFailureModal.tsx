/*
 * Shows the failure message from the store as an alert that fills its parent. Closing it
 * dispatches an action; the component holds no state of its own.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../i18n/translator';
import { TLAlertModal } from '../ui/modals/TLAlertModal';
import { atoms } from '../ui/theme/theme';
import { doCloseFailureModal } from './store/actions';
import { getFailureMessage, getShowFailureModal } from './store/selectors';

/** Over a screen that adds a card, when the card could not be saved. */
export function CardFailureModal() {
  const isShown = useSelector(getShowFailureModal);
  const message = useSelector(getFailureMessage);
  const dispatch = useDispatch();
  // Needs both the flag and a text, so an empty alert never appears. The hooks stand above this
  // return because their order must not change between renders.
  if (!isShown || !message) return null;
  return (
    <View style={atoms.absolute_fill}>
      <TLAlertModal
        isError
        title={t('orders.paymentFailureModal.whoops')}
        body={message}
        onClosePress={() => dispatch(doCloseFailureModal())}
      />
    </View>
  );
}
