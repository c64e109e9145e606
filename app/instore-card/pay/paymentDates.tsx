/*
 * Shows when the instalments are due, under a heading with a button to the payment calculator. The
 * two parts read the store separately: the heading takes the contract from the offer, the list
 * takes the dates.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { showPaymentCalculatorModal } from '../../base/navigation/navigationActions';
import { useNavigation } from '../../base/navigation/useNavigation';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLPaymentDateListHorizontal } from '../../ui/payments/TLPaymentDateListHorizontal';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { screenSizeClasses } from '../../ui/theme/screenSize';
import { atoms } from '../../ui/theme/theme';
import { getOffer, getPaymentDates } from './selectors';

const texts = 'POS.card.tolvenarCard.availToSpend';

export function PaymentDatesHeader({ loading }: { loading: boolean }) {
  const navigation = useNavigation();
  // Undefined when there is no offer. The button is disabled by loading alone, so the calculator
  // can be opened without a contract.
  const contract = useSelector(getOffer)?.repaymentContract;
  return (
    <View style={[atoms.flx_row, atoms.aic, atoms.mb3]}>
      <View style={[atoms.flx_i, atoms.mr2]}>
        <TLText
          I18nId={`${texts}.orderPaymentDates`}
          loading={loading}
          numberOfLines={1}
          adjustsFontSizeToFit
          allowFontScaling={false}
          style={[screenSizeClasses.isLargePhone ? atoms.f5 : atoms.f6, atoms.b]}
        />
      </View>
      <TLButton
        small
        type="transparent-dark"
        I18nId={`${texts}.ctaCalcPayments`}
        loading={loading}
        disabled={loading}
        style={[rounded(10), { height: 32 }]}
        textStyle={atoms.f7}
        onPress={() => navigation.dispatch(showPaymentCalculatorModal(contract, true))}
      />
    </View>
  );
}

/**
 * Accepts the dates as an array or as an object, and turns a missing value into an empty list.
 */
export function RepaymentDetails({ loading }: { loading: boolean }) {
  const sent = useSelector(getPaymentDates) ?? [];
  // An array is passed on as it is. From an object, just the strings that aren't empty are kept: {
  // 0: 'a', 1: 'b', total: 2, last: null } gives ['a', 'b'].
  const dates = Array.isArray(sent)
    ? sent
    : Object.values(sent).filter((date) => date && typeof date === 'string');
  return <TLPaymentDateListHorizontal paymentDates={dates} loading={loading} />;
}
