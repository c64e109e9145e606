import type { IconProps } from '../IconProps';
import { BlackIcon } from './BlackIcon';

export const HelpIcon = ({ style, testID }: IconProps) => (
  <BlackIcon
    width={25}
    height={24}
    style={style}
    testID={testID}
    d="M1.5 12a11 11 0 1 0 11-11 11 11 0 0 0-11 11m11-6a6 6 0 0 1 2.09.38l2.26-2.26a9 9 0 0 0-8.7 0l2.26 2.26A6 6 0 0 1 12.5 6m-9 6a9 9 0 0 1 1.12-4.35l2.26 2.26a6 6 0 0 0 0 4.18l-2.26 2.26A9 9 0 0 1 3.5 12m15 0a6 6 0 0 1-.38 2.09l2.26 2.26a9 9 0 0 0 0-8.7l-2.26 2.26A6 6 0 0 1 18.5 12m-10 0a4 4 0 1 0 4-4 4 4 0 0 0-4 4m4 6a6 6 0 0 1-2.09-.38l-2.26 2.26a9 9 0 0 0 8.7 0l-2.26-2.26a6 6 0 0 1-2.09.38"
  />
);
