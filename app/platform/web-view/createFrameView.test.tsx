import { expect, onTestFinished, test, vi } from 'vitest';
import { toLocalAddress } from '../../../server/pages/localSites';
import { phonePart } from '../phonePart';
import { createFrameView } from './createFrameView';

const shop = 'https://www.otter-pine.example/';

test.each(['goBack', 'reload'] as const)(
  'after a failed load and %s, a press on back does not lead out of the phone',
  (way) => {
    const stepBack = vi.spyOn(history, 'back').mockReturnValue();
    onTestFinished(() => stepBack.mockRestore());
    const source = { postMessage() {}, location: { replace() {} } };
    const { handle, open, onWindowMessage } = createFrameView({
      props: () => ({ source: { uri: shop }, mayLoad: () => true }),
      frame: () => ({ contentWindow: source }) as unknown as HTMLIFrameElement,
      draw() {},
    });
    const { port } = new URL(phonePart('host').build.get().service);
    const { origin } = new URL(toLocalAddress(shop, port));
    const hear = (type: string, url: string) =>
      onWindowMessage({ source, origin, data: { from: 'webViewPage', type, url } } as never);

    open(shop);
    hear('shows', shop);
    phonePart('webView').nextLoad.set('fails');
    hear('asks', `${shop}offers`);
    handle[way]();
    handle.goBack();
    expect(stepBack).not.toHaveBeenCalled();
  },
);
