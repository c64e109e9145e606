import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { ApplePayIcon } from '../icons/brands/ApplePayIcon';
import { hasCardList } from '../payment-methods/store/selectors';
import { cardBrandImages } from '../ui/payments/cardBrandImages';
import { TLText } from '../ui/text/TLText';
import { atoms } from '../ui/theme/theme';
import { getIsPayingWithApplePay } from './getIsPayingWithApplePay';
import { getPayingCard } from './getPayingCard';
import { getCurrentPreApproval, isPreApprovalActive } from './store/selectors';

export type PaymentListRouteName = 'preApprovalPaymentList' | 'tolvenarCardPaymentList';

/** What the first instalment is taken from, in one line. */
export function PaymentInfo({
  paymentListRouteName,
}: {
  paymentListRouteName: PaymentListRouteName;
}) {
  const isApplePay = useSelector(getIsPayingWithApplePay);
  const preApproval = useSelector(getCurrentPreApproval);
  const card = useSelector(getPayingCard);
  const isListKnown = useSelector(hasCardList);
  const isCard =
    !isPreApprovalActive(preApproval) ||
    preApproval?.paymentDetails?.paymentMethodType === 'CREDIT_CARD';

  if (isApplePay) return <ApplePayLine />;
  if (isCard && card) {
    const Brand = cardBrandImages(card.brand);
    return (
      <View style={line}>
        <Brand style={mark} />
        <TLText semibold style={atoms.f5}>{`••••  ${card.truncatedNumber}`}</TLText>
      </View>
    );
  }
  if (!isListKnown) return null;
  return paymentListRouteName === 'tolvenarCardPaymentList' ? (
    <TLText style={[atoms.f6, atoms.tc, atoms.asfs]} I18nId="preApprovals.paymentInfo.addCard" />
  ) : (
    <TLText
      style={[atoms.f5, atoms.b, atoms.tc, atoms.asfs]}
      I18nId="preApprovals.paymentInfo.noPaymentDetails"
    />
  );
}

export const ApplePayLine = () => (
  <View style={line}>
    <ApplePayIcon style={mark} />
    <TLText semibold style={atoms.f5} I18nId="preApprovals.paymentInfo.applePay" />
  </View>
);

const line = [atoms.flx_row, atoms.aic];
const mark = [atoms.mr2, { width: 26 }];
