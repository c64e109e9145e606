/*
 * Puts a merchant's payment request before the consumer, with the name, amounts, error and means
 * of payment all read from the store. Approving only dispatches `authoriseQrCodePayment`; the
 * screen then follows the store, first to the loading body and, if an error is set, back to the
 * request with the error above the amounts. Cancelling goes back and dispatches nothing.
 */
import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { isThickPhone } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLCardInfo } from '../../ui/cards/TLCardInfo';
import { LoadingBody } from '../../ui/screens/LoadingBody';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLLargeAmount } from '../../ui/text/TLLargeAmount';
import { TLText } from '../../ui/text/TLText';
import { TLTitleText } from '../../ui/text/TLTitleText';
import { atoms } from '../../ui/theme/theme';
import { getIsPayingWithApplePay } from '../getIsPayingWithApplePay';
import { getPayingCard } from '../getPayingCard';
import { ApplePayLine } from '../PaymentInfo';
import { authoriseQrCodePayment } from '../store/qrCodeActions';
import {
  getErrorMessage,
  getIsPosting,
  getMerchantName,
  getOrderTotal,
  getPaymentDueToday,
} from '../store/qrCodeSelectors';

/** The shop's request behind a scanned code, to approve or to cancel. */
export function PaymentAuthorization({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const isPosting = useSelector(getIsPosting);
  const merchantName = useSelector(getMerchantName);
  const errorMessage = useSelector(getErrorMessage);
  const total = useSelector(getOrderTotal);
  const dueToday = useSelector(getPaymentDueToday);
  // May be missing, and then no card is drawn. It is not looked at when Apple Pay pays, so a card
  // on file does not show beside the Apple Pay line.
  const card = useSelector(getPayingCard);
  const isApplePay = useSelector(getIsPayingWithApplePay);

  // Stands below the selectors because React needs the same hooks in the same order on each
  // render. It takes the buttons away while a request is out, so that one approval cannot be
  // pressed twice.
  if (isPosting) return <LoadingBody />;
  // The content grows to at least the height of the screen, which keeps the buttons at the foot on
  // a tall phone and lets a short one scroll.
  return (
    <ScrollView contentContainerStyle={atoms.flx_grow}>
      <View style={[atoms.flx_grow, atoms.ph4, isThickPhone ? atoms.pb2 : atoms.pv4]}>
        <TLText style={[atoms.f5, atoms.gray40]} I18nId="qrCode.authorization.paymentRequestFrom" />
        <TLTitleText style={isThickPhone ? atoms.mb1 : atoms.mb3}>
          {merchantName || t('qrCode.authorization.merchant')}
        </TLTitleText>
        {errorMessage ? <TLErrorText>{errorMessage}</TLErrorText> : null}
        <AmountRow name="qrCode.authorization.orderTotal" amount={total} />
        <View style={[atoms.bt, atoms.b__strokeGray]} />
        <AmountRow name="qrCode.authorization.dueToday" amount={dueToday} />
      </View>
      <View style={[atoms.bg_gray96, atoms.ph4, isThickPhone ? atoms.pb2 : atoms.pv3]}>
        {isApplePay ? <ApplePayLine /> : card && <TLCardInfo card={card} />}
        <TLButton
          I18nId="qrCode.authorization.approve"
          style={[atoms.mt3, atoms.mb2]}
          onPress={() => dispatch(authoriseQrCodePayment())}
        />
        <TLButton
          type="secondary"
          I18nId="qrCode.authorization.cancel"
          onPress={navigation.goBack}
        />
      </View>
    </ScrollView>
  );
}

/**
 * `name` is a translation key, not a text to show. The country goes along with the amount, since
 * the number alone does not say how it is to be written.
 */
function AmountRow({ name, amount }: { name: string; amount: number }) {
  const countryCode = useSelector(getCountryCode);
  // `row` is declared further down; that works because it is read on render, when the module has
  // already run.
  return (
    <View style={[row, isThickPhone ? atoms.pv2 : atoms.pv3]}>
      <TLText semibold style={[atoms.flx_grow, atoms.f5]} I18nId={name} />
      <TLLargeAmount amount={amount} countryCode={countryCode} />
    </View>
  );
}

// An amount that finds no room beside its name stands below it, at the right as well.
const row = [atoms.flx_row, atoms.flx_wrap, atoms.aic, atoms.jcfe, { columnGap: 8 }];
