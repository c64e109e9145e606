import { TouchableOpacity, View } from 'react-native';
import { Rect, Svg } from 'react-native-svg';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { QrPicture } from '../QrPicture';

const SIZE = 176;

export const PreApprovalQrCode = ({ onPress }: { onPress: () => void }) => (
  <View style={[atoms.bt, atoms.b__lightGray, atoms.mt2, atoms.pt3, atoms.aic]}>
    <TouchableOpacity accessibilityRole="button" onPress={onPress}>
      <Svg width={SIZE} height={SIZE}>
        <Rect width={SIZE} height={SIZE} rx={SIZE / 2} fill={palette.primary} />
        <QrPicture x={54} y={30} size={68} />
      </Svg>
      <TLText style={caption} I18nId="preApprovals.qrCode" />
    </TouchableOpacity>
  </View>
);

const caption = [
  atoms.absolute,
  atoms.left_0,
  atoms.right_0,
  atoms.f5,
  atoms.b,
  atoms.tc,
  { bottom: SIZE / 4 },
];
