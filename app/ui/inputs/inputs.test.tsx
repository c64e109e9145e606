/*
 * Tests the fields through what a user sees and hears: label, error, focus, masking and rating.
 * Where the underlined and the boxed kind share a rule, one table runs the same steps on both. The
 * text belongs to the caller, so the tests change it with `rerender`, or through a small component
 * with state where typing itself matters.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { expect, test } from 'vitest';
import { TLInput, type TLInputHandle } from './TLInput';
import { TLPasswordInput } from './TLPasswordInput';
import { TLSecuredInput } from './TLSecuredInput';
import { TLTextInput } from './TLTextInput';
import { TLValidatedInput } from './TLValidatedInput';
import { TLValidatedTextInput } from './TLValidatedTextInput';

/**
 * Throws unless exactly one text box has this name, so each use checks the accessible name too.
 */
const field = () => screen.getByRole('textbox', { name: 'Email' });
/**
 * 12px is the raised label's size in both kinds of field.
 */
const isRaised = () => screen.getByText('Email').style.fontSize === '12px';

test.each([
  ['underlined', TLInput],
  ['boxed', TLTextInput],
])('the label of a %s field makes way for what is typed', (_, Input) => {
  const { rerender } = render(<Input placeholder="Email" value="" />);
  const seen = [isRaised()];
  // `act` applies state and effects first, so the label is read as it stands after the action.
  const step = (action: () => void) => {
    act(action);
    seen.push(isRaised());
  };
  step(() => field().focus());
  step(() => field().blur());
  step(() => rerender(<Input placeholder="Email" value="ann@example.com" />));
  step(() => field().focus());
  step(() => rerender(<Input placeholder="Email" value="" />));
  step(() => field().blur());
  // In order: empty, focused, left empty, filled, focused, emptied while focused, left again. The
  // label is down just where the field is both empty and without focus.
  expect(seen).toEqual([false, true, false, true, true, true, false]);
});

test('a field without a floating label shows its placeholder itself', () => {
  render(
    <>
      <TLInput placeholder="Email" standardPlaceholder />
      <TLInput placeholder="Surname" hideAnimatedLabel />
      <TLTextInput placeholder="City" standardPlaceholder />
    </>,
  );
  const inputs = screen.getAllByRole<HTMLInputElement>('textbox');
  expect(inputs.map(({ placeholder }) => placeholder)).toEqual(['Email', 'Surname', 'City']);
  // The placeholder is an attribute here; found as a text, it would be a label as well.
  expect(screen.queryByText('Email')).toBeNull();
});

test('an error takes the place of the helper, whatever kind of value it is', () => {
  const { rerender } = render(<TLValidatedInput helper="As on your card" />);
  screen.getByText('As on your card');
  // A number on purpose: `error` is `unknown` and has to be turned into text.
  rerender(<TLValidatedInput helper="As on your card" error={404} />);
  screen.getByText('404');
  expect(screen.queryByText('As on your card')).toBeNull();
});

test.each([
  ['underlined', TLValidatedInput],
  ['boxed', TLValidatedTextInput],
])('the name of a %s field is heard once, and with it what is wrong', (_, Input) => {
  const { rerender } = render(<Input placeholder="Email" error="No such address" />);
  // The placeholder is already the field's name, so the description holds the error alone.
  expect(field().getAttribute('aria-description')).toBe('No such address');
  // Were the visible label not hidden, a screen reader would read the name twice.
  expect(screen.getByText('Email').closest('[aria-hidden]')).not.toBeNull();

  const description = () => screen.getByLabelText('email').getAttribute('aria-description');
  rerender(<Input accessibilityLabel="email" placeholder="Email" />);
  // "email" and "Email" differ only in case, so the placeholder adds nothing. "Courriel" below is
  // another word and is therefore put before the error.
  expect(description()).toBe('');
  rerender(<Input accessibilityLabel="email" placeholder="Courriel" error="Trop court" />);
  expect(description()).toBe('Courriel. Trop court');
});

test('a boxed field turns red with its error, whose text a date keeps to itself', () => {
  // The error theme's border colour, in the form in which the DOM returns it.
  const red = 'rgb(204, 51, 0)';
  const { rerender } = render(<TLValidatedTextInput placeholder="Email" />);
  expect(field().style.borderTopColor).not.toBe(red);
  rerender(<TLValidatedTextInput placeholder="Email" error="No such day" />);
  expect(field().style.borderTopColor).toBe(red);
  screen.getByText('No such day');
  rerender(<TLValidatedTextInput placeholder="Email" error="No such day" isNewDateInput />);
  expect(field().style.borderTopColor).toBe(red);
  expect(screen.queryByText('No such day')).toBeNull();
});

test('a boxed field is checked each time it is left', () => {
  // Both callbacks write to one list, so their order is checked and not just that they ran.
  const calls: string[] = [];
  render(
    <TLTextInput
      placeholder="Email"
      frontendValidation={() => calls.push('check')}
      onBlur={() => calls.push('left')}
    />,
  );
  act(() => field().focus());
  expect(calls).toEqual([]);
  act(() => field().blur());
  expect(calls).toEqual(['check', 'left']);
});

test('screens reach the field through the handles', () => {
  // The underlined field hands out a handle of its own, with the native field in `inputField`; the
  // boxed one hands out the `TextInput` itself.
  const old = createRef<TLInputHandle>();
  const fresh = createRef<TextInput>();
  render(
    <>
      <TLValidatedInput placeholder="Email" ref={old} />
      <TLValidatedTextInput placeholder="City" ref={fresh} />
    </>,
  );
  act(() => old.current?.focus());
  expect(document.activeElement).toBe(field());
  expect(old.current?.isFocused()).toBe(true);
  // Goes past the handle to the inner field: `isFocused` must follow the real focus, not just
  // calls made through the handle.
  act(() => old.current?.inputField?.blur());
  expect(old.current?.isFocused()).toBe(false);
  act(() => fresh.current?.focus());
  expect(document.activeElement).toBe(screen.getByRole('textbox', { name: 'City' }));
});

/**
 * Keeps what is typed, because the button appears only once `value` isn't empty.
 */
function Password() {
  const [password, setPassword] = useState('');
  return <TLSecuredInput placeholder="Password" value={password} onChangeText={setPassword} />;
}

test('a password becomes readable, and the typing goes on', () => {
  render(<Password />);
  const password = screen.getByLabelText<HTMLInputElement>('Password');
  expect(screen.queryByRole('button')).toBeNull();
  act(() => password.focus());
  fireEvent.change(password, { target: { value: 's' } });
  expect(password.type).toBe('password');
  fireEvent.click(screen.getByRole('button', { name: 'SHOW' }));
  expect(password.type).toBe('text');
  // Still the same element with the focus: unmasking must change its type without mounting a new
  // field, or the keyboard would go.
  expect(document.activeElement).toBe(password);
  fireEvent.click(screen.getByRole('button', { name: 'HIDE' }));
  expect(password.type).toBe('password');
});

test('a password is rated while it is typed, and an emptied field says nothing', async () => {
  const choose = (value: string) => <TLPasswordInput placeholder="Password" value={value} />;
  const { rerender } = render(choose('password'));
  // The rating comes asynchronously, so `findByText` waits for it.
  await screen.findByText('Weak');
  screen.getByText('This is one of the 10 most common passwords');
  rerender(choose('otter lantern gravel pilot'));
  await screen.findByText('Great');
  expect(screen.queryByText('Weak')).toBeNull();
  rerender(choose(''));
  // Checked without waiting, as an empty password takes the meter away in the same render.
  expect(screen.queryByText('Great')).toBeNull();
});
