/*
 * Draws the pay button and decides what a press does. The store tells whether a pre-approval for
 * the card is active, whether the card is in the wallet and whether there is something to pay
 * with; from these, pay picks the toast, the wallet, a new pre-approval or the list of payment
 * methods. The parent owns the toast and the disabled state.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { isIOS } from '../../base/platformHelpers';
import { createPreApproval } from '../../instore/store/actions';
import { getChannelType, getIsPreApprovalActive } from '../../instore/store/selectors';
import { cancelCardCvv } from '../../payment-methods/store/actions';
import {
  getIsCvvEntryRequired,
  getPreferredPaymentMethod,
} from '../../payment-methods/store/selectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { showWalletToPayInStore } from '../store/actions';
import { getIsTolvenarCardAddedToWallet } from '../store/selectors';
import { useCardEvents } from '../useCardEvents';
import { getHasMeansToPay } from './selectors';
import { WATCH_TOAST_EVENT } from './usePayScreen';

interface Props {
  loading: boolean;
  disabled: boolean;
  setShowAppleWatchToast: (isShown: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** Activates the card for one purchase, and opens the wallet. */
export function PayInStoreButton({ loading, disabled, setShowAppleWatchToast, style }: Props) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const channel = useSelector(getChannelType);
  // An active pre-approval for a barcode doesn't count, so a press then creates one for the card.
  const isActive = useSelector(getIsPreApprovalActive) && channel === 'CARD';
  const isInWallet = useSelector(getIsTolvenarCardAddedToWallet);
  const hasMeansToPay = useSelector(getHasMeansToPay);
  const method = useSelector(getPreferredPaymentMethod);
  const isCodeAwaited = useSelector(getIsCvvEntryRequired);
  const log = useCardEvents();

  function pay() {
    // Active on an iPhone but not in its wallet: there is nothing to open here, so the toast is
    // shown. On Android the same state falls through to the later cases.
    if (isActive && isIOS && !isInWallet) {
      setShowAppleWatchToast(true);
      log(WATCH_TOAST_EVENT);
    } else if (isActive && isInWallet) {
      dispatch(showWalletToPayInStore());
    } else if (hasMeansToPay) {
      if (isCodeAwaited) dispatch(cancelCardCvv()); // for a barcode, in the other tab
      dispatch(createPreApproval(method, 'CARD'));
    } else {
      // Nothing to pay with yet, so the consumer goes to the list of payment methods and no
      // pre-approval is made.
      navigation.navigate('tolvenarCardPaymentList');
    }
  }

  // Apple Pay first pays for the activation; only the next press opens the wallet.
  const onIPhone = method === 'APPLE_PAY' && !isActive ? 'ios' : 'iOSCardActive';
  return (
    <TLButton
      semiRounded
      I18nId={`POS.card.inStore.payButton.text.${isIOS ? onIPhone : 'android'}`}
      loading={loading}
      disabled={disabled || loading}
      style={style}
      onPress={pay}
    />
  );
}
