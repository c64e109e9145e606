/*
 * Shows TLHorizontalLoader in its states. Width and height count only with `none` as children,
 * since a text gives the box its size; `shimmerOnTop` needs a text to make a difference.
 */
import { show } from '../gallery/exhibit';
import { atomNames, number, oneOf, yesNo } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLHorizontalLoader } from './TLHorizontalLoader';

export const exhibit = show(TLHorizontalLoader, {
  loading: yesNo(true),
  shimmerOnTop: yesNo(),
  width: number(200),
  height: number(24),
  children: oneOf({
    none: undefined,
    'a text': <TLText style={atoms.f5}>Your next payment is on Friday</TLText>,
  }),
  style: atomNames(),
});
