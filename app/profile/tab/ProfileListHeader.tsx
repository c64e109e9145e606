/*
 * Draws the top of the V2 profile: name header, rewards progress and, in the standalone layout, a
 * rewards title, the points to the next tier, a dotted line and the referral card.
 * `useProfileMenu` decides what is offered and supplies the actions. The standalone flag must
 * agree with `useRows`, which leaves rewards and referral out of the rows when they are shown
 * here.
 */
import { TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ChevronIconThin } from '../../icons/IconIndex';
import { LoyaltyProfileWidgetProgressBar } from '../../rewards/LoyaltyProfileWidgetProgressBar';
import { getCycleProgress, getIsEnrolled, getNextTier } from '../../rewards/store/selectors';
import { getAppIAV2Enabled } from '../../services/flags/store/selectors';
import { TLDottedLine } from '../../ui/layout/TLDottedLine';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { ProfileReferralCard } from './ProfileReferralCard';
import { ProfileV2Header } from './ProfileV2Header';
import { useProfileMenu } from './useProfileMenu';

/** All that stands above the rows. */
export function ProfileListHeader() {
  const { hasRewards, hasReferral, openRewards, openReferral } = useProfileMenu();
  const isStandalone = useSelector(getAppIAV2Enabled);
  const isEnrolled = useSelector(getIsEnrolled);
  // Takes the context first and returns the press handler, so calling it while rendering logs
  // nothing. The title and the progress bar open the same screen but report different contexts.
  const pressRewards = (context: string) => () => openRewards({ context, isLoyaltyV2: true });
  return (
    <View style={[atoms.bg_white, atoms.mb2]}>
      <ProfileV2Header />
      {hasRewards && isStandalone && (
        <TouchableOpacity
          accessibilityRole="button"
          style={[atoms.flx_row, atoms.aic, atoms.jcsb, atoms.mt3]}
          onPress={pressRewards('Progress Bar V2 Title')}
        >
          <TLText I18nId="consumer.profileTab.loyalty" style={[atoms.f5, atoms.b]} />
          <ChevronIconThin size={18} />
        </TouchableOpacity>
      )}
      {hasRewards && (
        <View style={atoms.mt2}>
          <LoyaltyProfileWidgetProgressBar onPress={pressRewards('Progress Bar V2')} />
        </View>
      )}
      {isStandalone && (
        <>
          {hasRewards && isEnrolled && <PointsToNextTier />}
          <TLDottedLine dotDimensions={dot} dotColor={palette.black} style={atoms.mt3} />
          {hasReferral && <ProfileReferralCard onCTAPressed={openReferral} />}
        </>
      )}
    </View>
  );
}

/**
 * Kept outside the component so that each render passes the same object.
 */
const dot = { width: 1, height: 1 };

/**
 * Being a component of its own, it subscribes to these selectors only while an enrolled consumer
 * sees it.
 */
function PointsToNextTier() {
  // Without a next tier the name is undefined, and the sentence is still drawn.
  const tier = useSelector(getNextTier)?.tierName;
  // The count is never shown below zero: undefined and -20 both give 0, while 50 stays 50.
  const { pointsToNextTier } = useSelector(getCycleProgress);
  return (
    <View style={[atoms.flx_row, atoms.jcsb, atoms.bg_gray96, atoms.br3, atoms.pa3, atoms.mt2]}>
      <TLText
        I18nId="loyaltyV2.status.pointsTo"
        interpolationValues={{ tier }}
        style={[atoms.f6, atoms.b]}
      />
      <TLText style={atoms.f6}>{Math.max(pointsToNextTier ?? 0, 0)}</TLText>
    </View>
  );
}
