import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TolVenarIcon } from '../icons/free/TolVenarIcon';
import { TLText } from '../ui/text/TLText';
import { atoms } from '../ui/theme/theme';
import { PromoBannerContainer } from './PromoBannerContainer';

interface Props {
  banner?: string;
  onPress?: () => void;
  loading?: boolean;
  /** Of the row with logo and text. */
  style?: StyleProp<ViewStyle>;
  /** Of the pill. */
  containerStyle?: StyleProp<ViewStyle>;
}

export const InStorePromoBanner = ({ banner, onPress, loading, style, containerStyle }: Props) => (
  <PromoBannerContainer loading={loading} style={containerStyle} onPress={onPress}>
    <View style={[atoms.flx_row, atoms.aic, atoms.jcc, style]}>
      <TolVenarIcon style={{ width: 16, height: 14 }} />
      <TLText numberOfLines={1} style={[atoms.f6, atoms.b, atoms.ml2, { flexShrink: 1 }]}>
        {banner}
      </TLText>
    </View>
  </PromoBannerContainer>
);
