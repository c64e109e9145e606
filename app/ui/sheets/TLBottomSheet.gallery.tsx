/*
 * Shows TLBottomSheet in the gallery, with a field for each prop that can be varied there and
 * fixed values for goBack and the content.
 */
import { HelpIconOutlined } from '../../icons/IconIndex';
import { show } from '../gallery/exhibit';
import { always, atomNames, calls, number, oneOf, text, yesNo } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLBottomSheet } from './TLBottomSheet';

/**
 * With 'its own' the header is undefined and the sheet builds a SheetHeader, so title, titleStyle,
 * iconRight and the close button fields have a visible effect only then.
 */
export const exhibit = show(
  TLBottomSheet,
  {
    title: text('How it works'),
    titleStyle: atomNames(),
    showCloseButton: yesNo(true),
    closeButtonPosition: oneOf(['right', 'left']),
    iconRight: oneOf({ nothing: undefined, 'an icon': <HelpIconOutlined /> }),
    header: oneOf({
      'its own': undefined,
      'a text': <TLText style={[atoms.f3, atoms.tc]}>A header of the screen</TLText>,
    }),
    showBottomBorder: yesNo(),
    hidePill: yesNo(),
    fullScreen: yesNo(),
    goBack: always(true),
    extraHeaderHeight: number(0),
    delayAnimationValue: number(0),
    backgroundStyle: atomNames(),
    children: always(
      <TLText style={[atoms.f5, atoms.pa3, atoms.pb5]}>
        You pay a quarter today and the rest in three instalments, one every two weeks.
      </TLText>,
    ),
    onClose: calls(),
  },
  { place: 'sheet' },
);
