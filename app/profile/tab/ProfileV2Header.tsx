/*
 * Draws the consumer's name and avatar for the V2 profile, with the loyalty standing placed by
 * layout. The standalone layout shows a membership badge and points above the name; the other one
 * shows a screen title on top and the tier name underneath. Without the loyalty programme neither
 * standing appears.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { inOneLine } from '../../platform/inOneLine';
import {
  getCurrentTierName,
  getCycleProgress,
  getIsEnrolled,
  getIsLocked,
  getIsLoyaltyEnabled,
} from '../../rewards/store/selectors';
import { getAppIAV2Enabled } from '../../services/flags/store/selectors';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { ConsumerNameText } from '../ConsumerNameText';
import { ProfileAvatar } from '../ProfileAvatar';

export function ProfileV2Header() {
  const isStandalone = useSelector(getAppIAV2Enabled);
  const hasRewards = useSelector(getIsLoyaltyEnabled);
  // Enrolment hides the badge in the standalone layout but only dims the tier name in the other.
  const isEnrolled = useSelector(getIsEnrolled);
  // Dims the tier name even for the enrolled: enrolled and unlocked gives full opacity, enrolled
  // but locked gives 0.6, and so does not enrolled.
  const isLocked = useSelector(getIsLocked);
  const tierName = useSelector(getCurrentTierName);
  return (
    <>
      {!isStandalone && (
        <TLText accessibilityRole="header" I18nId="tabBar.profile" style={[atoms.f5, atoms.b]} />
      )}
      <View style={[atoms.flx_row, atoms.aic]}>
        <View style={[atoms.flx_i, atoms.jcc, !isStandalone && atoms.h3]}>
          {isStandalone && hasRewards && isEnrolled && <Membership />}
          <ConsumerNameText
            {...inOneLine}
            accessibilityRole="header"
            allowFontScaling={false}
            style={[atoms.f1, atoms.b]}
          />
        </View>
        <ProfileAvatar size={atomSizes.w3} />
      </View>
      {hasRewards && !isStandalone && (
        <TLText style={[atoms.f3, (!isEnrolled || isLocked) && { opacity: 0.6 }]}>
          {tierName}
        </TLText>
      )}
    </>
  );
}

/**
 * Rendered only for enrolled consumers in the standalone layout, so its selector runs only there.
 */
function Membership() {
  // These are the points already collected; the points still lacking are shown by
  // `ProfileListHeader`.
  const { currentPoints } = useSelector(getCycleProgress);
  return (
    <View style={[atoms.flx_row, atoms.aic]}>
      <View style={[atoms.bg_black, atoms.br2, atoms.ph2, atoms.mr2]}>
        <TLText
          I18nId="consumer.profileTab.loyaltyMember"
          style={[atoms.white, atoms.b, { fontSize: 10, lineHeight: 18 }]}
        />
      </View>
      <TLText
        I18nId="loyaltyV2.status.points"
        interpolationValues={{ points: currentPoints }}
        style={atoms.f6}
      />
    </View>
  );
}
