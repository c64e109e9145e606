import { View } from 'react-native';
import { TLSmallHintText } from '../../ui/text/TLSmallHintText';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

export const LabelledValue = ({ I18nId, value }: { I18nId: string; value?: string | null }) => (
  <View style={atoms.mb2}>
    <TLSmallHintText I18nId={I18nId} />
    <TLText style={atoms.f4}>{value}</TLText>
  </View>
);
