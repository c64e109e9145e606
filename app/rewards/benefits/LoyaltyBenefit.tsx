/*
 * Renders one tier benefit as a row with icon, texts and an optional chevron, plus a placeholder
 * of the same shape. A press is logged and then handed to the members-only hook, with a callback
 * that opens either the benefit's own page or its link. Locked rows and tutorial rows are drawn
 * but cannot be pressed.
 */
import { TouchableOpacity, View } from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import { ChevronIconThin } from '../../icons/IconIndex';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import { TLHorizontalLoader } from '../../ui/loading/TLHorizontalLoader';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { TextBar } from '../shared/TextBar';
import { useMembersOnly } from '../shared/useMembersOnly';
import type { TierBenefit } from '../store/records';

interface Props {
  benefit: TierBenefit;
  /** The place, for the events. */
  context: string;
  /**
   * The tier the user is in, which for a locked benefit is not the tier that grants it.
   */
  currentTierId?: string;
  position: number;
  isEnrolled: boolean;
  unlocked?: boolean;
  /** White on dark, and only to be looked at. */
  tutorialMode?: boolean;
}

export function LoyaltyBenefit({
  benefit,
  context,
  currentTierId,
  position,
  isEnrolled,
  unlocked = false,
  tutorialMode = false,
}: Props) {
  const navigation = useNavigation();
  const membersOnly = useMembersOnly(isEnrolled, context);
  const { icon, title, description, actionLink } = benefit;
  // Having contents decides the route: such a benefit opens its page even if it also has a link,
  // and the page then offers the link as its button.
  const hasPage = Boolean(benefit.contents);
  const isPressable = unlocked && !tutorialMode;
  const colour = tutorialMode ? atoms.white : atoms.gray40;

  // The event goes out before the membership check, so a press counts whether or not the callback
  // runs. Its openLeafPage value tells the two destinations apart.
  function open() {
    ProductAnalytics.logEventWithProps('Loyalty - Benefit - Pressed', {
      currentTierId,
      title,
      url: actionLink,
      position,
      context,
      openLeafPage: hasPage,
    });
    membersOnly('Benefit', () =>
      hasPage
        ? navigation.navigate('loyaltyBenefitDetail', { benefit, currentTierId })
        : openLinkingURL({ url: actionLink }),
    );
  }

  return (
    <TouchableOpacity
      accessibilityRole={isPressable ? 'button' : undefined}
      disabled={!isPressable}
      activeOpacity={actionLink ? 0.2 : 1}
      style={row}
      onPress={open}
    >
      <View style={[tile, tutorialMode ? atoms.bg_whiteTransparent20 : atoms.bg_gray96]}>
        <TLText style={[atoms.f3, tutorialMode && atoms.white]}>{unlocked ? icon : '🔒'}</TLText>
      </View>
      <View style={middle}>
        <TLText numberOfLines={1} style={[atoms.f6, atoms.b, colour]}>
          {title}
        </TLText>
        <TLText numberOfLines={2} style={[atoms.f7, colour]}>
          {description}
        </TLText>
      </View>
      {isPressable && (hasPage || actionLink) ? <ChevronIconThin size={18} /> : null}
    </TouchableOpacity>
  );
}

/**
 * Shares row, tile and middle with the real row, so the list keeps its layout when the benefits
 * replace the placeholders.
 */
export const LoyaltyBenefitLoading = () => (
  <View style={row}>
    <TLHorizontalLoader style={tile} />
    <View style={middle}>
      <TextBar step="f6" width="50%" />
      <TextBar step="f7" />
      <TextBar step="f7" width="70%" />
    </View>
    <ChevronIconThin size={18} color={palette.gray80} />
  </View>
);

const row = [atoms.flx_row, atoms.aic, atoms.mb3];
const tile = [atoms.w3, atoms.h3, atoms.br4, atoms.aic, atoms.jcc];
const middle = [atoms.flx_i, atoms.ml3, atoms.mr2];
