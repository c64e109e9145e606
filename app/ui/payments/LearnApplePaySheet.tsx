/*
 * Explains Apple Pay in a bottom sheet with a translated title and text. It scrolls, so that a
 * long translation can still be read to its end.
 */
import { t } from '../../i18n/translator';
import { TLBottomSheet } from '../sheets/TLBottomSheet';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';

export const LearnApplePaySheet = () => (
  <TLBottomSheet
    scroll
    hidePill
    showCloseButton
    title={t('cards.learnApplePayHeader')}
    titleStyle={atoms.f6}
  >
    <TLText I18nId="cards.learnApplePayDesc" style={[atoms.f6, atoms.asfs, atoms.ph3, atoms.pb5]} />
  </TLBottomSheet>
);
