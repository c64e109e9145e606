/*
 * Checks the text components as the browser draws them, mostly by inline style and text content.
 * The tests go from `TLText` with its line height and handle to the components built on it:
 * markup, amounts, flashing text, links, headings and errors.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { AccessibilityInfo } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setSettings } from '../../base/settings';
import { appSettings } from '../../platform/host';
import { atoms } from '../theme/theme';
import { TLBlueLink } from './TLBlueLink';
import { TLErrorText } from './TLErrorText';
import { TLFlashingText } from './TLFlashingText';
import { TLHeader } from './TLHeader';
import { TLLargeAmount } from './TLLargeAmount';
import { TLMarkupText } from './TLMarkupText';
import { TLText, type TLTextHandle } from './TLText';

// Each test starts from the app's own settings, whatever an earlier one did.
beforeEach(() => setSettings(appSettings()));
// The flashing test stops the clock, and later tests need the real one again.
afterEach(() => vi.useRealTimers());

/**
 * Throws unless exactly one element has the text.
 */
const styleOf = (text: string) => screen.getByText(text).style;

// A size that matches no step, such as 13, falls back to the f5 line height of 24px, and so does
// an empty list, because it counts as a style. Only a missing style sets none. A line height in
// the style itself comes later and wins.
test.each([
  ['a font step', atoms.f4, '25px'],
  ['the body step', atoms.f5, '24px'],
  ['a size off the scale', { fontSize: 13 }, '24px'],
  ['an empty list', [], '24px'],
  ['no style', undefined, ''],
  ['a line height of its own', [atoms.f3, { lineHeight: 30 }], '30px'],
])('the line height follows %s', (_, style, lineHeight) => {
  render(<TLText style={style}>Hello</TLText>);
  expect(styleOf('Hello').lineHeight).toBe(lineHeight);
});

// With both switches on, `semibold` is looked at first, so `italic` has no effect.
test('a translation comes before the children, and demibold before italic', () => {
  render(
    <TLText I18nId="sharedComponents.tryAgain" semibold italic>
      {' now'}
    </TLText>,
  );
  expect(styleOf('Try again now').fontFamily).toContain('Demibold');
});

// The second call names no style, so the opacity from the first must stay. The size of 20px shows
// that the handed style is added to the parent's and doesn't replace it.
test('a text changes through its handle', () => {
  const handle = createRef<TLTextHandle>();
  render(
    <TLText ref={handle} style={atoms.f4}>
      Hello
    </TLText>,
  );
  act(() => handle.current?.setNativeProps({ style: { opacity: 0.5 } }));
  act(() => handle.current?.setNativeProps({ testID: 'greeting' }));
  const { opacity, fontSize } = screen.getByTestId('greeting').style;
  expect([opacity, fontSize]).toEqual(['0.5', '20px']);
});

// Splitting puts the bold words at odd places: "Pay ", "$12", " now, ", "$36", " later". Capital
// tags count too, but a tag with a blank in it doesn't. Only nested texts are drawn as spans, so
// the spans are the bold pieces.
test.each([
  ['Pay <b>$12</b> now, <B>$36</B> later', 'Pay $12 now, $36 later', ['$12', '$36']],
  ['<b>Now</b>', 'Now', ['Now']],
  ['1 < 2 <b>yes</b> 3 < 4', '1 < 2 yes 3 < 4', ['yes']],
  ['no <b >markup</b >', 'no <b >markup</b >', []],
])('bold markup: %s', (markup, text, bold) => {
  const { container } = render(<TLMarkupText>{markup}</TLMarkupText>);
  expect(container.textContent).toBe(text);
  const spans = [...container.querySelectorAll('span')];
  expect(spans.map((span) => span.textContent)).toEqual(bold);
});

// Each bold piece is a `TLText`, black by default, so it is white here only because the style is
// handed on to it.
test('bold words have the colour and size of those around them', () => {
  render(
    <TLMarkupText style={[atoms.f6, atoms.white]}>{'The button <b>lights up</b>'}</TLMarkupText>,
  );
  const { color, fontSize, fontFamily } = styleOf('lights up');
  expect([color, fontSize, fontFamily]).toEqual(['rgb(255, 255, 255)', '14px', atoms.b.fontFamily]);
});

// A missing amount is drawn as zero, but a missing country draws nothing, even with an amount of
// 5.
test('large amounts have small, bold cents, and are not drawn without a country', () => {
  const { container, rerender } = render(<TLLargeAmount amount={1234.5} countryCode="AU" />);
  expect(container.textContent).toBe('$1234.50');
  const { fontSize, fontFamily } = styleOf('50');
  expect([fontSize, fontFamily]).toEqual(['32px', atoms.b.fontFamily]);
  rerender(<TLLargeAmount countryCode="GB" />);
  expect(container.textContent).toBe('£0.00');
  rerender(<TLLargeAmount amount={5} />);
  expect(container.textContent).toBe('');
});

test('a flashing text is there every other half second', () => {
  vi.useFakeTimers();
  render(<TLFlashingText>Now</TLFlashingText>);
  // The steps add up to 0, 499, 500 and 1000 milliseconds, so both sides of the first change are
  // seen.
  const seen = [0, 499, 1, 500].map((time) => {
    act(() => vi.advanceTimersByTime(time));
    return styleOf('Now').opacity;
  });
  expect(seen).toEqual(['1', '1', '0', '1']);
});

// A nested link is a text, which takes presses in the browser even when disabled; that case passes
// only because `TLBlueLink` drops the handler.
test.each([
  { nested: false },
  { nested: true },
  { nested: false, disabled: true },
  { nested: true, disabled: true },
])('a link takes presses: %j', (props) => {
  const onPress = vi.fn();
  render(
    <TLText>
      Read <TLBlueLink {...props} onPress={onPress} I18nId="sharedComponents.tryAgain" />
    </TLText>,
  );
  fireEvent.click(screen.getByText('Try again'));
  expect(onPress).toHaveBeenCalledTimes(props.disabled ? 0 : 1);
});

// An empty string counts as no subheading. The colour at the end is that of the error text, which
// shows that `isError` chose it.
test('a heading shows a subheading only when there is one', () => {
  const { container, rerender } = render(<TLHeader subheader="">Orders</TLHeader>);
  expect(container.textContent).toBe('Orders');
  rerender(
    <TLHeader subheader="Not found" isError>
      Orders
    </TLHeader>,
  );
  expect(styleOf('Not found').color).toBe('rgb(204, 51, 0)');
});

// The same message drawn twice running is read once. The null between clears it, so the next
// "Wrong code" is read again. A translation and its children are read as one message.
test('what goes wrong is read out, once each time', () => {
  const readOut = vi.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const { rerender } = render(<TLErrorText>{null}</TLErrorText>);
  const show = (message: string | null) => rerender(<TLErrorText>{message}</TLErrorText>);
  for (const message of ['Wrong code', 'Wrong code', null, 'Wrong code']) show(message);
  rerender(<TLErrorText I18nId="sharedComponents.tryAgain"> now</TLErrorText>);
  expect(readOut.mock.calls).toEqual([['Wrong code'], ['Wrong code'], ['Try again now']]);
  expect(screen.getByRole('alert').textContent).toBe('Try again now');
});
