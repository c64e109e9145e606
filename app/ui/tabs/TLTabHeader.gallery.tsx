/*
 * Exhibits `TLTabHeader` with its options built from plain names and the index of the selected
 * one, which the exhibit can vary more easily than a list of objects.
 */
import type { ComponentProps } from 'react';
import { show } from '../gallery/exhibit';
import { atomNames, calls, number, oneOf, yesNo } from '../gallery/fields';
import { TLTabHeader } from './TLTabHeader';

interface Properties extends Omit<ComponentProps<typeof TLTabHeader>, 'options'> {
  names: readonly string[];
  selected: number;
  onPress: (index: number) => void;
}

/**
 * At most one option is selected; an index outside the names selects none.
 */
const Header = ({ names, selected, onPress, ...header }: Properties) => (
  <TLTabHeader
    options={names.map((name, place) => ({
      name,
      selected: place === selected,
      // Tells the place pressed.
      onPress: () => onPress(place),
    }))}
    {...header}
  />
);

export const exhibit = show(Header, {
  names: oneOf({
    orders: ['Payments Due', 'Orders', 'History'],
    pages: ['Terms', 'Privacy Policy'],
  }),
  selected: number(0),
  alignLabelLeft: yesNo(),
  style: atomNames(),
  tabStyle: atomNames(),
  onPress: calls((index) => ({ selected: String(index) })),
});
