import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { layOut } from '../../../tests/layOut';
import { pressTogether } from '../../../tests/pressTogether';
import { startStore } from '../../../tests/startStore';
import { FocusContext } from '../../base/navigation/contexts';
import { setLocale } from '../../i18n/translator';
import { setFlagDebugOverrideEnabled } from '../../services/flags/store/actions';
import { TLCodeInput } from './TLCodeInput';
import { TLPinCodeContainer } from './TLPinCodeContainer';
import { TLPinCodeEntries } from './TLPinCodeEntries';
import { TLVerificationStep } from './TLVerificationStep';

let store: ReturnType<typeof startStore>;
beforeEach(() => {
  store = startStore([]);
});
afterEach(() => {
  vi.useRealTimers();
});

const draw = (element: ReactElement) => {
  const { rerender } = render(<Provider store={store}>{element}</Provider>);
  return (next: ReactElement) => rerender(<Provider store={store}>{next}</Provider>);
};
const field = (label = 'PIN code input') => screen.getByLabelText<HTMLInputElement>(label);
const enter = (value: string, label?: string) =>
  fireEvent.change(field(label), { target: { value } });

test('the next cell of a code blinks, and none when it is full', () => {
  vi.useFakeTimers();
  const borders = () =>
    [...(field('code input').parentElement?.children ?? [])]
      .slice(0, -1)
      .map((cell) => ((cell as HTMLElement).style.borderBottomColor === 'rgb(0, 0, 0)' ? 1 : 0));
  const later = () => act(() => vi.advanceTimersByTime(500));

  const redraw = draw(<TLCodeInput codeLength={3} value="4" />);
  expect(borders()).toEqual([1, 1, 0]);
  later();
  expect(borders()).toEqual([1, 0, 0]);
  later();
  expect(borders()).toEqual([1, 1, 0]);
  redraw(<TLCodeInput codeLength={3} value="411" />);
  later();
  expect(borders()).toEqual([1, 1, 1]);
});

test('the sixth digit submits a code, and nothing can be typed while it is checked', () => {
  const doVerificationStep = vi.fn();
  const resendVerificationCode = vi.fn();
  const step = (isVerifying: boolean, name = 'ChangeMobile-VerifyEmail') => (
    <TLVerificationStep
      isVerifying={isVerifying}
      verificationStep={name}
      doVerificationStep={doVerificationStep}
      resendVerificationCode={resendVerificationCode}
      resendLinkText="Send a new code"
    />
  );
  const redraw = draw(step(false));
  const typeCode = (code: string) => enter(code, 'code input');
  const isFocused = () => document.activeElement === field('code input');

  typeCode('12345');
  fireEvent.click(screen.getByLabelText('verifyCode'));
  expect(doVerificationStep).not.toHaveBeenCalled();
  typeCode('123456');
  expect(doVerificationStep.mock.calls).toEqual([['123456']]);
  expect(isFocused()).toBe(false);

  redraw(step(true));
  typeCode('999999');
  expect([field('code input').value, doVerificationStep.mock.calls.length]).toEqual(['', 1]);

  redraw(step(false));
  typeCode('12');
  redraw(step(false, 'ChangeMobile-VerifyNewMobile'));
  expect([field('code input').value, isFocused()]).toEqual(['', true]);
  fireEvent.click(screen.getByText('Send a new code'));
  expect(resendVerificationCode).toHaveBeenCalledWith('ChangeMobile-VerifyNewMobile');
});

test.each([
  { restrictToNumbers: true, typed: 'a1b2', text: '12', complete: [] },
  { restrictToNumbers: true, typed: '1234', text: '1234', complete: [['1234']] },
  { restrictToNumbers: false, typed: 'a1b2', text: 'a1b2', complete: [['a1b2']] },
])('boxes, numbers only: $restrictToNumbers, $typed gives $text', (entry) => {
  const onTextChange = vi.fn();
  const onPinEntryComplete = vi.fn();
  const { restrictToNumbers } = entry;
  draw(<TLPinCodeEntries value="" {...{ restrictToNumbers, onTextChange, onPinEntryComplete }} />);
  enter(entry.typed);
  expect(onTextChange.mock.calls).toEqual([[entry.text]]);
  expect(onPinEntryComplete.mock.calls).toEqual(entry.complete);
});

test('the delete key is reported only where there is nothing to delete', () => {
  const onBackspace = vi.fn();
  const redraw = draw(<TLPinCodeEntries value="1" onBackspace={onBackspace} />);
  fireEvent.keyDown(field(), { key: 'Backspace' });
  expect(onBackspace).not.toHaveBeenCalled();
  redraw(<TLPinCodeEntries value="" onBackspace={onBackspace} />);
  fireEvent.keyDown(field(), { key: 'Backspace' });
  expect(onBackspace).toHaveBeenCalledTimes(1);
});

test('typing ends when another screen comes in front, and goes on when it has gone', async () => {
  const screenInFront = (isInFront: boolean) => (
    <FocusContext value={isInFront}>
      <TLPinCodeEntries value="" autoFocus />
    </FocusContext>
  );
  const redraw = draw(screenInFront(true));
  expect(document.activeElement).toBe(field());
  redraw(screenInFront(false));
  expect(document.activeElement).toBe(document.body);
  redraw(screenInFront(true));
  await waitFor(() => expect(document.activeElement).toBe(field()));
});

const press = (keys: string) => {
  for (const name of keys) fireEvent.click(screen.getByRole('button', { name }));
};
const dots = () =>
  screen
    .getAllByTestId('numericValue')
    .map(({ style }) => style.backgroundColor)
    .join()
    .split('rgb(178, 252, 228)').length - 1;

test('a PIN on the keypad: told once when it is full, deleted digit by digit', () => {
  const onPinFilled = vi.fn();
  draw(<TLPinCodeContainer onPinFilled={onPinFilled} />);
  press('123');
  expect([dots(), onPinFilled.mock.calls.length]).toEqual([3, 0]);
  screen.getByRole('img', { name: '3 of 4 digits entered' });
  press('45');
  expect([dots(), onPinFilled.mock.calls]).toEqual([4, [['1234']]]);
  fireEvent.click(screen.getByRole('button', { name: 'Delete' }));
  expect(dots()).toBe(3);
  press('9');
  expect(onPinFilled).toHaveBeenLastCalledWith('1239');
});

test('a PIN whose digits come together, before any of them is drawn, is told once and whole', () => {
  const onPinFilled = vi.fn();
  draw(<TLPinCodeContainer onPinFilled={onPinFilled} />);
  pressTogether(...[...'12345'].map((name) => screen.getByRole('button', { name })));
  expect([dots(), onPinFilled.mock.calls]).toEqual([4, [['1234']]]);
});

test('the delete key deletes in French, too', () => {
  setLocale('fr-CA');
  onTestFinished(() => setLocale('en-AU'));
  draw(<TLPinCodeContainer initialPin="123" />);
  fireEvent.click(screen.getByRole('button', { name: 'Supprimer' }));
  expect(dots()).toBe(2);
});

test('a PIN in boxes takes digits only and does not show them', () => {
  store.dispatch(setFlagDebugOverrideEnabled('registration-redesign-v1', true));
  const onPinFilled = vi.fn();
  draw(<TLPinCodeContainer heading="Welcome back" onPinFilled={onPinFilled} />);
  enter('1a2');
  expect([field().value, field().type]).toEqual(['12', 'password']);
  expect(screen.queryByText('1')).toBeNull();
  enter('1234');
  expect(onPinFilled.mock.calls).toEqual([['1234']]);
});

test('after a wrong PIN each full entry is told and emptied, the same one too', () => {
  const onPinFilled = vi.fn();
  const redraw = draw(<TLPinCodeContainer onPinFilled={onPinFilled} />);
  press('1234');
  expect(dots()).toBe(4);
  redraw(<TLPinCodeContainer isWrongPin onPinFilled={onPinFilled} />);
  expect(dots()).toBe(0);
  press('1234');
  expect([dots(), onPinFilled.mock.calls.length]).toEqual([0, 2]);
});

test.each([
  ['Entrez votre NIP', 40],
  ['Entrez votre NIP pour continuer', 20],
  ['Entrez votre NIP. '.repeat(5), 10],
])('over the keypad, "%s" takes letters of %i', (text, size) => {
  draw(<TLPinCodeContainer heading={text} />);
  const heading = screen.getByText(text.trim());
  const fontSize = () => Number.parseFloat(heading.style.fontSize);
  // Letters half as wide as high, on one line of a screen that is 390 wide.
  vi.spyOn(document, 'createRange').mockImplementation(() => {
    const line = new DOMRect(0, 0, (text.length * fontSize()) / 2, fontSize());
    return { selectNodeContents() {}, getClientRects: () => [line] } as unknown as Range;
  });
  onTestFinished(() => void vi.restoreAllMocks());
  for (let last = 0; last !== fontSize(); ) {
    last = fontSize();
    layOut(heading, {});
  }
  expect(fontSize()).toBe(size);
});

test('another initial PIN replaces the entry without being told', () => {
  const onPinFilled = vi.fn();
  const redraw = draw(<TLPinCodeContainer initialPin="" onPinFilled={onPinFilled} />);
  press('12');
  redraw(<TLPinCodeContainer initialPin="5678" onPinFilled={onPinFilled} />);
  expect(dots()).toBe(4);
  redraw(<TLPinCodeContainer initialPin="" onPinFilled={onPinFilled} />);
  expect([dots(), onPinFilled.mock.calls.length]).toEqual([0, 0]);
});
