/*
 * Picks one of two designs of the profile details by a feature flag; both take their data from
 * useDetails.
 */
import { useSelector } from 'react-redux';
import { getProfileScreensRedesignV1Enabled } from '../../services/flags/store/selectors';
import { LegacyProfileDetailsScreen } from './LegacyProfileDetailsScreen';
import { ProfileDetailsV1Screen } from './ProfileDetailsV1Screen';

export const ProfileDetailsScreen = () =>
  useSelector(getProfileScreensRedesignV1Enabled) ? (
    <ProfileDetailsV1Screen />
  ) : (
    <LegacyProfileDetailsScreen />
  );
