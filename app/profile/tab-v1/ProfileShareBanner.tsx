/*
 * Picks at most one banner for the profile: referral wins, social sharing is the fallback, and
 * with neither nothing is drawn.
 */
import { useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { getSocialShareUrlFeature } from '../store/consumerFlagSelectors';
import { SocialShareBanner } from '../tab/SocialShareBanner';
import { useProfileMenu } from '../tab/useProfileMenu';
import { ReferralBanner } from './ReferralBanner';

export function ProfileShareBanner() {
  const { hasReferral, openReferral } = useProfileMenu();
  const hasSocialShare = useSelector(getSocialShareUrlFeature);
  // Both hooks have run by now, so these early returns can't change the hook order between
  // renders.
  if (hasReferral) return <ReferralBanner navigateToReferral={openReferral} />;
  if (!hasSocialShare) return null;
  return <SocialShareBanner title="Spread the word" subtitle={t('consumer.profileTab.share')} />;
}
