/*
 * Draws a bell in lines, ignoring any size or colour a caller passes.
 */
import { LineIcon } from '../free/LineIcon';
import type { IconProps } from '../IconProps';

export const NotificationIcon = ({ style, testID }: IconProps) => (
  <LineIcon style={style} testID={testID} d="M6 9a6 6 0 0 1 12 0v4.5l2 4H4l2-4zM9.75 21h4.5" />
);
