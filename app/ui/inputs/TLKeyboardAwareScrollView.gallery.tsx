/*
 * Shows the scroll view in the gallery around a form of eight text fields, so that there is a
 * field to focus at different heights.
 */
import { show } from '../gallery/exhibit';
import { always, atomNames, number, yesNo } from '../gallery/fields';
import { TLKeyboardAwareScrollView } from './TLKeyboardAwareScrollView';
import { TLTextInput } from './TLTextInput';

/**
 * The names serve as keys, so they must differ.
 */
const form = ['Name', 'Surname', 'Street', 'Suburb', 'Postcode', 'State', 'Mobile', 'Email'].map(
  (placeholder) => <TLTextInput key={placeholder} placeholder={placeholder} />,
);

export const exhibit = show(
  TLKeyboardAwareScrollView,
  {
    children: always(form),
    extraScrollHeight: number(0),
    extraHeight: number(0),
    scrollToEnd: yesNo(),
    style: atomNames('ph3'),
  },
  { place: 'page' },
);
