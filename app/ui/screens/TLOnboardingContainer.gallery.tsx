/*
 * Exhibits the page of a form with a single input, a heading and a switch to the loading state.
 */
import { show } from '../gallery/exhibit';
import { always, atomNames, text, yesNo } from '../gallery/fields';
import { TLInput } from '../inputs/TLInput';
import { TLOnboardingContainer } from './TLOnboardingContainer';

export const exhibit = show(
  TLOnboardingContainer,
  {
    header: text('Create your account'),
    subheader: text('It takes two minutes'),
    isLoading: yesNo(),
    children: always(<TLInput placeholder="Email" />),
    style: atomNames(),
  },
  { place: 'page' },
);
