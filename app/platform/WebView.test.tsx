import { act, render } from '@testing-library/react';
import { describe, expect, test, vi } from 'vitest';

interface Page {
  url: string;
  loading?: boolean;
  progress?: number;
}

interface NativeProps {
  source: object;
  originWhitelist?: string[];
  onShouldStartLoadWithRequest(request: object): boolean;
  onLoadStart(event: { nativeEvent: object }): void;
  onLoadProgress(event: { nativeEvent: object }): void;
  onLoadEnd(event: { nativeEvent: object }): void;
  onRenderProcessGone(event: { nativeEvent: object }): void;
}

const native = vi.hoisted(() => vi.fn((_: NativeProps) => null));
vi.mock('react-native-webview', () => ({ WebView: native }));

test('a page that Android asks about is a top page, and is asked about once', async () => {
  // By its full name, or the browser's file would take its place.
  const { WebView } = await vi.importActual<typeof import('./WebView')>('./WebView.tsx');
  const mayLoad = vi.fn(() => true);
  render(<WebView source={{ uri: 'https://shop.example/' }} mayLoad={mayLoad} />);

  const view = native.mock.lastCall?.[0];
  const url = 'https://shop.example/cart';
  view?.onShouldStartLoadWithRequest({ url });
  view?.onLoadStart({ nativeEvent: { url } });
  expect(mayLoad.mock.calls).toEqual([[{ url, isTopFrame: true }]]);
});

test('an iPhone loads a payment form’s frames, and opens a telephone number only from the page itself and a press', async () => {
  const { phone } = await import('../../phone/phone');
  const { device } = await import('./device');
  const platform = device.platform;
  device.platform = 'ios';
  vi.resetModules();
  const { WebView } = await vi.importActual<typeof import('./WebView')>('./WebView.tsx');
  phone.links.opened.set([]);
  const mayLoad = vi.fn(() => true);
  render(<WebView source={{ uri: 'https://shop.example/' }} mayLoad={mayLoad} />);
  const view = native.mock.lastCall?.[0];
  expect(view?.originWhitelist).toEqual(['*']);

  const answers = (
    ['about:srcdoc', 'data:text/html,a', 'blob:https://shop.example/1'] as const
  ).map((url) =>
    [false, true].map((isTopFrame) => view?.onShouldStartLoadWithRequest({ url, isTopFrame })),
  );
  expect(answers).toEqual(Array(3).fill([true, false]));
  for (const [isTopFrame, navigationType] of [
    [false, 'click'],
    [true, 'other'],
    [true, 'click'],
  ]) {
    const request = { url: 'tel:123', isTopFrame, navigationType };
    expect(view?.onShouldStartLoadWithRequest(request)).toBe(false);
  }
  expect(phone.links.opened.get()).toHaveLength(1);
  device.platform = platform;
});

describe('when an Android has ended the process behind a page', () => {
  const home = 'https://bank.example/';
  const code = `${home}code`;
  const asks = (url: string) => native.mock.lastCall?.[0].onShouldStartLoadWithRequest({ url });
  const begins = (url: string, canGoForward = false) =>
    native.mock.lastCall?.[0].onLoadStart({ nativeEvent: { url, canGoForward } });

  test.each([
    ['that broke it itself, it stays', { uri: home }, [], true, { uri: home }],
    ['it comes back', { uri: home }, [() => asks(code), () => begins(code)], false, { uri: code }],
    [
      'that answered a form, the one with the form comes back',
      { uri: home },
      [() => asks(code), () => begins(code), () => begins(`${home}sent`)],
      false,
      { uri: code },
    ],
    [
      'that was gone back to, it comes back',
      { uri: home },
      [() => asks(code), () => begins(code), () => begins(home, true)],
      false,
      { uri: home },
    ],
    [
      'that a text had sent a form to, the text comes back',
      { html: '<form>' },
      [() => begins('about:blank'), () => begins(code)],
      false,
      { html: '<form>' },
    ],
  ])('%s', async (_, source, steps, didCrash, next) => {
    const { WebView } = await vi.importActual<typeof import('./WebView')>('./WebView.tsx');
    const mayLoad = vi.fn(() => true);
    render(<WebView source={source as { uri: string }} mayLoad={mayLoad} />);
    for (const step of steps) step();
    const key = native.mock.calls.length;
    act(() => native.mock.lastCall?.[0].onRenderProcessGone({ nativeEvent: { didCrash } }));
    expect(native.mock.lastCall?.[0].source).toEqual(next);
    expect(native.mock.calls.length > key).toBe(!didCrash);
  });
});

const shop = 'https://shop.example/';
const bank = 'https://bank.example/';
type Event = ['onLoadStart' | 'onLoadProgress' | 'onLoadEnd', Page];

test.each<['ios' | 'android', string, Event[], { url?: string; loading: boolean }]>([
  [
    'ios',
    'may have given way to the next',
    [['onLoadStart', { url: bank, loading: false }]],
    { loading: true },
  ],
  [
    'ios',
    'moves by its own history while the next is on its way',
    [
      ['onLoadStart', { url: bank, loading: false }],
      ['onLoadEnd', { url: bank, loading: true }],
    ],
    { loading: true },
  ],
  [
    'ios',
    'has moved by its own history before the next one has begun to load',
    [
      ['onLoadStart', { url: bank, loading: false }],
      ['onLoadEnd', { url: shop, loading: false }],
      ['onLoadProgress', { url: bank, loading: true, progress: 0.1 }],
    ],
    { loading: true },
  ],
  [
    'ios',
    'stays when the next load is given up',
    [
      ['onLoadStart', { url: bank, loading: false }],
      ['onLoadProgress', { url: bank, loading: true, progress: 0.1 }],
      ['onLoadProgress', { url: shop, loading: false, progress: 1 }],
    ],
    { url: shop, loading: false },
  ],
  [
    'android',
    'stays when the next load is given up',
    [['onLoadEnd', { url: bank, loading: false }]],
    { url: shop, loading: false },
  ],
  [
    'android',
    'has given way',
    [['onLoadStart', { url: bank, loading: true }]],
    { url: bank, loading: true },
  ],
])('the address is that of the page in sight (%s), which %s', async (platform, _, events, told) => {
  vi.resetModules();
  const { device } = await import('./device');
  device.platform = platform;
  const { WebView } = await vi.importActual<typeof import('./WebView')>('./WebView.tsx');
  const onAddressChange = vi.fn();
  render(<WebView source={{ uri: shop }} mayLoad={() => true} onAddressChange={onAddressChange} />);
  const start: Event[] = [
    ['onLoadStart', { url: shop, loading: true }],
    ['onLoadEnd', { url: shop, loading: false }],
  ];
  for (const [name, nativeEvent] of [...start, ...events]) {
    act(() => native.mock.lastCall?.[0][name]({ nativeEvent }));
  }
  expect(onAddressChange).toHaveBeenLastCalledWith(told);
});
