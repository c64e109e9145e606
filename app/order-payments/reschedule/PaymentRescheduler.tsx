/*
 * Lets the consumer move a payment to one of the offered dates, in the older look. The route's
 * parameters go whole to useDateChoice, which holds the choice and returns ready props for the
 * list and the button; the screen spreads them and draws the current choice. OwnHeader wraps the
 * page to give it a back button.
 */
import { View } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { ChevronIconThinDown } from '../../icons/IconIndex';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLSeparator } from '../../ui/layout/TLSeparator';
import { TLPicker } from '../../ui/pickers/TLPicker';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { Page } from '../after-sales/Page';
import { FaqLink } from './FaqLink';
import { OwnHeader } from './OwnHeader';
import { type DateOffer, useDateChoice } from './useDateChoice';

declare global {
  interface RouteParameters {
    paymentRescheduler: DateOffer;
  }
}

export function PaymentRescheduler(offer: ScreenProps<'paymentRescheduler'>) {
  // The event name is logged at each pick, not when the screen opens, and sets these picks apart
  // from those of the redesigned picker.
  const { picker, button } = useDateChoice(offer, 'Order - Select date');
  // The chevron shows only when there is something to choose: with a single offer it is left out,
  // while the date itself still appears.
  return (
    <OwnHeader>
      <Page
        title={t('orders.paymentRescheduleContainer.changeNext')}
        subtitle={t('orders.paymentRescheduleContainer.subheader')}
        footer={<TLButton {...button} />}
      >
        <Paragraph I18nId="orders.paymentRescheduleContainer.moreTime">
          <FaqLink text="see FAQ’s" />
        </Paragraph>
        <TLText
          I18nId="orders.paymentRescheduleContainer.paymentDate"
          style={[atoms.f6, atoms.modalGray, atoms.mt4]}
        />
        <TLPicker
          {...picker}
          renderInput={() => (
            <View style={[atoms.flx_row, atoms.aic, atoms.pv2]}>
              <TLText style={[atoms.flx_i, atoms.f5]}>{picker.selectedItem?.label}</TLText>
              {picker.items.length > 1 && (
                <ChevronIconThinDown size={18} color={palette.darkGray} />
              )}
            </View>
          )}
        />
        <TLSeparator />
      </Page>
    </OwnHeader>
  );
}
