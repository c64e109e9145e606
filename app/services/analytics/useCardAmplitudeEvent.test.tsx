/*
 * Draws the hook with a real store whose reducer keeps only the names of logged events, so the
 * state is the list of what was dispatched, in order.
 */
import { renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { type Action, createStore } from 'redux';
import { expect, test } from 'vitest';
import { type CardEvent, useCardAmplitudeEvent } from './useCardAmplitudeEvent';

test('a screen logs its event once for each record, and others on demand', () => {
  const store = createStore((seen: string[] = [], action: Action & { eventName?: string }) =>
    action.eventName ? [...seen, action.eventName] : seen,
  );
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const opened = { name: 'Opened' };
  const { result, rerender } = renderHook((event?: CardEvent) => useCardAmplitudeEvent(event), {
    wrapper,
    initialProps: opened,
  });
  const log = result.current;
  rerender(opened);
  expect(store.getState()).toEqual(['Opened']);
  // The same name in a new object is logged again, because the effect compares the record by
  // identity and not by content.
  rerender({ name: 'Opened' });
  expect(store.getState()).toEqual(['Opened', 'Opened']);
  rerender(undefined);
  result.current({ name: 'Pressed' });
  expect(store.getState()).toEqual(['Opened', 'Opened', 'Pressed']);
  // The function keeps its identity over all these renders, so a caller may list it as a
  // dependency of an effect.
  expect(result.current).toBe(log);
});
