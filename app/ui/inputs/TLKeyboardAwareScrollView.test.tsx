/*
 * Checks how the scroll view answers the keyboard, with fake timers and made-up rectangles. A
 * typical test draws a form, focuses a field while the keyboard comes up, and then reads the last
 * scroll call and the styles. The visible part ends at 844 - 336 = 508, the number behind most
 * expected positions.
 */
import { act, render, screen } from '@testing-library/react';
import { TextInput } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { phone } from '../../../phone/phone';
import { TLKeyboardAwareScrollView } from './TLKeyboardAwareScrollView';

// The screen is 844 high, the keyboard 336.
const places: Record<string, { top: number; bottom: number }> = {
  form: { top: 100, bottom: 844 },
  upper: { top: 120, bottom: 180 },
  lower: { top: 600, bottom: 660 },
};
const scroll = vi.fn();

beforeEach(() => {
  vi.useFakeTimers();
  Element.prototype.scroll = scroll;
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockImplementation(function (this: Element) {
    const name = this.getAttribute('data-testid');
    // Elements without an entry lie flat at 100, the form's top.
    const { top, bottom } = (name && places[name]) || { top: 100, bottom: 100 };
    // A margin shortens the form as layout would: with 336px it ends at 508.
    const end =
      name === 'form' ? bottom - Number.parseFloat(form().style.marginBottom || '0') : bottom;
    return new DOMRect(0, top, 390, end - top);
  });
});
afterEach(async () => {
  // Comes first, while the fake timers can still be advanced.
  await move(phone.keyboard.hide);
  scroll.mockClear();
  vi.restoreAllMocks();
  vi.useRealTimers();
});

const form = () => screen.getByTestId('form');
const pass = () => act(() => vi.advanceTimersByTimeAsync(phone.keyboard.slideTime));
async function move(action: () => void) {
  act(action);
  await pass(); // the form makes room
  await pass(); // and scrolls
}
const typeInto = (name: string) =>
  move(() => {
    screen.getByTestId(name).focus();
    phone.keyboard.show('letters');
  });
const scrolledTo = () => scroll.mock.lastCall?.[0].top;

const drawForm = (properties = {}) =>
  render(
    <TLKeyboardAwareScrollView testID="form" {...properties}>
      <TextInput testID="upper" />
      <TextInput testID="lower" />
    </TLKeyboardAwareScrollView>,
  );

test('the form ends above the keyboard, and the field in use stays in sight', async () => {
  drawForm({ resetScrollToCoords: { x: 0, y: 5 } });
  await typeInto('upper');
  expect(form().style.marginBottom).toBe('336px');
  // The upper field ends at 180, and with a gap of 60 at 240, well above 508, so nothing needs to
  // scroll.
  expect(scroll).not.toHaveBeenCalled();
  await typeInto('lower');
  // The field's end and a gap of 60, less the visible end: 212.
  expect(scrolledTo()).toBe(660 + 60 - (844 - 336));
  await move(phone.keyboard.hide);
  expect(form().style.marginBottom).toBe('');
  expect(scrolledTo()).toBe(5);
});

test('a form may ask for a larger gap', async () => {
  drawForm({ extraScrollHeight: 40 });
  await typeInto('lower');
  // The 40 adds to the usual 60, which gives 252.
  expect(scrolledTo()).toBe(660 + 100 - (844 - 336));
});

const contentEnd = () => form().firstElementChild?.lastElementChild as HTMLElement;
/**
 * Set on the element itself, the function shadows the mock on the prototype.
 */
const endContentAt = (bottom: number) => {
  contentEnd().getBoundingClientRect = () => new DOMRect(0, bottom, 390, 0);
};

test('the last field gets its gap, too', async () => {
  drawForm();
  endContentAt(660);
  await typeInto('lower');
  // The content ends with the field, so a spacer of 60px makes the gap reachable.
  expect([scrolledTo(), contentEnd().style.height]).toEqual([660 + 60 - (844 - 336), '60px']);
  await move(phone.keyboard.hide);
  expect(contentEnd().style.height).toBe('0px');
});

test('the button close below the last field comes along', async () => {
  drawForm();
  endContentAt(744);
  await typeInto('lower');
  // This is 236, more than the field's own 212: the end of the content meets the keyboard.
  expect(scrolledTo()).toBe(744 - (844 - 336));
});

test.each([
  [744, 744 - (844 - 336)],
  [2000, 600 - 24 - 100],
])(
  'a form that ends at %d may show its end, but never hides the field or its name',
  async (bottom, top) => {
    drawForm({ scrollToEnd: true });
    endContentAt(bottom);
    await typeInto('lower');
    // For 2000 the end would need 1492 and push the field out of sight, so scrolling stops at 476:
    // the field's top, less 24 and the form's top of 100.
    expect(scrolledTo()).toBe(top);
  },
);

test('the end that a form shows stays in sight when the keyboard goes', async () => {
  drawForm({ scrollToEnd: true });
  vi.spyOn(form(), 'scrollHeight', 'get').mockReturnValue(900);
  await typeInto('lower');
  await move(phone.keyboard.hide);
  expect(scrolledTo()).toBe(900);
});

test('a form without the field in use stays as it is', async () => {
  drawForm();
  await move(() => phone.keyboard.show('letters'));
  await move(phone.keyboard.hide);
  expect(form().style.marginBottom).toBe('');
  // No field has the focus here, so the keyboard moves nothing.
  expect(scroll).not.toHaveBeenCalled();
});
