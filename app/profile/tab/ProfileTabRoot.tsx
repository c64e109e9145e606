import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import {
  getProfileRedesignV1Enabled,
  getProfileRedesignV2Enabled,
} from '../../services/flags/store/selectors';
import { TLErrorBoundary } from '../../ui/errors/TLErrorBoundary';
import { LegacyProfileScreen } from '../tab-legacy/LegacyProfileScreen';
import { ProfileV1Container } from '../tab-v1/ProfileV1Container';
import { ProfileV2Container } from './ProfileV2Container';

export const ProfileTabRoot = ({ navigation }: ScreenProps) => (
  <TLErrorBoundary>
    <NewestDesign navigation={navigation} />
  </TLErrorBoundary>
);

/** Of those that are switched on. */
function NewestDesign({ navigation }: ScreenProps) {
  const isV2 = useSelector(getProfileRedesignV2Enabled);
  const isV1 = useSelector(getProfileRedesignV1Enabled);
  if (isV2) return <ProfileV2Container />;
  if (isV1) return <ProfileV1Container />;
  return <LegacyProfileScreen navigation={navigation} />;
}
