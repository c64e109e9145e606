/*
 * Lists the benefits of the user's tier, then those of the tiers above it. The nearest higher tier
 * is always in view once loaded, and the rest fold away behind a button. Status, tiers and
 * benefits come from the store, and only the folding is local state. Both kinds of list go through
 * Benefits, which turns each record into a row and adds the user's tier and enrollment.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { useAnimatedTo } from '../../ui/animation/useAnimatedTo';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { Folding } from '../shared/Folding';
import { LoyaltyDefaultError } from '../shared/LoyaltyDefaultError';
import { LoyaltySectionHeader } from '../shared/LoyaltySectionHeader';
import * as actions from '../store/actions';
import type { LoyaltyTier, TierBenefit } from '../store/records';
import {
  getCurrentBenefits,
  getCurrentTier,
  getCurrentTierName,
  getIsEnrolled,
  getLoyaltyStatus,
  getLoyaltyV2BenefitsEnabled,
  getNextTiers,
} from '../store/selectors';
import { LoyaltyBenefit, LoyaltyBenefitLoading } from './LoyaltyBenefit';

const texts = 'loyaltyV2.benefits';

export function LoyaltyTierBenefitsSection({
  title,
  subTitle,
}: {
  title?: string;
  subTitle?: string;
}) {
  const dispatch = useDispatch();
  const isEnabled = useSelector(getLoyaltyV2BenefitsEnabled);
  const { isFetching, errorMessage, isLocked } = useSelector(getLoyaltyStatus);
  const tierName = useSelector(getCurrentTierName);
  const currentTierId = useSelector(getCurrentTier)?.tierId;
  const benefits = useSelector(getCurrentBenefits);
  // With three tiers ahead, one is shown and two are folded. With one there is no button, and with
  // none nextTier is undefined and both parts are left out.
  const [nextTier, ...furtherTiers] = useSelector(getNextTiers);
  const [expanded, setExpanded] = useState(false);
  // The flag becomes 0 or 1 so that it can be animated. Folding takes both the flag and the moving
  // value.
  const openness = useAnimatedTo(Number(expanded), 500);

  function toggle() {
    // Only opening is logged. The test reads the value from before the press, so it must use
    // expanded as it was, not the new state.
    if (!expanded) {
      ProductAnalytics.logEventWithProps('Loyalty - Benefits Show All Button - Pressed', {
        currentTierId,
      });
    }
    setExpanded(!expanded);
  }

  // Stays below the hooks, which React needs to run in the same order on each render.
  if (!isEnabled) return null;
  const ownTitle = tierName ? t(`${texts}.title`, { tierName }) : t(`${texts}.titleWithoutTier`);
  // An error takes precedence over loading, and its button requests the status again. The header
  // stays in place in all three cases.
  return (
    <View style={atoms.mb4}>
      <LoyaltySectionHeader title={title ?? ownTitle} subTitle={subTitle} />
      <View style={atoms.ph3}>
        {errorMessage ? (
          <LoyaltyDefaultError onPress={() => dispatch(actions.getLoyaltyStatus())} />
        ) : isFetching ? (
          [1, 2].map((key) => <LoyaltyBenefitLoading key={key} />)
        ) : (
          <>
            <Benefits benefits={benefits} unlocked={!isLocked} />
            {nextTier && <HigherTier {...nextTier} />}
            {furtherTiers.length > 0 && (
              <>
                <Folding isOpen={expanded} openness={openness}>
                  {furtherTiers.map((tier) => (
                    <HigherTier key={tier.tierId} {...tier} />
                  ))}
                </Folding>
                <TLButton
                  semiRounded
                  type="transparent-dark"
                  I18nId={expanded ? `${texts}.showLessButton` : `${texts}.showAllButton`}
                  onPress={toggle}
                />
              </>
            )}
          </>
        )}
      </View>
    </View>
  );
}

/**
 * These rows are locked whatever the user's status is, since the tier has not been reached.
 */
const HigherTier = ({ tierName, benefits }: LoyaltyTier) => (
  <>
    <TLText accessibilityRole="header" style={[atoms.f4, atoms.b, atoms.mt3]}>
      {t(`${texts}.title`, { tierName })}
    </TLText>
    <TLText I18nId={`${texts}.nextBenefitsSubtitle`} style={[atoms.f6, atoms.mb3]} />
    <Benefits benefits={benefits} unlocked={false} />
  </>
);

/**
 * Positions start again at 0 for each tier, so an event's position is the place within one tier's
 * list, not on the screen.
 */
function Benefits({ benefits, unlocked }: { benefits: readonly TierBenefit[]; unlocked: boolean }) {
  const isEnrolled = useSelector(getIsEnrolled);
  // Read here and not taken from the tier being listed, so that events from higher tiers still
  // name the user's own tier.
  const currentTierId = useSelector(getCurrentTier)?.tierId;
  return benefits.map((benefit, position) => (
    <LoyaltyBenefit
      // biome-ignore lint/suspicious/noArrayIndexKey: two tiers may have a benefit of one name
      key={position}
      benefit={benefit}
      position={position}
      unlocked={unlocked}
      currentTierId={currentTierId}
      isEnrolled={isEnrolled}
      context="loyaltyScreen"
    />
  ));
}
