/*
 * Draws an outlined square with corner arrows and makes it a button that calls `onPress`. `size`
 * scales the whole drawing, stroke included, because the viewBox stays 16 units wide: at size 32
 * the one-unit stroke becomes 2 wide.
 */
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { G, Path, Rect, Svg } from 'react-native-svg';
import { t } from '../../i18n/translator';
import { TouchArea } from '../../ui/theme/TouchArea';
import { palette } from '../../ui/theme/theme';

interface Props {
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/**
 * The frame starts at 0.67 so that half of its stroke, 0.5, still fits inside the viewBox.
 */
export const ExpandOutlineIcon = ({ color = palette.black, size = 16, style, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={t('sharedComponents.spoken.turnBarcode')}
    style={style}
    onPress={onPress}
  >
    <TouchArea hitSlop={14} />
    <Svg width={size} height={size} viewBox="0 0 16 16" fill="none">
      <G stroke={color} strokeLinecap="round" strokeLinejoin="round">
        <Rect x={0.67} y={0.67} width={14.66} height={14.66} rx={1.33} />
        <Path d="M7.33 3.33h5.34v5.34M8.67 12.67H3.33V7.33M10 6l-4 4" />
      </G>
    </Svg>
  </TouchableOpacity>
);
