import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import {
  navigateToPreApprovalCardList,
  showPaymentCalculatorModal,
  showQrCodeHelp,
} from '../../base/navigation/navigationActions';
import { useNavigation } from '../../base/navigation/useNavigation';
import { QRIcon } from '../../icons/free/QRIcon';
import {
  getIsApplePayStandardEnabledAndPreferred,
  getIsApplePayStandardPossible,
} from '../../payment-methods/apple-pay/store/selectors';
import { getPreferredPaymentMethod } from '../../payment-methods/store/selectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLActivityButton } from '../../ui/iconButtons/TLActivityButton';
import { TLHelpButton } from '../../ui/iconButtons/TLHelpButton';
import { useTextScale } from '../../ui/inputs/useTextScale';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { getLacksCard } from '../getLacksCard';
import { createPreApproval } from '../store/actions';
import { scanQrCodeFlow } from '../store/qrCodeActions';
import type { RepaymentContract } from '../store/records';
import { getIsInScanQrCodeFlow } from '../store/selectors';

interface Props {
  isActive: boolean;
  isPosting: boolean;
  /** For the calculator. */
  contract?: RepaymentContract;
}

export function PreApprovalButtons({ isActive, isPosting, contract }: Props) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const lacksCard = useSelector(getLacksCard);
  const method = useSelector(getPreferredPaymentMethod);
  const isApplePayPossible = useSelector(getIsApplePayStandardPossible);
  const isApplePayPreferred = useSelector(getIsApplePayStandardEnabledAndPreferred);
  const isPostingForQr = useSelector(getIsInScanQrCodeFlow) && isPosting;
  const isEnlarged = useTextScale() > 1;
  const canPay = method === 'CREDIT_CARD' ? !lacksCard : isApplePayPossible;

  if (!canPay) {
    return (
      <TLButton
        I18nId={`preApprovals.buttons.${isApplePayPossible ? 'chooseACard' : 'chooseAPaymentMethod'}`}
        style={spaced}
        onPress={() => navigation.dispatch(navigateToPreApprovalCardList())}
      />
    );
  }

  if (isActive || (isApplePayPreferred && !isPosting)) {
    if (Object.keys(contract ?? {}).length === 0) return null;
    return (
      <TLButton
        small
        type="secondary"
        accessibilityLabel="calculator"
        I18nId="preApprovals.button.calculatePayments"
        style={[spaced, atoms.pv2]}
        onPress={() => navigation.dispatch(showPaymentCalculatorModal(contract))}
      />
    );
  }

  return (
    <>
      <TLActivityButton
        accessibilityLabel="refresh"
        isLoading={isPosting && !isPostingForQr}
        style={spaced}
        onPress={() => dispatch(createPreApproval(method, 'BARCODE'))}
      >
        <TLText style={[atoms.f5, atoms.b]} I18nId="preApprovals.button.createBarcode" />
      </TLActivityButton>
      <View style={[spaced, atoms.jcc]}>
        <TLButton
          type="secondary"
          accessibilityLabel="scan"
          disabled={isPosting}
          I18nId={`preApprovals.button.${isPostingForQr ? 'loading' : 'orScanQR'}`}
          suffix={
            !isPostingForQr && <QRIcon size={18} color={palette.secondary} style={atoms.ml2} />
          }
          style={isEnlarged && besideHelp}
          onPress={() => dispatch(scanQrCodeFlow())}
        />
        <TLHelpButton
          type="outline"
          style={[atoms.absolute, atoms.right_2]}
          onPress={() => navigation.dispatch(showQrCodeHelp())}
        />
      </View>
    </>
  );
}

const spaced = [atoms.mh3, atoms.mv2];
const besideHelp = { paddingRight: 38 };
