/*
 * A small button with the in-store text and, unless hidden, a map marker before it.
 */
import {
  type Insets,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { MapMarkerIconOutlined } from '../icons/IconIndex';
import { TLText } from '../ui/text/TLText';
import { TouchArea } from '../ui/theme/TouchArea';
import { atoms, palette } from '../ui/theme/theme';

interface Props {
  onPress?: () => void;
  hideIcon?: boolean;
  /**
   * Left out, no extra touch area is rendered; a zero still renders one.
   */
  hitSlop?: number | Insets;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * The caller's style comes after the pill's own, so it can override any of it. The text style
 * works the same way.
 */
export const InStoreBadge = ({ onPress, hideIcon = false, hitSlop, style, textStyle }: Props) => (
  <TouchableOpacity accessibilityRole="button" style={[pill, style]} onPress={onPress}>
    {hitSlop !== undefined && <TouchArea hitSlop={hitSlop} />}
    {!hideIcon && <MapMarkerIconOutlined size={15} color={palette.black} style={atoms.mr1} />}
    <TLText I18nId="stores.inStoreBadge" style={[atoms.f7, atoms.b, textStyle]} />
  </TouchableOpacity>
);

const pill = [
  atoms.flx_row,
  atoms.aic,
  atoms.asfs,
  atoms.bg_white,
  atoms.br4,
  atoms.ph2,
  { paddingTop: 1, paddingBottom: 1 },
];
