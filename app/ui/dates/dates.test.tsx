import { fireEvent, render, screen } from '@testing-library/react';
import { type ComponentType, useState } from 'react';
import { expect, test, vi } from 'vitest';
import { TLValidatedDateInput } from './TLValidatedDateInput';
import { TLValidatedNewDateInput } from './TLValidatedNewDateInput';
import type { DateFieldsOptions } from './useDateFields';

type Options = Omit<DateFieldsOptions, 'onComplete'> & { onComplete?: () => void };

function open(DateInput: ComponentType<Options>, options: Options = {}) {
  const values: string[] = [];
  const onComplete = vi.fn();
  function Form() {
    const [value, setValue] = useState(options.value ?? null);
    return (
      <DateInput
        onComplete={onComplete}
        {...options}
        value={value}
        onChange={(next) => {
          values.push(next);
          setValue(next);
        }}
      />
    );
  }
  const { container } = render(<Form />);
  const [first] = container.querySelectorAll('input');
  first?.focus();
  return { values, onComplete };
}

/** Key by key, into the field that has the focus. A full field takes no more. */
function type(keys: string) {
  for (const key of keys) {
    const field = document.activeElement as HTMLInputElement;
    if (field.value.length < field.maxLength) {
      fireEvent.change(field, { target: { value: field.value + key } });
    }
  }
}
const focused = () => document.activeElement?.getAttribute('aria-label');

const generations = [
  { name: 'underlined', DateInput: TLValidatedDateInput },
  { name: 'boxed', DateInput: TLValidatedNewDateInput },
];

test.each(
  generations.flatMap(({ name, DateInput }) =>
    [
      { keys: '4', value: '04//', next: 'MM' },
      { keys: '3', value: '3//', next: 'DD' },
      { keys: '32', value: '3//', next: 'DD' },
      { keys: '321', value: '31//', next: 'MM' },
      { keys: 'x1 2', value: '12//', next: 'MM' },
      { keys: '121', value: '12/1/', next: 'MM' },
      { keys: '1213', value: '12/1/', next: 'MM' },
      { keys: '122', value: '12/02/', next: 'YYYY' },
      { keys: '31021990', value: '31/02/1990', next: 'YYYY' },
      { keys: '12251990', isMonthFirst: true, value: '25/12/1990', next: 'YYYY' },
      { keys: '52030', hideDay: true, value: '01/05/2030', next: 'YYYY' },
      { keys: '52030', hideDay: true, isMonthFirst: true, value: '01/05/2030', next: 'YYYY' },
    ].map((entry) => ({ name, DateInput, ...entry })),
  ),
)('$name, typed $keys: $value', ({ DateInput, keys, value, next, ...order }) => {
  const { values } = open(DateInput, order);
  type(keys);
  expect([values.at(-1), focused()]).toEqual([value, next]);
});

test('the last digit of the year completes a date, in the boxes also a day or month that makes it one', () => {
  const underlined = open(TLValidatedDateInput);
  type('31042020');
  expect(underlined.onComplete).toHaveBeenCalledTimes(1);

  const boxed = open(TLValidatedNewDateInput, { value: '/02/2024' });
  type('31');
  expect(boxed.onComplete).not.toHaveBeenCalled();
  const corrected = open(TLValidatedNewDateInput, { value: '/02/2024' });
  type('29');
  expect(corrected.onComplete.mock.calls).toEqual([['29/02/2024']]);
});

test('without anything to complete, the keyboard goes after the year', () => {
  open(TLValidatedDateInput, { onComplete: undefined });
  type('1202199');
  expect(focused()).toBe('YYYY');
  type('0');
  expect(document.activeElement).toBe(document.body);
});

test('only the first field takes the focus by itself', () => {
  render(<TLValidatedDateInput autoFocus isMonthFirst value="" accessibilityLabel="dob" />);
  expect(document.activeElement).toBe(screen.getAllByLabelText('dob')[0]);
});

test('an error takes the helper’s place', () => {
  const helper = 'You must be 18 or older';
  const { rerender } = render(<TLValidatedNewDateInput value="" helper={helper} />);
  screen.getByText(helper);
  rerender(<TLValidatedNewDateInput value="" helper={helper} error="No such day" />);
  expect([screen.queryByText(helper), screen.getAllByText('No such day').length]).toEqual([
    null,
    1,
  ]);
});
