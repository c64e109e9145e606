/*
 * Offers the native Apple Pay set-up button and dispatches a wallet action on press, chosen by the
 * route it is drawn on.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { useNavigation } from '../base/navigation/useNavigation';
import { TLApplePayButtonManager } from '../ui/payments/TLApplePayButtonManager';
import { atoms } from '../ui/theme/theme';
import { openAppleWallet, openAppleWalletSetPreferred } from './apple-pay/store/actions';

/** Opens the wallet. On the profile's list that also makes Apple Pay the preferred method. */
export function ApplePaySetUpButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const dispatch = useDispatch();
  const { routeName } = useNavigation().state;
  // Picks the action creator, which is called on press. Renaming the 'paymentList' route without
  // changing this would quietly fall back to plain opening.
  const setUp = routeName === 'paymentList' ? openAppleWalletSetPreferred : openAppleWallet;
  return (
    <TLApplePayButtonManager
      buttonTypeStyle="setUpBlack"
      style={[atoms.mt3, { height: 44 }, style]}
      onPress={() => dispatch(setUp())}
    />
  );
}
