import { show } from '../gallery/exhibit';
import { always, atomNames, text, yesNo } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { TLLoadingContainer } from './TLLoadingContainer';

export const exhibit = show(
  TLLoadingContainer,
  {
    isLoading: yesNo(),
    header: text('Payment methods'),
    subheader: text('Cards and bank accounts'),
    split: yesNo(),
    scroll: yesNo(),
    children: always(<TLText>There are none yet.</TLText>),
    style: atomNames(),
  },
  { place: 'page' },
);
