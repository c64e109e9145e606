/*
 * Tests both kinds of sheet on a real navigator, with fake timers in place of waiting. openSheet
 * renders a stack with two pages and returns the means to open further routes and to list them. A
 * bottom sheet must then be given a layout, by rise or layOut, before it can move up, and pass
 * lets its slides run. The tests compare the list of routes and the recorded calls, which shows
 * whether a closing happened once, twice or too early.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest';
import { layOut } from '../../../tests/layOut';
import { startStore } from '../../../tests/startStore';
import { phonePart } from '../../platform/phonePart';
import { createNavigator } from '../../shell/navigation/core/createNavigator';
import { sheet as presentation } from '../../shell/navigation/routes/presentations';
import { TLBottomSheet } from './TLBottomSheet';
import { TLPromoBottomSheet } from './TLPromoBottomSheet';
import type { SheetHandle } from './useSheet';

// In a test run the toolkit leaves out all animations.
vi.hoisted(() => vi.stubEnv('NODE_ENV', 'development'));
afterAll(() => {
  vi.unstubAllEnvs();
});
beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Slides last 300 ms, so the tests pass 400 to be sure that one has ended. Inside act React also
 * applies the state changes this causes.
 */
const pass = (time: number) => act(() => vi.advanceTimersByTime(time));
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
/** The sheet rises once it knows its height. */
function rise() {
  // No layout happens in the test's DOM. This climbs from the cross to the nearest ancestor that
  // listens for one, which is the measured view of the sheet, and reports a height of 300 to it.
  let content: Element | null = screen.getByRole('button', { name: 'Close button' });
  while (content && !('__reactLayoutHandler' in content && content.__reactLayoutHandler)) {
    content = content.parentElement;
  }
  layOut(content as Element, { height: 300 });
}
const pressBack = () => act(() => phonePart('back').press.send());

/** Two pages, and over them the sheet. */
function openSheet(props: Parameters<typeof TLBottomSheet>[0] = {}) {
  // The props come last in the sheet's element, so a test can replace the defaults, such as
  // onClose.
  const ref = createRef<SheetHandle>();
  const seen: string[] = [];
  const onClose = () => seen.push('closes');
  const screens = {
    home: () => <>Home</>,
    order: () => <>Order</>,
    sheet: () => <TLBottomSheet showCloseButton onClose={onClose} ref={ref} {...props} />,
    promo: () => <TLPromoBottomSheet showCloseButton />,
    terms: () => <>Terms</>,
  };
  const routes = Object.keys(screens).map((name) => ({ name, options: presentation }));
  const { Navigation, navigator } = createNavigator({ kind: 'stack', routes }, screens);
  render(
    <Provider store={startStore([])}>
      <Navigation />
    </Provider>,
  );
  const open = (routeName: string) =>
    act(() => navigator.dispatch({ type: 'Navigation/NAVIGATE', routeName }));
  const pages = () => navigator.state().routes.map(({ routeName }) => routeName);
  open('order');
  return { ref, seen, open, pages };
}

test.each([
  ['the dimmed area', () => press('Dismiss')],
  ['the cross', () => press('Close button')],
  ['the back button', pressBack],
])('however fast one presses, %s closes the sheet and nothing else', (_, close) => {
  const { seen, open, pages } = openSheet();
  open('sheet');
  rise();
  pass(400);
  close();
  expect(seen).toEqual(['closes']);
  // The second close comes 100 ms into the slide. After 250 ms the route is still there, after 350
  // it has gone; 'order' would be missing too if the second press had counted.
  pass(100);
  close();
  pass(150);
  expect(pages()).toEqual(['home', 'order', 'sheet']);
  pass(100);
  expect([pages(), seen]).toEqual([['home', 'order'], ['closes']]);
});

test('a sheet keeps its first height; only a real drag moves it, and closes it', () => {
  const { open, pages } = openSheet({ title: 'Options' });
  open('sheet');
  const title = screen.getByText('Options');
  // The element with the transform is the moving panel, and its first child is the view whose
  // layout sets the height.
  const panel = title.closest<HTMLElement>('[style*="translateY"]');
  const content = panel?.firstElementChild;
  if (!content) throw new Error('There is no sheet.');
  const isAt = (height: number) => expect(panel.style.transform).toBe(`translateY(${-height}px)`);
  const drag = (...ys: number[]) => {
    fireEvent.mouseDown(title, { buttons: 1, clientY: ys[0] });
    for (const clientY of ys) {
      // The first move is at the point of the touch itself, a distance of 0; it is the later ones
      // that can start a drag.
      fireEvent.mouseMove(title, { buttons: 1, clientY });
      pass(1000);
    }
    fireEvent.mouseUp(title);
    pass(400);
  };

  layOut(content, { height: 300 });
  pass(400);
  isAt(300);
  layOut(content, { height: 500 });
  pass(400);
  isAt(300);
  // 9 points are under the threshold of 10, so the header never takes the touch and its release
  // closes nothing. The 100 points further down do start a drag, and letting go closes the sheet.
  drag(550, 559);
  isAt(300);
  expect(pages()).toEqual(['home', 'order', 'sheet']);
  drag(550, 650);
  expect(pages()).toEqual(['home', 'order']);
});

test('the second half of a double press on what opened the sheet does not close it', () => {
  const { open, pages } = openSheet();
  open('sheet');
  // Neither this press nor the one right after the layout counts, since the sheet has risen only
  // when its slide ends. The press after 400 ms does.
  press('Dismiss');
  rise();
  press('Dismiss');
  pass(400);
  expect(pages()).toEqual(['home', 'order', 'sheet']);
  press('Dismiss');
  pass(400);
  expect(pages()).toEqual(['home', 'order']);
});

test('the back button belongs to the page that lies over the sheet', () => {
  const { open, pages, seen } = openSheet();
  open('sheet');
  open('terms');
  // With 'terms' in focus the sheet has given up its back button handler, so no route is left and
  // onClose isn't called.
  pressBack();
  pass(400);
  expect([pages(), seen]).toEqual([['home', 'order', 'sheet', 'terms'], []]);
});

test.each([
  ['leaves the sheet open', false, ['home', 'order', 'sheet']],
  ['closes the sheet', undefined, ['home', 'order']],
])('what is done after closing %s', (_, goBack, left) => {
  // The prop is true in both cases, so only the argument of closeBottomSheetAndDo makes the
  // difference.
  const { ref, open, pages, seen } = openSheet({ goBack: !goBack });
  open('sheet');
  const close = (name: string) =>
    ref.current?.closeBottomSheetAndDo(() => seen.push(name, ...pages()), goBack);
  close('first');
  close('second');
  pass(400);
  // The first action still finds the sheet's route in the list, as it runs before the route is
  // left. The second is dropped because the sheet is already closing.
  expect(seen).toEqual(['closes', 'first', 'home', 'order', 'sheet']);
  expect(pages()).toEqual(left);
});

test('a promotion closes once', () => {
  const { open, pages } = openSheet();
  open('promo');
  pass(400);
  press('Close button');
  // If this press left a route as well, 'order' would be gone.
  press('Dismiss');
  pass(400);
  expect(pages()).toEqual(['home', 'order']);
});
