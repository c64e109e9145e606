import type { IconProps } from '../IconProps';
import { BlackIcon } from './BlackIcon';

export const HIWIcon = ({ style, testID }: IconProps) => (
  <BlackIcon
    width={24}
    height={24}
    style={style}
    testID={testID}
    d="M6 9H4a3 3 0 0 0-3 3v8a3 3 0 0 0 3 3h2zm2 14h9.5a3 3 0 0 0 2.88-2.16l2.33-8A3 3 0 0 0 19.83 9h-4.56l.7-2.88A4.08 4.08 0 0 0 12.01 1a1 1 0 0 0-.9.55L8 7.75z"
  />
);
