import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { PAYMENT_TYPE } from '../../base/constants/enumerations';
import { t } from '../../i18n/translator';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { dateUtils } from '../format/dateUtils';
import { formatMoney, type Money } from '../format/money';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { type DueDate, isTakenNow, readDueDate } from './dueDates';
import { TLPaymentProgress } from './TLPaymentProgress';

interface Props {
  paymentDates?: readonly DueDate[];
  /** One for each date. */
  paymentAmounts?: readonly (Money | null | undefined)[];
}

/** The instalments below one another, each with its name, amount and full date. */
export function TLPaymentDateListVertical({ paymentDates = [], paymentAmounts = [] }: Props) {
  const countryCode = useSelector(getCountryCode);
  return (
    <View>
      {paymentDates.map((value, place) => {
        const date = readDueDate(value);
        if (!date) return null;
        const isPaid = isTakenNow(date);
        const day = dateUtils.formatAsPreferredDateByCountry(
          date.format('DD/MM/YYYY'),
          countryCode,
        );
        const name = PAYMENT_TYPE[place + 1] ?? 'payment';
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: an instalment is known by its place
          <View key={place} style={[row, place === 0 && top, place === 3 && bottom]}>
            <TLPaymentProgress size="sm" index={place + 1} />
            <View style={[atoms.flx_i, atoms.ml3]}>
              <View style={line}>
                <TLText
                  I18nId={`orders.installmentPayment.paymentTextMap.${name}`}
                  style={[atoms.offBlack, atoms.b]}
                />
                <TLText style={!isPaid && atoms.darkGray}>
                  {formatMoney(paymentAmounts[place])}
                </TLText>
              </View>
              <View style={[line, atoms.mt1]}>
                <TLText style={atoms.darkGray}>
                  {isPaid ? t('sharedComponents.paymentDateList.today') : day}
                </TLText>
                {isPaid && <TLText style={[atoms.f7, atoms.secondary]}>Paid</TLText>}
              </View>
            </View>
          </View>
        );
      })}
    </View>
  );
}

const line = [atoms.flx_row, atoms.jcsb, atoms.aic];
const row = [atoms.flx_row, atoms.aic, atoms.pa3, atoms.ba, atoms.bb0, atoms.b__lightGray];
const top = { borderTopLeftRadius: 10, borderTopRightRadius: 10 };
const bottom = [atoms.bb, { borderBottomLeftRadius: 10, borderBottomRightRadius: 10 }];
