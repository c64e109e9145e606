/*
 * Turns the right arrow by 180 degrees on a tile of another default colour. A transform in the
 * caller's style comes later and would replace the rotation.
 */
import { palette } from '../../ui/theme/theme';
import type { IconProps } from '../IconProps';
import { RoundedRightArrowIcon } from './RoundedRightArrowIcon';

export const RoundedLeftArrowIcon = ({
  backgroundColor = palette.secondary,
  style,
  ...icon
}: IconProps) => (
  <RoundedRightArrowIcon
    {...icon}
    backgroundColor={backgroundColor}
    style={[{ transform: [{ rotate: '180deg' }] }, style]}
  />
);
