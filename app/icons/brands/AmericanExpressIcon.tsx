import { Path } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import type { IconProps } from '../IconProps';
import { BrandCard } from './BrandCard';

export const AmericanExpressIcon = (icon: IconProps) => (
  <BrandCard {...icon} card="#0072CE">
    <Path
      fill={palette.white}
      d="M102 165L87 165L80 141L52 141L46 165L30 165L55 75L78 75L102 165M66 87L56 125L76 125L66 87M150 132L171 75L190 75L190 165L175 165L175 102L157 152L144 152L126 104L126 165L111 165L111 75L130 75L150 132M220 127L220 149L257 149L257 165L204 165L204 75L257 75L257 91L220 91L220 111L252 111L252 127L220 127M328 75L303 118L330 165L312 165L294 132L276 165L258 165L285 118L260 75L278 75L294 104L311 75L328 75"
    />
  </BrandCard>
);
