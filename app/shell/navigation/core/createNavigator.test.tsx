import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, Text } from 'react-native';
import { Provider, useSelector } from 'react-redux';
import { legacy_createStore } from 'redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { recordTo } from '../../../../tests/goTo';
import { BACK } from '../../../base/navigation/records';
import type { ScreenProps, StackTable } from '../../../base/navigation/table';
import { createNavigator } from './createNavigator';

const table: StackTable = {
  kind: 'stack',
  defaults: { headerShown: false, animation: 'none' },
  routes: [
    {
      name: 'frame',
      navigator: {
        kind: 'stack',
        defaults: { animation: 'none' },
        routes: [
          { name: 'list', options: { title: 'Orders' } },
          {
            name: 'order',
            hasParamInputs: true,
            options: ({ state }) => ({ title: state.params?.title }),
          },
        ],
      },
    },
    { name: 'sheet', options: { presentation: 'transparentModal' } },
  ],
};

const happened: string[] = [];
const count = (state = { more: 0 }, { type }: { type: string }) =>
  type === 'MORE' ? { more: state.more + 1 } : state;
let store = legacy_createStore(count);
let go: (routeName: string, params?: object) => void;
let back: () => void;

function Page({ name, navigation }: ScreenProps & { name: string }) {
  const [presses, setPresses] = useState(0);
  const more = useSelector((state: { more: number }) => state.more);
  happened.push(`${name} drawn`);
  useEffect(() => navigation.onFocus(() => happened.push(`${name} in front`)), [navigation, name]);
  return (
    <Pressable role="button" onPress={() => setPresses(presses + 1)}>
      <Text>{`${name} pressed ${presses}, more ${more}`}</Text>
    </Pressable>
  );
}
const screens = {
  frame: ({ children }: { children: ReactNode }) => <div data-testid="frame">{children}</div>,
  list: (props: ScreenProps) => <Page {...props} name="list" />,
  order: (props: ScreenProps & { orderId: string }) => <Page {...props} name={props.orderId} />,
  sheet: () => <Text>sheet</Text>,
};

beforeEach(() => {
  store = legacy_createStore(count);
  const { Navigation, navigator } = createNavigator(table, screens);
  go = (routeName, params) => act(() => void navigator.dispatch(recordTo(routeName, params)));
  back = () => act(() => void navigator.dispatch({ type: BACK }));
  render(
    <Provider store={store}>
      <Navigation />
    </Provider>,
  );
  happened.length = 0;
});
const more = () => act(() => void store.dispatch({ type: 'MORE' }));

test('a covered screen keeps its state, sleeps while the store changes, and catches up', () => {
  fireEvent.click(screen.getByText('list pressed 0, more 0'));
  happened.length = 0;
  go('order', { orderId: '123' });
  expect(happened).toEqual(['123 drawn', '123 in front']);
  happened.length = 0;
  more();
  more();
  expect(happened).toEqual(['123 drawn', '123 drawn']);
  back();
  expect(screen.getByText('list pressed 1, more 2')).toBeTruthy();
});

test('a screen beneath a sheet is still drawn, and learns when it is in front again', () => {
  go('sheet');
  more();
  expect(screen.getByText('list pressed 0, more 1')).toBeTruthy();
  happened.length = 0;
  back();
  expect(happened).toEqual(['list in front']);
});

test('a screen is drawn round the navigator inside its route', () => {
  expect(screen.getByTestId('frame').textContent).toContain('list pressed');
});

test('the header leads back', async () => {
  go('order', { orderId: '123' });
  fireEvent.click(screen.getByRole('button', { name: /Orders/ }));
  await waitFor(() => expect(happened.at(-1)).toBe('list in front'));
});

test('a header has a heading only with a title', () => {
  const headings = () => screen.queryAllByRole('heading').map(({ textContent }) => textContent);
  expect(headings()).toEqual(['Orders']);
  go('order', { orderId: '123', title: '' });
  expect(headings()).toEqual([]);
});

test('a header that can’t be drawn leaves the app running, with a way back', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  go('order', { orderId: '123', title: { no: 'text' } });
  fireEvent.click(screen.getByText('Go back'));
  expect(screen.getByText('list pressed 0, more 0')).toBeTruthy();
  vi.restoreAllMocks();
});
