import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { settings } from '../../base/settings';
import { getConsumer } from '../../profile/store/consumerSelectors';
import { getBuildNumber, getUniqueId, getVersion } from '../../services/device/deviceFacts';
import { getCurrentFirebaseToken } from '../../services/device/store/selectors';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

export function DeviceAndConsumerInfo() {
  const { id, region, countryCode, tolvenarCardEligible } = useSelector(getConsumer);
  const facts = {
    Version: getVersion(),
    'Build Number': getBuildNumber(),
    'Device ID': getUniqueId(),
    'Consumer UUID': id,
    'App Region': settings.defaultRegion,
    'Consumer Region': region,
    'Consumer Country Code': countryCode,
    'Firebase Token': useSelector(getCurrentFirebaseToken),
    tolvenarCardEligible: String(tolvenarCardEligible),
  };
  return Object.entries(facts).map(([label, value]) => (
    <View key={label} style={atoms.mb2}>
      <TLText style={[atoms.f6, atoms.b]}>{label}</TLText>
      <TLText selectable style={atoms.f7}>
        {value}
      </TLText>
    </View>
  ));
}
