/*
 * Shows in a modal how much can be spent, with a close button above and a note that the amount
 * will change below. The middle part depends on three values from the store: whether the flow is
 * running, the amount, and the message of the last failure. The modal doesn't start the first
 * calculation itself; it only asks again when the consumer presses for another try.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import {
  INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW,
  initiateGetPreApprovalSummaryFlow,
} from '../../instore/store/actions';
import { getAmountToSpend, getErrorMessage } from '../../instore/store/selectors';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { useIsLoading } from '../../services/loading/isLoading';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLGradientSeparator } from '../../ui/layout/TLGradientSeparator';
import { TLActivityIndicator } from '../../ui/loading/TLActivityIndicator';
import { TLModalWrapper } from '../../ui/modals/TLModalWrapper';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLLargeAmount } from '../../ui/text/TLLargeAmount';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import { TooltipTriangle } from '../../ui/tips/TooltipTriangle';
import { UnknownAmount } from '../tab/shared/UnknownAmount';

/** How much the consumer can spend in shops. */
export function AvailableToSpendModal() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // This is tested for presence and not for its value: an amount of "0.00" is still an object, so
  // it is drawn as $0.00 and not as unknown.
  const amountToSpend = useSelector(getAmountToSpend);
  const refusal = useSelector(getErrorMessage);
  const countryCode = useSelector(getCountryCode);
  // Follows only the flow that creates the summary. The retry below dispatches a different action,
  // so whether the spinner returns depends on that flow starting this one.
  const isWorkingOut = useIsLoading(INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW);
  // The order of the choices matters. A running flow hides an earlier amount or refusal, and an
  // amount hides a refusal, so the message appears only when there is neither a spinner nor an
  // amount.
  return (
    <TLModalWrapper showCloseButton={false} style={card}>
      <View style={[atoms.bg_primary, atoms.pv3, atoms.ph4]}>
        <TLText accessibilityRole="header" style={[atoms.f5, atoms.tc]}>
          <TLText semibold I18nId="orders.availableToSpend.modal.spendAnyAmount" />{' '}
          <TLText style={atoms.b} I18nId="orders.availableToSpend.modal.upto" />
        </TLText>
        <TLCloseButton
          small
          color={palette.black}
          style={[atoms.top_0, atoms.right_0]}
          onPress={navigation.goBack}
        />
      </View>
      <View style={atoms.aic}>
        <TooltipTriangle height={8} />
      </View>
      <View style={[atoms.aic, atoms.pv3]}>
        {isWorkingOut ? (
          <TLActivityIndicator accessibilityLabel="appLoadingIndicator" />
        ) : amountToSpend ? (
          <TLLargeAmount amount={Number(amountToSpend.amount)} countryCode={countryCode} />
        ) : (
          <>
            <UnknownAmount
              style={atoms.f1}
              onTryAgain={() => dispatch(initiateGetPreApprovalSummaryFlow('BARCODE'))}
            />
            {refusal ? (
              <TLErrorText style={[atoms.tc, atoms.mt2, atoms.mh3]}>{refusal}</TLErrorText>
            ) : null}
          </>
        )}
      </View>
      <TLGradientSeparator style={[atoms.asc, { width: 80 }]} color={palette.midGray} />
      <TLText
        style={[atoms.f6, atoms.tc, atoms.gray40, atoms.ph4, atoms.pt2, atoms.pb4]}
        I18nId="orders.availableToSpend.modal.amountWillChange"
      />
    </TLModalWrapper>
  );
}

const card = [atoms.mbauto, { marginTop: 70 + atomSizes.ma6 }];
