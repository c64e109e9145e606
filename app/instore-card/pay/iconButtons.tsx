/*
 * Holds the two small buttons beside the amount: one opens the explanation of the card, the other
 * the barcode. Both keep their square while loading but lose the icon and can't be pressed, so the
 * heading next to them doesn't shift.
 */
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { InfoIconOutlined } from '../../icons/free/InfoIconOutlined';
import { InStoreTabIcon } from '../../icons/free/InStoreTabIcon';
import { createPreApproval } from '../../instore/store/actions';
import { getIsShowingBarCode } from '../../instore/store/selectors';
import { getPreferredPaymentMethod } from '../../payment-methods/store/selectors';
import { rounded } from '../../ui/theme/rounded';
import { atoms, palette } from '../../ui/theme/theme';
import { useCardEvents } from '../useCardEvents';
import { getHasMeansToPay } from './selectors';

interface Props {
  loading: boolean;
  style?: StyleProp<ViewStyle>;
}

export function HowItWorksIconButton({ loading, style }: Props) {
  const navigation = useNavigation();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t('tolvenarCard.howItWorks.backText')}
      disabled={loading}
      style={[square, style]}
      onPress={() => navigation.navigate('tolvenarCardHowItWorks')}
    >
      {!loading && <InfoIconOutlined size={16} color={palette.white} />}
    </TouchableOpacity>
  );
}

/**
 * Leads to the barcode by the shortest way the store allows: choose a payment method, open the
 * existing barcode, or ask for a new one.
 */
export function BarcodeIconButton({
  loading,
  visible,
  onPress,
  style,
}: Props & { visible: boolean; onPress?: () => void }) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const hasMeansToPay = useSelector(getHasMeansToPay);
  const hasBarcode = useSelector(getIsShowingBarCode);
  const method = useSelector(getPreferredPaymentMethod);
  const log = useCardEvents();

  function showBarcode() {
    // Runs before the checks, so the caller hears of the press whichever way it ends.
    onPress?.();
    // Comes first: without means to pay, even a barcode that is still showing isn't opened.
    if (!hasMeansToPay) return navigation.navigate('tolvenarCardPaymentList');
    if (hasBarcode) return navigation.navigate('tolvenarCardBottomSheet');
    log('Switched to In-Store Barcode');
    // No navigation follows here; this case just asks for a pre-approval on the BARCODE channel,
    // where the pay button asks for 'CARD'.
    dispatch(createPreApproval(method, 'BARCODE'));
  }

  // Must stay below the hooks, as React needs the same hooks in the same order on every render,
  // whether the button is visible or not.
  if (!visible) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="in-store barcode"
      disabled={loading}
      style={[square, !loading && outline, style]}
      onPress={showBarcode}
    >
      {!loading && <InStoreTabIcon size={18} color={palette.white} />}
    </TouchableOpacity>
  );
}

const square = [atoms.aic, atoms.jcc, { width: 32, height: 32 }];
/**
 * Left out while loading, so the button is then an empty square.
 */
const outline = [atoms.ba, atoms.b__white, rounded(12)];
