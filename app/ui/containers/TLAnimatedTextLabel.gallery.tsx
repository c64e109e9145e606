import { show } from '../gallery/exhibit';
import { atomNames, oneOf, text } from '../gallery/fields';
import { logoAddress } from '../gallery/logoAddress';
import { TLAnimatedTextLabel } from './TLAnimatedTextLabel';

export const exhibit = show(
  TLAnimatedTextLabel,
  {
    textLabel: text('An offer for you'),
    imageSource: oneOf({ 'a logo': { uri: logoAddress }, none: undefined }),
    style: atomNames('asc'),
    textStyle: atomNames(),
  },
  { place: 'page' },
);
