import { useSelector } from 'react-redux';
import { getFeatureFlags } from '../../services/flags/store/selectors';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { sortFlags } from '../sortFlags';

/** Without the overrides of this phone. */
export const FeatureFlagsJson = () => (
  <TLText selectable style={atoms.f7}>
    {JSON.stringify(Object.fromEntries(sortFlags(useSelector(getFeatureFlags))), null, 2)}
  </TLText>
);
