/*
 * Checks how the mobile number inputs offer countries, and how the box treats errors and blurs.
 * The first three tests run on both components through the `inputs` table, so the two must keep
 * the same labels, roles and callbacks. The last test covers the box alone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { TLMobileInput } from './TLMobileInput';
import { TLMobileInputGroup } from './TLMobileInputGroup';

/**
 * The name fills `%s` in the test titles; `as const` keeps each row a pair of name and component.
 */
const inputs = [
  ['TLMobileInput', TLMobileInput],
  ['TLMobileInputGroup', TLMobileInputGroup],
] as const;
/**
 * A function, since the pictures must be counted after the render.
 */
const pictures = () => document.querySelectorAll('img').length;

test.each(inputs)('%s offers the countries of the region with their codes', (_, Input) => {
  const onCountryCodeChange = vi.fn();
  render(
    <Input
      countryCode="AU"
      enabledCountryCodes={['AU', 'FR', 'NZ']}
      onCountryCodeChange={onCountryCodeChange}
    />,
  );
  screen.getByText('+61');
  fireEvent.click(screen.getByRole('button', { name: 'Australia (+61)' }));
  // "FR" has no calling code, so three codes give two rows, in the order they were passed.
  const rows = screen.getAllByRole('radio').map(({ textContent }) => textContent);
  expect(rows).toEqual(['Australia (+61)', 'New Zealand (+64)']);
  fireEvent.click(screen.getByRole('radio', { name: 'New Zealand (+64)' }));
  expect(onCountryCodeChange).toHaveBeenCalledExactlyOnceWith('NZ');
});

test.each(inputs)('%s leaves nothing to choose where there is one country', (_, Input) => {
  render(<Input countryCode="GB" enabledCountryCodes={['GB']} />);
  screen.getByText('+44');
  // `queryByRole` gives null where `getByRole` would throw, which a check for absence needs.
  expect(screen.queryByRole('button')).toBeNull();
});

test.each(inputs)('%s shows no flag and no code of a country that is not on offer', (_, Input) => {
  render(<Input countryCode="AU" enabledCountryCodes={['CA', 'US']} />);
  // Matches only a text that begins with the plus, as the code beside the field does; a label like
  // "Canada (+1)" would not count.
  expect(screen.queryByText(/^\+/)).toBeNull();
  expect(pictures()).toBe(0);
  fireEvent.click(screen.getByRole('button'));
  // The picker still opens without a chosen country, and neither row is checked.
  expect(screen.getAllByRole('radio', { checked: false })).toHaveLength(2);
});

test('in the box an error replaces the hint, and leaving the field checks the number', () => {
  const check = vi.fn();
  // Makes the element anew with another error, so that `rerender` updates the mounted box and does
  // not mount a second one.
  const group = (error?: string) => (
    <TLMobileInputGroup
      countryCode="GB"
      enabledCountryCodes={['GB']}
      error={error}
      frontendValidation={check}
    />
  );
  const hint = 'We’ll send you an SMS to confirm';
  const { rerender } = render(group());
  screen.getByText(hint);
  const field = screen.getByRole('textbox', { name: 'Mobile number' });
  // `act` applies the state change that the focus causes before the next check runs.
  act(() => field.focus());
  expect(check).not.toHaveBeenCalled();
  act(() => field.blur());
  expect(check).toHaveBeenCalledOnce();
  rerender(group('Too short'));
  screen.getByText('Too short');
  expect(screen.queryByText(hint)).toBeNull();
});
