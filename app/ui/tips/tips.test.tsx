/*
 * Checks the three kinds of tip in a simulated browser page: where the pointer stands, when a tip
 * is missing, and who receives a press. The bottom tip needs a store and a window width, which the
 * helpers below supply; the other two are rendered bare. Presses are sent as DOM clicks, so they
 * bubble up from inner parts to the box as they would in a browser.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { expect, onTestFinished, test, vi } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { setRegionData } from '../../profile/store/consumerActions';
import { TLBottomTooltip } from './TLBottomTooltip';
import { TLInfoTip } from './TLInfoTip';
import { TooltipBubble } from './TooltipBubble';

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

/**
 * The simulated page has no layout and reports a width of 0, so the width is put on the root
 * element by hand. `configurable` allows it to be set again later.
 */
function setWindowWidth(width: number) {
  Object.defineProperty(document.documentElement, 'clientWidth', {
    configurable: true,
    value: width,
  });
  // The window size is read again on a resize, not when the property changes.
  dispatchEvent(new Event('resize'));
}

/** For an Australian, whose tabs are stores, orders, preApprovals and profileTab. */
function showBottomTip(props: ComponentProps<typeof TLBottomTooltip>) {
  const store = startStore([]);
  // The region decides which tabs there are, so it is set before the first render.
  store.dispatch(setRegionData('OCEANIA', 'AU'));
  return render(
    <Provider store={store}>
      <TLBottomTooltip {...props} />
    </Provider>,
  );
}

test('the bottom tip points at the middle of its tab', () => {
  setWindowWidth(400);
  // Also runs when the test fails, so the width can't leak into the next one.
  onTestFinished(() => setWindowWidth(0));
  // Four tabs of 100 and place 2 put the middle at 250; less half the pointer, that is 238.
  const { container } = showBottomTip({ routeToHover: 'preApprovals', title: 'New' });
  // The pointer is 24 wide.
  expect(container.querySelector('svg')?.style.left).toBe('238px');
});

test('without its tab there is no bottom tip', () => {
  const { container } = showBottomTip({
    routeToHover: 'walletTab',
    title: 'New',
    showButton: true,
  });
  // Even the requested button must be gone, not just the title.
  expect(container.innerHTML).toBe('');
});

test('cross and button of the bottom tip don’t press the tip', () => {
  const [onPress, onButtonPress, onClosePress] = [vi.fn(), vi.fn(), vi.fn()];
  showBottomTip({
    title: 'New',
    showButton: true,
    buttonText: 'Get it now',
    showCloseButton: true,
    onPress,
    onButtonPress,
    onClosePress,
  });
  press('Get it now');
  press('Close button');
  // Both controls lie inside the pressable bubble, so this would fail if their clicks travelled up
  // to it.
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('New'));
  for (const call of [onPress, onButtonPress, onClosePress]) expect(call).toHaveBeenCalledTimes(1);
});

test('an info tip takes presses only if there is something to do', () => {
  const [onPress, buttonOnPress] = [vi.fn(), vi.fn()];
  const tip = { title: 'Spend', showButton: true, buttonText: 'Got it', buttonOnPress };
  const { rerender } = render(<TLInfoTip {...tip} />);
  press('Got it');
  expect(buttonOnPress).toHaveBeenCalledTimes(1);
  // The box itself must not count as a button.
  expect(screen.getAllByRole('button')).toHaveLength(1);
  rerender(<TLInfoTip {...tip} onPress={onPress} />);
  fireEvent.click(screen.getByText('Spend'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([
  [true, ['x', 'Budget']],
  [false, ['Budget', 'x']],
])('what stands beside the texts is on the left: %s', (childrenLeft, order) => {
  const onPress = vi.fn();
  render(
    <TooltipBubble body="Budget" childrenLeft={childrenLeft} onPress={onPress}>
      <span>x</span>
    </TooltipBubble>,
  );
  const tip = screen.getByLabelText('Tooltip');
  // The query returns the parts in document order, which stands for left to right here.
  expect([...tip.querySelectorAll('span, [dir]')].map((part) => part.textContent)).toEqual(order);
  fireEvent.click(tip);
  expect(onPress).toHaveBeenCalledTimes(1);
});
