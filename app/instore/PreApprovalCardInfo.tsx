import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { NavigationOf } from '../base/navigation/table';
import { ChevronIconThin } from '../icons/free/ChevronIconThin';
import { hideApplePayToolTip } from '../payment-methods/apple-pay/store/actions';
import {
  getIsApplePayStandardPossible,
  getShowApplePayToolTip,
} from '../payment-methods/apple-pay/store/selectors';
import { getIsCvvEntryRequired } from '../payment-methods/store/selectors';
import { device } from '../platform/device';
import { logCardAmplitudeEvent } from '../services/analytics/events';
import { TLHorizontalLoader } from '../ui/loading/TLHorizontalLoader';
import { TLText } from '../ui/text/TLText';
import { atoms } from '../ui/theme/theme';
import { ApplePayToolTip } from './ApplePayToolTip';
import { PaymentInfo, type PaymentListRouteName } from './PaymentInfo';
import { getPreApprovalIdForEvents } from './store/selectors';

interface Props {
  navigation: Pick<NavigationOf, 'navigate'>;
  paymentListRouteName: PaymentListRouteName;
  /** A pre-approval is being created. */
  isPosting?: boolean;
  loading?: boolean;
  /** Called with false when the row is pressed. */
  setShowTolvenarCardToast?: (isShown: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** The payment method of a purchase in a shop. A press leads to the list where it is changed. */
export function PreApprovalCardInfo({
  navigation,
  paymentListRouteName,
  isPosting = false,
  loading = false,
  setShowTolvenarCardToast,
  style,
}: Props) {
  const dispatch = useDispatch();
  const isCvvRequired = useSelector(getIsCvvEntryRequired);
  const isApplePayPossible = useSelector(getIsApplePayStandardPossible);
  const preApprovalId = useSelector(getPreApprovalIdForEvents);
  // The pre-approval screen draws its own, below its card.
  const hasToolTip =
    useSelector(getShowApplePayToolTip) &&
    !loading &&
    paymentListRouteName === 'tolvenarCardPaymentList';

  function openList() {
    setShowTolvenarCardToast?.(false);
    navigation.navigate(paymentListRouteName);
  }

  function pressToolTip() {
    dispatch(hideApplePayToolTip());
    dispatch(
      logCardAmplitudeEvent('Pressed apple pay tool tip', {
        category: 'Instore',
        pre_approval_id: preApprovalId,
      }),
    );
    if (isApplePayPossible) navigation.navigate('tolvenarCardPaymentList');
  }

  return (
    <View style={{ zIndex: 1 }}>
      <TLHorizontalLoader loading={loading} style={atoms.br3}>
        <TouchableOpacity
          accessibilityRole="button"
          disabled={isPosting && !isCvvRequired}
          style={[row, style]}
          onPress={openList}
        >
          <View style={atoms.flx_i}>
            <TLText style={[atoms.f7, atoms.gray40]} I18nId="POS.card.inStore.paymentMethod" />
            <PaymentInfo paymentListRouteName={paymentListRouteName} />
          </View>
          <ChevronIconThin size={18} />
        </TouchableOpacity>
      </TLHorizontalLoader>
      {hasToolTip && (
        <View style={atoms.aic}>
          <ApplePayToolTip
            accessibilityLabel="Apple pay tooltip"
            style={[atoms.absolute, { width: device.width - 30 }]}
            onPress={pressToolTip}
          />
        </View>
      )}
    </View>
  );
}

const row = [
  atoms.flx_row,
  atoms.aic,
  atoms.ph3,
  atoms.pv2,
  atoms.ba,
  atoms.b__strokeGray,
  atoms.br3,
];
