import { afterAll, afterEach, expect, test, vi } from 'vitest';
import { toLocalAddress } from '../../../server/pages/localSites';
import { phonePart } from '../phonePart';
import { createFrameView } from './createFrameView';

const shop = 'https://www.otter-pine.example/';
const otherShop = 'https://www.lumen-home.example/';
const refused = 'https://refused.example/';

const stepBack = vi.spyOn(history, 'back').mockReturnValue();
afterEach(() => stepBack.mockClear());
afterAll(() => stepBack.mockRestore());

function openShop() {
  const replace = vi.fn();
  const onChange = vi.fn();
  const source = { postMessage() {}, location: { replace } };
  const { handle, open, onWindowMessage } = createFrameView({
    props: () => ({ source: { uri: shop }, mayLoad: ({ url }) => url !== refused, onChange }),
    frame: () => ({ contentWindow: source }) as unknown as HTMLIFrameElement,
    draw() {},
  });
  const { port } = new URL(phonePart('host').build.get().service);
  const hear = (type: string, url: string, more = {}) => {
    const { origin } = new URL(toLocalAddress(url, port));
    const data = { from: 'webViewPage', type, url, ...more };
    onWindowMessage({ source, origin, data } as never);
  };
  open(shop);
  hear('shows', shop, { entry: 'first' });
  return { handle, hear, replace, canGoBack: () => onChange.mock.lastCall?.[0].canGoBack };
}

test.each(['goBack', 'reload'] as const)(
  'after a failed load and %s, a press on back does not lead out of the phone',
  (way) => {
    const { handle, hear } = openShop();
    phonePart('webView').nextLoad.set('fails');
    hear('asks', `${shop}offers`);
    handle[way]();
    handle.goBack();
    expect(stepBack).not.toHaveBeenCalled();
  },
);

test('a refused page that lies behind another is left by a step back', () => {
  const { hear, replace } = openShop();
  hear('shows', refused, { entry: 'second', isNewEntry: true });
  expect(stepBack).toHaveBeenCalledOnce();
  expect(replace).not.toHaveBeenCalled();
});

test('a refused page that took the place of the first goes without one', () => {
  const { hear, replace, handle } = openShop();
  hear('shows', refused, { entry: 'second' });
  expect(replace).toHaveBeenCalledWith('about:blank');
  handle.goBack();
  expect(stepBack).not.toHaveBeenCalled();
});

test.each([true, false])(
  'another shop has a page before it only as a new entry: %s',
  (isNewEntry) => {
    const { hear, canGoBack } = openShop();
    hear('shows', otherShop, { entry: 'second', isNewEntry });
    expect(canGoBack()).toBe(isNewEntry);
  },
);
