import { isThisMachine } from '../../../server/isThisMachine';
import { toLocalAddress, withInventedAddresses } from '../../../server/pages/localSites';
import { device } from '../device';
import { openUrl } from '../links';
import { phonePart } from '../phonePart';
import type { PageState, WebViewHandle, WebViewProps } from '../WebView';
import { type FrameMessage, readFrameMessage } from './readFrameMessage';

/** What the view draws. */
export interface Look {
  /** The frame's first address; until then there is no frame. */
  src?: string;
  cover?: 'loading' | 'failed' | 'blank';
}

interface Owner {
  props(): WebViewProps;
  frame(): HTMLIFrameElement | null;
  draw(change: Look): void;
}

const { slowLoad, takeNextLoad } = phonePart('webView');
const toLocal = (url: string) =>
  toLocalAddress(url, new URL(phonePart('host').build.get().service).port);
const isIPhone = () => device.platform === 'ios';
const localOriginOf = (url?: string) =>
  url && URL.canParse(url) ? new URL(toLocal(url)).origin : undefined;

/**
 * Does with a frame what a phone's web view does. Of a page on another site the browser tells only that it has
 * loaded. Those of the local service also say where they are, ask before they follow a link, and run scripts.
 */
export function createFrameView({ props, frame, draw }: Owner) {
  let state: PageState = { canGoBack: false, canGoForward: false, loading: false };
  /** Where the view is or is going, and the page that lies in the frame meanwhile. */
  let address = '';
  let loaded: string | undefined;
  /** Tries the load that failed once more. */
  let retry: (() => void) | undefined;
  let isLeaving = false;
  let slowness: ReturnType<typeof setInterval> | undefined;
  /** A page knows only the entries of its own site. */
  let entries: string[] = [];
  let place = -1;

  function tell(change: Partial<PageState>) {
    state = { ...state, ...change };
    props().onChange?.(state);
  }

  const order = (message: object, origin = '*') =>
    frame()?.contentWindow?.postMessage({ to: 'webViewPage', ...message }, origin);

  const isAllowed = (url: string) => url === address || props().mayLoad({ url, isTopFrame: true });

  /** As the network and the control panel let it. */
  function load(url: string, send: () => void) {
    clearInterval(slowness);
    address = url;
    draw({ cover: loaded ? undefined : 'loading' });
    // Back from a failed load leads to the page that still lies there. Whether one is before that, it tells itself.
    tell({ loading: true, ...(retry && { canGoBack: false }) });
    retry = undefined;
    if (isIPhone()) props().onAddressChange?.({ loading: true });
    props().onProgress?.(0.1);

    const fate = phonePart('network').state.get().isConnected ? takeNextLoad() : 'offline';
    if (fate === 'usual') return send();
    if (fate === 'slow') return creep(send);
    retry = () => load(url, send);
    draw({ cover: 'failed' });
    props().onError?.(fate === 'offline' ? 'net::ERR_INTERNET_DISCONNECTED' : 'net::ERR_FAILED');
    tell({ loading: false, canGoBack: loaded !== undefined });
    props().onLoadEnd?.();
    // An Android has its error page in the place of the one before.
    props().onAddressChange?.({ url: isIPhone() ? loaded : url, loading: false });
  }

  function creep(send: () => void) {
    let tenths = 1;
    slowness = setInterval(() => {
      props().onProgress?.(++tenths / 10);
      if (tenths < 9) return;
      clearInterval(slowness);
      send();
    }, slowLoad / 8);
  }

  function follow(url: string) {
    const isWebPage = /^https?:/i.test(url);
    // Android gives other schemes to the phone without asking.
    const isAsked = isWebPage || isIPhone();
    if (isAsked && !isAllowed(url)) return;
    if (!isWebPage) return void openUrl(url);
    load(url, () => {
      isLeaving = true;
      order({ type: 'open', url: toLocal(url) });
    });
  }

  function finish() {
    draw({ cover: undefined });
    props().onProgress?.(1);
    props().onLoadEnd?.();
    props().onAddressChange?.({ url: address, loading: false });
  }

  function arrive(page: Extract<FrameMessage, { type: 'shows' }>) {
    const { url, entry = url, isSamePage, isNewEntry } = page;
    // A form or a redirect leads on without asking.
    if (!isAllowed(url)) return turnAway(isNewEntry);
    address = url;
    loaded = url;
    retry = undefined;
    isLeaving = false;
    if (!entries.includes(entry)) {
      entries = [...entries.slice(0, isNewEntry ? place + 1 : place), entry];
    }
    place = entries.indexOf(entry);
    tell({
      canGoBack: page.canGoBack || (page.entry !== undefined && place > 0),
      canGoForward: page.canGoForward || (page.entry !== undefined && place < entries.length - 1),
      loading: false,
    });
    if (isSamePage) {
      if (isIPhone()) props().onAddressChange?.({ url, loading: false });
      return;
    }
    const { script } = props();
    if (script) handle.injectJavaScript(script, url);
    finish();
  }

  // The frame's moves are the last ones in the window's own history. One step too many would take the app away.
  function turnAway(isNewEntry: boolean) {
    if (isNewEntry) return history.back();
    replacePage('about:blank');
    tell({ canGoBack: false, loading: false });
  }

  function replacePage(url: string) {
    // With its hash the same address would only scroll.
    frame()?.contentWindow?.location.replace(toLocal(url).replace(/#.*/, ''));
  }

  const handle: WebViewHandle = {
    goBack() {
      if (!state.canGoBack) return;
      clearInterval(slowness);
      const before = retry && loaded;
      if (before) return load(before, () => replacePage(before));
      history.back();
      tell({ canGoBack: false, canGoForward: true, loading: true });
    },
    goForward() {
      if (!state.canGoForward) return;
      history.forward();
      tell({ canGoBack: true, canGoForward: false, loading: true });
    },
    reload() {
      if (retry) retry();
      else if (frame() && address) load(loaded ?? address, () => replacePage(address));
    },
    injectJavaScript: (script, origin) =>
      order({ type: 'run', script }, origin === undefined ? '*' : (localOriginOf(origin) ?? '/')),
  };

  return {
    handle,

    /** Without an address the page is the view's own text. */
    open(url?: string) {
      if (url === undefined) return tell({ loading: true });
      if (url !== loaded) load(url, () => draw({ src: toLocal(url) }));
    },

    onFrameLoad() {
      if (retry) return;
      // Unless the new page knows better.
      if (isLeaving) tell({ canGoBack: true, canGoForward: false });
      isLeaving = false;
      tell({ loading: false });
      draw({ cover: undefined });
      if (address && !isThisMachine(toLocal(address), { withSites: true })) finish();
    },

    onWindowMessage({ source, origin, data }: MessageEvent) {
      const message = source && source === frame()?.contentWindow && readFrameMessage(data);
      if (!message) return;
      const pages = message.type === 'asks' ? [address, loaded] : [message.url];
      const origins = 'html' in props().source ? ['null'] : pages.map(localOriginOf);
      if (!origins.includes(origin)) return;
      if (message.type === 'asks') follow(message.url);
      else if (message.type === 'shows') arrive(message);
      else props().onMessage?.({ data: withInventedAddresses(message.text), url: message.url });
    },

    onProcessEnd() {
      draw({ cover: 'blank' });
      const { onProcessEnd, source } = props();
      const page = frame();
      if (onProcessEnd && isIPhone()) onProcessEnd(loaded ?? address);
      else if (address) handle.reload();
      else if (page && 'html' in source) page.srcdoc = source.html;
      return true;
    },

    close: () => clearInterval(slowness),
  };
}
