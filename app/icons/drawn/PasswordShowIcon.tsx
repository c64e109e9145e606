/*
 * Draws an open eye with a ring for its pupil, on the same 16 by 16 measure as PasswordHideIcon,
 * so that one can replace the other without a shift.
 */
import type { IconProps } from '../IconProps';
import { BlackIcon } from './BlackIcon';

export const PasswordShowIcon = ({ style, testID }: IconProps) => (
  <BlackIcon
    width={16}
    height={16}
    style={style}
    testID={testID}
    d="M.67 8.5a1.4 1.4 0 0 1 0-1l.01-.02a7.88 7.88 0 0 1 14.64 0v.03a1.4 1.4 0 0 1 0 .98v.03a7.88 7.88 0 0 1-14.64 0zm2.34 1.03A6.38 6.38 0 0 1 2.09 8a6.38 6.38 0 0 1 11.82 0A6.38 6.38 0 0 1 3 9.53m2.43-.52a2.73 2.73 0 1 1 .62.93 2.72 2.72 0 0 1-.62-.93M6.75 8a1.24 1.24 0 1 0 .09-.46 1.24 1.24 0 0 0-.09.46"
  />
);
