/*
 * Draws an arrow pointing right, in LineIcon's default weight.
 */
import type { IconProps } from '../IconProps';
import { LineIcon } from './LineIcon';

export const NextArrowIcon = (icon: IconProps) => <LineIcon {...icon} d="M5 12h14M12 5l7 7-7 7" />;
