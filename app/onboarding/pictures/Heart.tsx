/*
 * Draws a filled heart, 24 by 24, in the palette's `accessory5` colour.
 */
import { Path, Svg } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';

export const Heart = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24">
    <Path
      d="M12 21S3 15.5 3 9a5 5 0 0 1 9-3 5 5 0 0 1 9 3c0 6.5-9 12-9 12z"
      fill={palette.accessory5}
    />
  </Svg>
);
