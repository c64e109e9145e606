/*
 * Drives a list through `useScrollEvents` with fake time and browser events, and checks which
 * callbacks come, in what order and with what speed. `drawList` gathers them as short texts; its
 * `scrollTo` and `rest` move the clock, on which both speed and rest depend.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { phone } from '../../phone/phone';
import { type ScrollProps, useScrollEvents } from './useScrollEvents';

beforeEach(() => {
  // `performance` is faked along with the timers because the hook divides distance by its time:
  // real time would make the speeds unpredictable.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'performance', 'Date'] });
});
afterEach(() => {
  vi.useRealTimers();
});

function List(props: ScrollProps) {
  return <ScrollView testID="list" {...useScrollEvents(props)} />;
}

function drawList() {
  const told: string[] = [];
  const tell = (name: string) => (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, velocity } = event.nativeEvent;
    told.push(`${name} ${contentOffset.y}${velocity ? ` at ${velocity.y}` : ''}`);
  };
  const onRefresh = vi.fn();
  const { unmount } = render(
    <List
      onScrollBeginDrag={tell('begin')}
      onScrollEndDrag={tell('end')}
      onMomentumScrollEnd={tell('rest')}
      onRefresh={onRefresh}
    />,
  );
  const list = screen.getByTestId('list');
  const scrollTo = (y: number) => {
    act(() => vi.advanceTimersByTime(10));
    list.scrollTop = y;
    fireEvent.scroll(list);
  };
  // Longer than the 100 milliseconds without movement after which the hook takes a list to rest.
  const rest = () => act(() => vi.advanceTimersByTime(250));
  return { told, list, scrollTo, rest, onRefresh, unmount };
}

test('a drag has a beginning, an end with its speed, and a rest', () => {
  const { told, list, scrollTo, rest } = drawList();
  fireEvent.pointerDown(list);
  scrollTo(20);
  scrollTo(50);
  // The last move went from 20 to 50 in 10 milliseconds, hence the speed of 3. The glide to 90 no
  // longer belongs to the drag.
  fireEvent(window, new MouseEvent('touchend'));
  scrollTo(90);
  rest();
  expect(told).toEqual(['begin 20', 'end 50 at 3', 'rest 90']);
});

test('a finger that holds the list still has not let go', () => {
  const { told, list, scrollTo, rest } = drawList();
  fireEvent.pointerDown(list);
  scrollTo(20);
  // The rest timer fires while the finger is down and is ignored. By the time of the touch's end
  // the list has stood for 250 milliseconds, hence speed 0.
  rest();
  expect(told).toEqual(['begin 20']);
  fireEvent(window, new MouseEvent('touchend'));
  rest();
  expect(told).toEqual(['begin 20', 'end 20 at 0', 'rest 20']);
});

test('a list that the app scrolls only comes to rest', () => {
  const { told, scrollTo, rest } = drawList();
  scrollTo(300);
  rest();
  expect(told).toEqual(['rest 300']);
});

test('pulling refreshes the list as long as it is there', () => {
  const { onRefresh, unmount } = drawList();
  phone.scrolling.pulled.send();
  expect(onRefresh).toHaveBeenCalledOnce();
  unmount();
  phone.scrolling.pulled.send();
  expect(onRefresh).toHaveBeenCalledOnce();
});
