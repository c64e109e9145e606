import { render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';

interface NativeProps {
  onShouldStartLoadWithRequest(request: object): boolean;
  onLoadStart(event: { nativeEvent: object }): void;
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
