import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { expect, test } from 'vitest';
import { phone } from '../../../phone/phone';
import { TLText } from '../text/TLText';
import type { PickerHandle, PickerItem } from './PickerItem';
import { TLPicker } from './TLPicker';
import { TLPickerNew } from './TLPickerNew';

const states = ['Victoria', 'Tasmania', 'Queensland'].map((label) => ({ label, value: label }));

const hasRows = () => screen.queryAllByRole('radio').length > 0;

function draw(Picker: typeof TLPicker, items: PickerItem[], selectedItem?: Partial<PickerItem>) {
  const calls: unknown[] = [];
  const ref = createRef<PickerHandle>();
  render(
    <Picker
      ref={ref}
      items={items}
      selectedItem={selectedItem}
      renderInput={() => <TLText>State</TLText>}
      onItemSelected={(item, index) => calls.push([item.label, index])}
      onFocus={() => calls.push(hasRows() ? 'late' : 'opens')}
      onBlur={() => calls.push(hasRows() ? 'closes' : 'late')}
    />,
  );
  return { calls, focus: () => act(() => ref.current?.focus()) };
}
const press = (element: HTMLElement) => fireEvent.click(element);
const marked = () =>
  screen.getAllByRole('radio', { checked: true }).map(({ textContent }) => textContent);

test.each([
  ['TLPicker', TLPicker],
  ['TLPickerNew', TLPickerNew],
])('%s reports the first press on a row and closes', (_, Picker) => {
  const { calls } = draw(Picker, states, { label: 'Tasmania' });
  press(screen.getByRole('button', { name: 'State' }));
  expect(marked()).toEqual(['Tasmania']);
  const rows = screen.getAllByRole('radio');
  for (const row of rows.reverse()) press(row);
  expect(calls).toEqual(['opens', ['Queensland', 2], 'closes']);
});

test.each([
  ['the dimmed area', () => press(screen.getByRole('button', { name: 'Dismiss' }))],
  ['Back', () => act(() => phone.back.press.send())],
])('%s closes the list without a choice', (_, close) => {
  const { calls } = draw(TLPicker, states);
  press(screen.getByRole('button', { name: 'State' }));
  close();
  expect(calls).toEqual(['opens', 'closes']);
});

test('a single row opens for the screen, not for a press', () => {
  const { calls, focus } = draw(TLPicker, states.slice(0, 1));
  expect(screen.queryByRole('button')).toBeNull();
  focus();
  press(screen.getByRole('radio', { name: 'Victoria' }));
  expect(calls).toEqual(['opens', ['Victoria', 0], 'closes']);
});

test.each([
  ['by its key where it has one', { key: 2, label: 'Card' }, 1],
  ['by its label otherwise, and so are all of that name', { label: 'Bank' }, 2],
  ['only if the choice is among them', { label: 'Wallet' }, 0],
])('the chosen row is marked %s', (_, selected, count) => {
  const rows = [
    { label: 'Card', value: 'a', key: 1 },
    { label: 'Card', value: 'b', key: 2 },
    { label: 'Bank', value: 'c' },
    { label: 'Bank', value: 'd' },
  ];
  const { focus } = draw(TLPicker, rows, selected);
  focus();
  expect(screen.queryAllByRole('radio', { checked: true })).toHaveLength(count);
});

test('for screen readers, too, the list has a heading', () => {
  const renderInput = () => <TLText>Where?</TLText>;
  const list = { items: states, renderInput, onItemSelected() {} };
  render(<TLPicker {...list} title="State" />);
  render(<TLPickerNew {...list} containerTitle="Territory" />);
  for (const trigger of screen.getAllByRole('button', { name: 'Where?' })) press(trigger);
  for (const name of ['State', 'Territory']) screen.getByRole('heading', { name });
});
