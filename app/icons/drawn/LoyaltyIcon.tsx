import { Path, Svg } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';

export const LoyaltyIcon = () => (
  <Svg width={20} height={20} viewBox="0 0 24 24">
    <Path
      d="M5 21V3h14v18l-2.33-2-2.34 2L12 19l-2.33 2-2.34-2zM9 7h2M15 7h.01M9 11h2M15 11h.01M9 15h2M15 15h.01"
      fill="none"
      stroke={palette.darkGray}
      strokeWidth="2"
      strokeLinecap="square"
    />
  </Svg>
);
