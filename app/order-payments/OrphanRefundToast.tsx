/*
 * Shows a card with a short text and a button for as long as the store's selector says so.
 * Pressing the button reports the press and then asks, through the store, for navigation to the
 * refunds. The screen beneath can pass a callback to learn the card's height and leave room for
 * it.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { TLButton } from '../ui/buttons/TLButton';
import { TLText } from '../ui/text/TLText';
import { atoms } from '../ui/theme/theme';
import { TLCardToast } from '../ui/toast/TLCardToast';
import { useRefundEvent } from './orphan-refunds/useRefundEvent';
import { navigateToOrphanedRefund } from './store/orphanedRefundsActions';
import { getShouldShowOrphanRefunds } from './store/selectors';

interface Props {
  /** Told how much of the screen it covers. */
  setRefundToastHeight?: (height: number) => void;
}

/** Over a screen while refunds wait to be matched to an order. */
export function OrphanRefundToast({ setRefundToastHeight }: Props) {
  // Only the selector decides whether the card is visible; there is no state here that could
  // dismiss it.
  const dispatch = useDispatch();
  const hasRefunds = useSelector(getShouldShowOrphanRefunds);
  const logPress = useRefundEvent('Pressed - Orphan Refund Toast');

  // The press is reported first, while this screen is still the current one.
  function start() {
    logPress();
    dispatch(navigateToOrphanedRefund());
  }

  return (
    <TLCardToast visible={hasRefunds}>
      <View
        style={[atoms.ph4, atoms.pv3]}
        onLayout={({ nativeEvent }) => setRefundToastHeight?.(nativeEvent.layout.height)}
      >
        <TLText
          I18nId="orders.refunds.orphan.toast.title"
          style={[atoms.f5, atoms.b, atoms.white]}
        />
        <TLText I18nId="orders.refunds.orphan.toast.text" style={[atoms.f6, atoms.white]} />
        <TLButton
          small
          type="transparent"
          I18nId="orders.refunds.orphan.toast.cta"
          style={[atoms.asfs, atoms.mt3, atoms.ph3, atoms.pv2]}
          onPress={start}
        />
      </View>
    </TLCardToast>
  );
}
