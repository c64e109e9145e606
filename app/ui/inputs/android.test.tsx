/*
 * Tests the inputs as they behave on Android, against a simulated phone and keyboard. The phone is
 * chosen first and the components are loaded after it, so the order of the statements at the top
 * matters. Time is faked, and the tests step through the keyboard's slide themselves.
 */
import { act, render, screen } from '@testing-library/react';
import { Text, TextInput } from 'react-native';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { tellWindowAsPhone } from '../../../phone/frame/windowNumbers';
import { phone } from '../../../phone/phone';
import { layOut } from '../../../tests/layOut';

phone.device.chosen.set('android'); // before the kit looks at its phone
/**
 * Static imports would be hoisted and run before the choice above, hence the dynamic ones.
 */
const { TLInput } = await import('./TLInput');
const { useKeyboardStatus } = await import('./useKeyboardStatus');
const { TLKeyboardAwareScrollView } = await import('./TLKeyboardAwareScrollView');
const { TLMobileInputGroup } = await import('../mobile/TLMobileInputGroup');

beforeAll(tellWindowAsPhone);
afterAll(() => phone.device.chosen.set('iphone')); // the phone remembers it for the next file
beforeEach(() => {
  // The returned function is run by Vitest after each test.
  vi.useFakeTimers();
  return () => vi.useRealTimers();
});

/**
 * Makes the move and lets the whole slide pass inside one `act`, so that React has caught up
 * before anything is checked.
 */
const slide = (move: () => void) =>
  act(() => {
    move();
    vi.advanceTimersByTime(phone.keyboard.slideTime);
  });

const onEnd = vi.fn();

test.each([
  { into: 'an underlined field', field: <TLInput onBlur={onEnd} /> },
  {
    into: 'a mobile number, which is checked then',
    field: (
      <TLMobileInputGroup
        countryCode="GB"
        enabledCountryCodes={['GB']}
        frontendValidation={onEnd}
      />
    ),
  },
])('putting the keyboard away ends the typing into $into', ({ field }) => {
  // The rows share this mock, so the calls of the row before are wiped.
  onEnd.mockClear();
  render(field);
  act(() => screen.getByRole('textbox').focus());
  slide(() => phone.keyboard.show('letters'));
  // Neither the focus nor the rising keyboard may count as leaving the field.
  expect(onEnd).not.toHaveBeenCalled();
  slide(() => phone.keyboard.hide());
  expect(onEnd).toHaveBeenCalledOnce();
});

test('a form ends above the keyboard and the bar under it', async () => {
  const { top, bottom } = phone.device.device().insets;
  const height = 915;
  // Each element claims to reach from the top inset down to 915, so the form seems to touch the
  // lower edge.
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockImplementation(
    () => new DOMRect(0, top, 412, height - top),
  );
  render(
    <TLKeyboardAwareScrollView testID="form">
      <TextInput />
    </TLKeyboardAwareScrollView>,
  );
  slide(() => {
    screen.getByRole('textbox').focus();
    phone.keyboard.show('letters');
  });
  // Lets promises and short timers that follow the slide finish before the margin is read.
  await act(() => vi.advanceTimersByTimeAsync(1));
  // The keyboard's reported height leaves out the bar, so the bottom inset is added.
  const room = phone.keyboard.told.get() + bottom;
  expect(screen.getByTestId('form').style.marginBottom).toBe(`${room}px`);
  slide(() => phone.keyboard.hide());
  vi.restoreAllMocks();
});

// The first form ends at 915 and needs 48 for the bar; the second ends at 807, which is 108
// higher, and needs nothing.
test.each([
  ['reaches the edge of the phone', 915, 48],
  ['ends above a tab bar', 807, 0],
])('a form that %s has room for the bar at its end', async (_, bottom, room) => {
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockImplementation(
    () => new DOMRect(0, 0, 412, bottom),
  );
  render(
    <TLKeyboardAwareScrollView testID="form">
      <Text>Last row</Text>
    </TLKeyboardAwareScrollView>,
  );
  layOut(screen.getByTestId('form'), { height: bottom });
  await act(() => vi.advanceTimersByTimeAsync(100));
  // The spacer is rendered right after the children, which makes it the next sibling of the last
  // row.
  const end = screen.getByText('Last row').nextElementSibling as HTMLElement;
  expect(end.style.height).toBe(`${room}px`);
  vi.restoreAllMocks();
});

const Status = () => (useKeyboardStatus() ? 'up' : 'down');

test('the keyboard counts as up once it has risen', () => {
  const { container } = render(<Status />);
  // No time passes here, so the slide has begun but not ended.
  act(() => phone.keyboard.show('letters'));
  expect(container.textContent).toBe('down');
  // An empty move: just the time of the slide goes by.
  slide(() => {});
  expect(container.textContent).toBe('up');
  slide(() => phone.keyboard.hide());
  expect(container.textContent).toBe('down');
});
