/*
 * Exhibits the chip with a sample text and a choice of icon on either side.
 */
import { CalendarIcon } from '../../icons/IconIndex';
import { show } from '../gallery/exhibit';
import { atomNames, oneOf, text } from '../gallery/fields';
import { TLChip } from './TLChip';

/**
 * `none` gives undefined, the same as leaving the icon out.
 */
const icons = { none: undefined, icon: <CalendarIcon size={16} /> };

export const exhibit = show(TLChip, {
  text: text('This month'),
  leftIcon: oneOf(icons),
  rightIcon: oneOf(icons),
  textStyle: atomNames(),
  style: atomNames('asfs'),
});
