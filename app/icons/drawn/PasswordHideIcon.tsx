/*
 * Draws an eye with a stroke across it. The path is plotted on the same 16 units as the width and
 * height, and a caller's size or colour has no effect, since only style and testID are read.
 */
import type { IconProps } from '../IconProps';
import { BlackIcon } from './BlackIcon';

export const PasswordHideIcon = ({ style, testID }: IconProps) => (
  <BlackIcon
    width={16}
    height={16}
    style={style}
    testID={testID}
    d="M1.86.8 15.2 14.14a.75.75 0 1 1-1.06 1.06l-2.61-2.61A7.82 7.82 0 0 1 .68 8.52v-.03a1.4 1.4 0 0 1 0-.98v-.03a7.87 7.87 0 0 1 2.49-3.25L.8 1.86A.75.75 0 1 1 1.86.8m2.38 4.5A6.37 6.37 0 0 0 2.09 8a6.35 6.35 0 0 0 8.3 3.45L9.34 10.4A2.77 2.77 0 0 1 5.6 6.66zm2.52 2.52a1.26 1.26 0 0 0 1.42 1.42zm.3-5.18a7.86 7.86 0 0 1 8.26 4.84v.03a1.4 1.4 0 0 1 0 .98v.03a7.91 7.91 0 0 1-1.06 1.83.75.75 0 0 1-1.19-.92A6.42 6.42 0 0 0 13.91 8a6.37 6.37 0 0 0-6.67-3.87.75.75 0 0 1-.17-1.5"
  />
);
