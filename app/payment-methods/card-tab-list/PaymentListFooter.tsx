/*
 * Ends the list of saved methods with Apple Pay, as the store's selectors tell: nothing, a button
 * to set it up, or a row that can be chosen.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { LineSeparator } from '../../ui/layout/LineSeparator';
import { atoms } from '../../ui/theme/theme';
import * as applePay from '../apple-pay/store/selectors';
import { ApplePaySetUp } from '../rows/ApplePaySetUp';
import { TolvenarCardApplePayRow } from './TolvenarCardApplePayRow';

export function PaymentListFooter(props: { updatePreferredPaymentMethod: () => void }) {
  const isPossible = useSelector(applePay.getIsApplePayStandardPossible);
  const isUsable = useSelector(applePay.getIsApplePayStandardPossibleAndUsable);
  const isPreferred = useSelector(applePay.getIsApplePayPreferredPaymentMethod);
  if (!isPossible) return null;
  if (!isUsable)
    return (
      <View style={[atoms.ph3, atoms.pb3]}>
        <ApplePaySetUp buttonStyle={atoms.mt1} />
      </View>
    );
  // The arrow keeps the press event from the callback. SavedMethods passes its onChoose, which
  // would take a first argument for a card's token.
  return (
    <>
      <LineSeparator />
      <TolvenarCardApplePayRow
        selectable
        selected={isPreferred}
        onPress={() => props.updatePreferredPaymentMethod()}
      />
    </>
  );
}
