/*
 * Shows the payment method in use and starts the scan of its card. `scanCard` does the work: after
 * a read it dispatches the check and puts the result route in this one's place. This screen steps
 * in when it returns false, and opens the same route with `failed` set. `PaymentMethod` reads the
 * method and the card from the store itself.
 */
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { getDefaultCard } from '../../payment-methods/store/selectors';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { longExpiry } from '../../ui/format/expiry';
import { cardBrandImages } from '../../ui/payments/cardBrandImages';
import { TLApplePayButtonManager } from '../../ui/payments/TLApplePayButtonManager';
import { TLHeader } from '../../ui/text/TLHeader';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { getIsPayingWithApplePay } from '../getIsPayingWithApplePay';
import { ScanButton } from './ScanButton';
import { scanCard } from './scanCard';

const TEXTS = 'POS.card.tolvenarCard.cardScan';

/** The service wants to see the card that pays. */
export function CardScan({ navigation }: ScreenProps) {
  // True also covers a scan that ended without a card being read; the screen then stays, ready for
  // another try. False means no working scanner, and `replace` keeps the consumer from coming back
  // to this screen on the way out.
  async function scan() {
    if (!(await scanCard(navigation))) navigation.replace('cardScanResult', { failed: true });
  }
  return (
    <SafeAreaView edges={['bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <ScrollView contentContainerStyle={[atoms.flx_grow, atoms.pa4]}>
        <TLHeader subheader={t(`${TEXTS}.text`)}>{t(`${TEXTS}.title`)}</TLHeader>
        <View style={box}>
          <PaymentMethod />
        </View>
        <TLText style={[atoms.f6, atoms.tc, atoms.gray40, atoms.mtauto]} I18nId={`${TEXTS}.hint`} />
        <ScanButton I18nId={`${TEXTS}.scan`} onPress={scan} />
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * Apple Pay is tested before the card, since a default card may exist beside it. With neither, the
 * box stays empty.
 */
function PaymentMethod() {
  const isApplePay = useSelector(getIsPayingWithApplePay);
  const card = useSelector(getDefaultCard);
  if (isApplePay) {
    return (
      <>
        <TLApplePayButtonManager
          buttonTypeStyle="plainWhiteOutline"
          style={{ width: 55, height: 30 }}
        />
        <TLText semibold style={name} I18nId="preApprovals.paymentInfo.applePay" />
      </>
    );
  }
  if (!card) return null;
  // JSX treats a lower-case name as a built-in element, so the component chosen for the brand
  // needs a capitalised variable.
  const Brand = cardBrandImages(card.brand);
  return (
    <>
      <Brand style={{ width: 45 }} />
      <TLText semibold style={name}>{`••••  ${card.truncatedNumber}`}</TLText>
      {card.expiry ? (
        <TLText style={[atoms.f5, atoms.gray40]}>{longExpiry(card.expiry)}</TLText>
      ) : null}
    </>
  );
}

const box = [
  atoms.flx_row,
  atoms.aic,
  atoms.pa3,
  atoms.mv4,
  atoms.ba,
  atoms.b__strokeGray,
  atoms.br3,
];
const name = [atoms.flx_i, atoms.f5, atoms.ml3];
