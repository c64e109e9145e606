import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import type { Action } from 'redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { phonePart } from '../../platform/phonePart';
import { connectionStatusChange } from '../../services/device/store/actions';
import { createNavigator } from '../../shell/navigation/core/createNavigator';
import { TLWebView } from './TLWebView';

const site = 'https://shop.example';
/** Where the simulated view finds the site. */
const local = (url: string) => url.replace(/https:..([\w.]+)/, 'http://$1.localhost:4567');
const first = { name: 'First', url: `${site}/one` };
const second = { name: 'Second', url: `${site}/two` };

beforeEach(() => {
  phonePart('links').opened.set([]);
  phonePart('network').state.set(phonePart('network').connections.wifi);
  phonePart('webView').nextLoad.set('usual');
});
afterEach(() => vi.restoreAllMocks());
const openedOutside = () => phonePart('links').opened.get();

async function show(props: Partial<ComponentProps<typeof TLWebView>> = {}, ...before: Action[]) {
  const store = startStore([]);
  before.forEach(store.dispatch);
  const home = () => <TLWebView options={[first, second]} {...props} />;
  const { Navigation } = createNavigator({ kind: 'stack', routes: [{ name: 'home' }] }, { home });
  await act(async () =>
    render(
      <Provider store={store}>
        <Navigation />
      </Provider>,
    ),
  );
}

const frame = () => screen.queryByTitle<HTMLIFrameElement>('Web page');

/** The page in the frame: what it says, and what it is told. */
function page() {
  const source = frame()?.contentWindow as Window;
  const told = vi.spyOn(source, 'postMessage').mockImplementation(() => {});
  const says = (data: object, from: MessageEventInit = {}) =>
    act(async () => {
      const message = { from: 'webViewPage', canGoBack: false, canGoForward: false, ...data };
      dispatchEvent(
        new MessageEvent('message', { data: message, origin: local(site), source, ...from }),
      );
    });
  return { told, says };
}

test('a link within the limit opens here, one to another site outside', async () => {
  await show({ domainLimit: 'shop' });
  const { told, says } = page();
  await says({ type: 'asks', url: 'https://other.example/shop' });
  expect(openedOutside()).toEqual(['https://other.example/shop']);
  expect(told).not.toHaveBeenCalled();

  await says({ type: 'asks', url: second.url });
  expect(told).toHaveBeenCalledWith(
    { to: 'webViewPage', type: 'open', url: local(second.url) },
    '*',
  );
  expect(openedOutside()).toHaveLength(1);
});

test('a page that came without asking goes again when it lies outside', async () => {
  await show({ domainLimit: 'shop' });
  const { says } = page();
  const back = vi.spyOn(history, 'back').mockImplementation(() => {});
  const url = 'https://other.example/';
  await says({ type: 'shows', url, isNewEntry: true }, { origin: local('https://other.example') });
  expect(openedOutside()).toEqual([url]);
  expect(back).toHaveBeenCalledTimes(1);
});

test.each([
  ['the tab’s own limit', { domainLimit: 'shop', options: [{ ...first, domainLimit: 'other' }] }],
  ['the view’s limit', { domainLimit: 'other', options: [{ ...first, domainLimit: '' }] }],
])('a first page outside %s never shows', async (_, props) => {
  await show(props);
  expect(frame()).toBeNull();
  expect(openedOutside()).toEqual([first.url]);
});

test.each([
  ['offline', 'The Internet connection has been lost.'],
  ['wifi', 'Error loading page'],
] as const)('a page that fails to load while the phone is on "%s" reads "%s"', async (to, text) => {
  const { state, connections } = phonePart('network');
  state.set(connections[to]);
  phonePart('webView').nextLoad.set('fails');
  await show({}, connectionStatusChange(connections[to]));
  screen.getByText(text);
});

test('the arrows come with the page’s history', async () => {
  await show();
  const { says } = page();
  const back = vi.spyOn(history, 'back').mockImplementation(() => {});
  const forward = vi.spyOn(history, 'forward').mockImplementation(() => {});
  expect(screen.queryByText('←')).toBeNull();
  await says({ type: 'shows', url: second.url, canGoBack: true });
  fireEvent.click(screen.getByText('→'));
  expect(forward).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('←'));
  fireEvent.click(screen.getByText('←'));
  expect(back).toHaveBeenCalledTimes(1);
});

test('only the page in the frame is listened to', async () => {
  await show();
  const { told, says } = page();
  const asks = { type: 'asks', url: second.url };
  await says(asks, { source: window });
  await says(asks, { origin: 'https://other.example' });
  expect(told).not.toHaveBeenCalled();
});

test.each([
  [5, second],
  [-1, first],
])('index %i shows a tab that there is, until the caller says otherwise', async (index, tab) => {
  const onTabChange = vi.fn();
  await show({ selectedIndex: index, onTabChange });
  fireEvent.click(screen.getByRole('tab', { name: 'FIRST' }));
  expect(onTabChange).toHaveBeenCalledWith(0);
  expect(frame()?.src).toBe(local(tab.url));
});

test('a text runs without the app’s rights, whatever the limit says', async () => {
  await show({ htmlToRender: '<h1>Agreement</h1>', domainLimit: 'other' });
  expect(frame()?.getAttribute('sandbox')).toBe('allow-scripts');
  expect(frame()?.srcdoc).toBe('<h1>Agreement</h1>');
});

test('the caller may refuse a page', async () => {
  const mayLoad = vi.fn(({ url }) => url === first.url);
  await show({ onShouldStartLoadWithRequest: mayLoad, hideHeader: true });
  expect(screen.queryByRole('tab')).toBeNull();
  const { told, says } = page();
  await says({ type: 'asks', url: second.url });
  expect(mayLoad).toHaveBeenLastCalledWith(expect.objectContaining({ url: second.url }));
  expect(told).not.toHaveBeenCalled();
});
