/*
 * Draws an arrow pointing left, handing its props on to LineIcon.
 */
import type { IconProps } from '../IconProps';
import { LineIcon } from './LineIcon';

export const BackIcon = (icon: IconProps) => <LineIcon {...icon} d="M12 19l-7-7 7-7M19 12H5" />;
