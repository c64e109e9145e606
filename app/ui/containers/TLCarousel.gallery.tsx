import { show } from '../gallery/exhibit';
import { always, atomNames, number } from '../gallery/fields';
import { TLCard } from '../layout/TLCard';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLCarousel } from './TLCarousel';

const pages = ['One', 'Two', 'Three'].map((name) => (
  <TLCard key={name} style={atoms.pv5}>
    <TLText>{name}</TLText>
  </TLCard>
));

export const exhibit = show(TLCarousel, {
  children: always(pages),
  sectionOverlap: number(24),
  style: atomNames(),
});
