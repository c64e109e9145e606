/*
 * Draws a tip laid over the bottom of its container, with a title, a description and two ways to
 * dismiss it. It keeps no state: the text link and the cross both call onClose, and the parent
 * decides whether the tip is drawn at all.
 */
import { t } from '../../i18n/translator';
import type { GhostCardMerchant } from '../../services/flags/store/selectors';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLMarkupText } from '../../ui/text/TLMarkupText';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { TLInfoTip } from '../../ui/tips/TLInfoTip';
import { getCopyForMerchant } from '../model/ghostCardCopy';

/** Stands at the foot of the page, and points at the button in the middle of the bar below. */
export function PayLaterTip({
  merchant,
  onClose,
}: {
  merchant: GhostCardMerchant;
  onClose(): void;
}) {
  // Looks up wording for this merchant and hands over the general text as the default. For 'title'
  // the key is ghostCard.browser.toast.buyNowPayLater.title, and the default is the translation of
  // that key with .default added.
  function copy(part: string) {
    const key = `ghostCard.browser.toast.buyNowPayLater.${part}`;
    return getCopyForMerchant(key, merchant, { defaultValue: t(`${key}.default`) });
  }
  return (
    <TLInfoTip containerStyle={[atoms.absolute, atoms.bottom_0, atoms.w_95, { zIndex: 1 }]}>
      <TLText style={[atoms.f5, atoms.b, atoms.white, atoms.mr4]}>{copy('title')}</TLText>
      <TLMarkupText style={[atoms.f6, atoms.white, atoms.mv1]}>{copy('description')}</TLMarkupText>
      <TLBlueLink
        I18nId="ghostCard.browser.toast.dismiss"
        style={[atoms.white, atoms.underline]}
        onPress={onClose}
      />
      <TLCloseButton
        small
        type="thicker"
        color={palette.white}
        accessibilityLabel={t('sharedComponents.spoken.closeTip')}
        style={[atoms.top_1, atoms.right_1]}
        onPress={onClose}
      />
    </TLInfoTip>
  );
}
