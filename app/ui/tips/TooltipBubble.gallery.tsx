/*
 * Lists the values with which the tooltip bubble can be tried out in the gallery.
 */
import { CloseIconAlternate } from '../../icons/IconIndex';
import { show } from '../gallery/exhibit';
import { atomNames, calls, oneOf, text, yesNo } from '../gallery/fields';
import { palette } from '../theme/theme';
import { TooltipBubble } from './TooltipBubble';

/**
 * `children` is either a cross or nothing, because the bubble splits its width 0.2 to 0.8 only
 * when something stands beside the texts. With `none`, `childrenLeft` makes no difference.
 */
export const exhibit = show(TooltipBubble, {
  title: text('Plan your budget'),
  body: text('See what four payments come to before you buy.'),
  children: oneOf({ cross: <CloseIconAlternate color={palette.white} size={16} />, none: null }),
  childrenLeft: yesNo(),
  triangleTop: yesNo(true),
  accessibilityLabel: text(),
  style: atomNames(),
  containerStyle: atomNames(),
  triangleStyle: atomNames(),
  triangleContainerStyle: atomNames(),
  titleTextStyle: atomNames(),
  bodyTextStyle: atomNames(),
  onPress: calls(),
});
