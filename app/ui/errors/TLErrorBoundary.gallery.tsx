import { show } from '../gallery/exhibit';
import { oneOf } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLErrorBoundary } from './TLErrorBoundary';

function Mistake(): never {
  throw new Error('A mistake in the gallery');
}

export const exhibit = show(
  TLErrorBoundary,
  {
    children: oneOf({
      'a text': <TLText style={atoms.f5}>All is well</TLText>,
      'a mistake': <Mistake />,
    }),
  },
  { place: 'page' },
);
