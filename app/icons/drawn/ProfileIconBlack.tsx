/*
 * Enlarges the shared 24-unit profile drawing to 28 by 28, which is why it names a viewBox.
 */
import type { IconProps } from '../IconProps';
import { BlackIcon } from './BlackIcon';
import { profileDrawing } from './profileDrawing';

export const ProfileIconBlack = ({ style, testID }: IconProps) => (
  <BlackIcon
    width={28}
    height={28}
    viewBox="0 0 24 24"
    style={style}
    testID={testID}
    d={profileDrawing}
  />
);
