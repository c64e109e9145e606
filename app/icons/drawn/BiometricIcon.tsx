import { View } from 'react-native';
import { Circle, G, Path, Svg } from 'react-native-svg';
import { isIOS } from '../../base/platformHelpers';
import { device } from '../../platform/device';
import { ratioBox } from '../../ui/theme/ratioBox';
import { rounded } from '../../ui/theme/rounded';
import { atoms, palette } from '../../ui/theme/theme';
import type { IconProps } from '../IconProps';
import { biometricDrawings } from './biometricDrawings';

/** The phone's way to know its owner, on a disc. Without `size` and `style` it has no size. */
export function BiometricIcon({
  color = palette.black,
  backgroundColor = palette.primary,
  borderColor = palette.white,
  size,
  style,
  testID,
  hasShadow = false,
  noText = false,
}: IconProps) {
  const hasFace = isIOS && device.hasNotch;
  const hasLabel = isIOS && !noText;
  const hasRim = hasLabel || !hasFace;
  const { glyph, label } = biometricDrawings[hasFace ? 'face' : 'fingerprint'];
  return (
    <View style={ratioBox(1, style, size)} testID={testID}>
      <View style={[atoms.flx_i, rounded(300), hasShadow && shadow]}>
        <Svg width="100%" height="100%" viewBox={hasRim ? '0 0 192 192' : '-5 -5 202 202'}>
          {hasRim && <Circle cx="96" cy="96" r="96" fill={borderColor} />}
          <Circle cx="96" cy="96" r={hasRim ? 90 : 96} fill={backgroundColor} />
          <G transform={`translate(${hasLabel ? label.glyphAt : '48 48'}) scale(4)`}>
            <Path
              d={glyph}
              fill="none"
              stroke={color}
              strokeWidth="1.75"
              strokeLinecap="round"
              strokeLinejoin="round"
            />
          </G>
          {hasLabel && (
            <G transform={`translate(${label.at})`}>
              <Path d={label.d} fill={color} />
            </G>
          )}
        </Svg>
      </View>
    </View>
  );
}

const shadow = { boxShadow: '0 4px 4px rgba(0, 0, 0, 0.1)', elevation: 2 };
