/*
 * Heads the pay screens with the amount on offer, a button to the explanation and, for some
 * consumers, a button to the barcode. Everything but the loading flag and the style is read from
 * the store, so the main screen and the ready-to-pay panel can both place it without passing data
 * along.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { getPreApprovalError } from '../../instore/store/selectors';
import { getBarcodeEligible, getCountryCode } from '../../profile/store/consumerSelectors';
import { getTolvenarCardAuEnabled } from '../../services/flags/store/selectors';
import { TLLargeAmount } from '../../ui/text/TLLargeAmount';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { isRoomyPhone } from '../isRoomyPhone';
import { BarcodeIconButton, HowItWorksIconButton } from './iconButtons';
import { getOfferedAmount } from './selectors';

interface Props {
  loading: boolean;
  style?: StyleProp<ViewStyle>;
}

const texts = 'POS.card.tolvenarCard.availToSpend';

/** White on black. */
export function AvailableToSpend({ loading, style }: Props) {
  // Null means there is no amount yet and keeps the loading look; an amount of 0 is drawn as it
  // is.
  const amount = useSelector(getOfferedAmount);
  const countryCode = useSelector(getCountryCode);
  // An error also leaves the amount in its loading look, even when loading is false. The caption
  // below depends on loading alone, so it does appear.
  const hasError = Boolean(useSelector(getPreApprovalError));
  // Decides two things: which caption is shown, and, together with the eligibility below, whether
  // the barcode button is there.
  const isAuCard = useSelector(getTolvenarCardAuEnabled);
  const isBarcodeEligible = useSelector(getBarcodeEligible);
  return (
    <View style={style}>
      <View style={[atoms.flx_row, atoms.aic]}>
        <TLText
          accessibilityRole="header"
          I18nId={`${texts}.heading`}
          style={[atoms.flx_i, atoms.f4, atoms.b, atoms.white]}
        />
        <HowItWorksIconButton loading={loading} />
        <BarcodeIconButton
          loading={loading}
          visible={Boolean(isBarcodeEligible && isAuCard)}
          style={atoms.ml2}
        />
      </View>
      <View style={[atoms.aifs, isRoomyPhone ? atoms.mt4 : atoms.mt2]}>
        <TLLargeAmount
          testID="availableToSpend"
          amount={amount}
          countryCode={countryCode}
          loading={loading || hasError || amount === null}
          style={atoms.white}
        />
        <TLText
          I18nId={`${texts}.${isAuCard ? 'enabled' : 'default'}`}
          loading={loading}
          style={[atoms.f5, atoms.white]}
        />
      </View>
    </View>
  );
}
