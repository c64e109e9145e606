/*
 * Shows the shared card drawing at 24 by 24, whatever size is passed.
 */
import type { IconProps } from '../IconProps';
import { BlackIcon } from './BlackIcon';
import { cardDrawing } from './cardDrawing';

export const TLCardIcon = ({ style, testID }: IconProps) => (
  <BlackIcon width={24} height={24} style={style} testID={testID} d={cardDrawing} />
);
