/*
 * Offers the same choice of payment date as the older picker screen, drawn with the redesign's
 * parts and without OwnHeader. useDateChoice supplies the items, the selection and the button's
 * text and state, so a change to how dates are labelled or sent belongs there and reaches both
 * screens.
 */
import { View } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { TLPickerNew } from '../../ui/pickers/TLPickerNew';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { DesignButton } from '../after-sales/DesignButton';
import { Page } from '../after-sales/Page';
import { FaqLink } from './FaqLink';
import { type DateOffer, useDateChoice } from './useDateChoice';

declare global {
  interface RouteParameters {
    paymentReschedulerNew: DateOffer;
  }
}

export function PaymentReschedulerNew(offer: ScreenProps<'paymentReschedulerNew'>) {
  // The V2 ending keeps these picks apart from the older screen's in analytics.
  const { picker, button } = useDateChoice(offer, 'Order - Select date - V2');
  // Serves both as the page's title and as the heading of the picker's container, so the two stay
  // alike.
  const title = t('orders.paymentRescheduleContainer.changeNext');
  return (
    <Page title={title} footer={<DesignButton isRedesign {...button} />}>
      <Paragraph I18nId="orders.paymentRescheduleContainer.moreTime" style={atoms.mb4}>
        <FaqLink text={t('orders.paymentRescheduleContainer.seeFaqs')} />
      </Paragraph>
      <TLPickerNew
        {...picker}
        containerTitle={title}
        renderInput={() => (
          <View style={[atoms.ba, atoms.b__gray80, atoms.br3, atoms.ph3, atoms.pv2]}>
            <TLText
              I18nId="orders.paymentRescheduleContainer.paymentDate"
              style={[atoms.f7, atoms.gray40]}
            />
            <TLText style={atoms.f5}>{picker.selectedItem?.label}</TLText>
          </View>
        )}
      />
    </Page>
  );
}
