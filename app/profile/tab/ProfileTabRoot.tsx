/*
 * Hosts the profile screen, both as a tab and as a screen with a header, and chooses one of three
 * designs by feature flag. The error boundary encloses the safe area and the design, so a
 * rendering error in any design is caught here.
 */
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { SafeAreaView } from '../../platform/SafeAreaView';
import {
  getProfileRedesignV1Enabled,
  getProfileRedesignV2Enabled,
} from '../../services/flags/store/selectors';
import { TLErrorBoundary } from '../../ui/errors/TLErrorBoundary';
import { atoms } from '../../ui/theme/theme';
import { LegacyProfileScreen } from '../tab-legacy/LegacyProfileScreen';
import { ProfileV1Container } from '../tab-v1/ProfileV1Container';
import { ProfileV2Container } from './ProfileV2Container';

declare global {
  interface RouteParameters {
    profile: {
      /** False in the tab, which links open even while the tab bar hides it. */
      hasHeader?: boolean;
    };
  }
}

/**
 * With a header only the bottom inset is applied; in the tab only the top one, which keeps the
 * content below the status bar.
 */
export const ProfileTabRoot = ({ hasHeader = false, navigation }: ScreenProps<'profile'>) => (
  <TLErrorBoundary>
    <SafeAreaView edges={[hasHeader ? 'bottom' : 'top']} style={atoms.flx_i}>
      <NewestDesign navigation={navigation} />
    </SafeAreaView>
  </TLErrorBoundary>
);

/** Of those that are switched on. */
function NewestDesign({ navigation }: ScreenProps) {
  const isV2 = useSelector(getProfileRedesignV2Enabled);
  const isV1 = useSelector(getProfileRedesignV1Enabled);
  // The order matters: with both flags on, V2 wins. Only the legacy screen is handed `navigation`.
  if (isV2) return <ProfileV2Container />;
  if (isV1) return <ProfileV1Container />;
  return <LegacyProfileScreen navigation={navigation} />;
}
