/*
 * Shows the shared profile drawing at its own scale, 24 units on 24 pixels.
 */
import type { IconProps } from '../IconProps';
import { BlackIcon } from './BlackIcon';
import { profileDrawing } from './profileDrawing';

export const ProfileDetailsIcon = ({ style, testID }: IconProps) => (
  <BlackIcon width={24} height={24} style={style} testID={testID} d={profileDrawing} />
);
