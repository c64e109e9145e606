/*
 * Shows the promotion that `getActivePromo` finds in the store as a bottom sheet, with its terms
 * in a scroll view so that long ones can be read to the end.
 */
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { TLPromoBottomSheet } from '../../ui/sheets/TLPromoBottomSheet';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { getActivePromo } from '../store/promoEventsSelectors';

declare global {
  // Merges into the global interface, so the route's parameters are typed beside its screen.
  interface RouteParameters {
    /** Not read: the sheet shows the promotion in the store. */
    inStorePromoTermsModal: { termsTitle?: string; terms?: string };
  }
}

export function InStorePromoTermsModal() {
  // May be missing: the sheet then still opens, without texts but with its close button.
  const promotion = useSelector(getActivePromo);
  return (
    <TLPromoBottomSheet
      showCloseButton
      title={promotion?.title}
      text={promotion?.description}
      color={palette.accessory3}
    >
      <ScrollView contentContainerStyle={[atoms.pa3, atoms.pb5]}>
        <TLText semibold style={[atoms.f5, atoms.mb2]}>
          {promotion?.termsTitle}
        </TLText>
        <TLText style={atoms.f7}>{promotion?.terms}</TLText>
      </ScrollView>
    </TLPromoBottomSheet>
  );
}
