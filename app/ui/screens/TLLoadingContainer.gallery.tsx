/*
 * Exhibits the body of a screen, placed as a page, with switches for loading and scrolling.
 */
import { show } from '../gallery/exhibit';
import { always, atomNames, number, text, yesNo } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLLoadingContainer } from './TLLoadingContainer';

/**
 * The header is a plain text here, so the subheader shows; an element as header would be drawn
 * without it.
 */
export const exhibit = show(
  TLLoadingContainer,
  {
    isLoading: yesNo(),
    header: text('Payment methods'),
    subheader: text('Cards and bank accounts'),
    split: yesNo(),
    scroll: yesNo(),
    scrollToEnd: yesNo(),
    extraScrollHeight: number(0),
    children: always(<TLText style={atoms.f5}>There are none yet.</TLText>),
    style: atomNames(),
  },
  { place: 'page' },
);
