import { type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { device } from './device';
import { openUrl } from './links';

export interface PageRequest {
  url: string;
  /** False for a frame inside the page. */
  isTopFrame: boolean;
}

export interface PageState {
  canGoBack: boolean;
  canGoForward: boolean;
  loading: boolean;
}

/** What a page gave to `window.ReactNativeWebView.postMessage`. Any of its scripts can. */
export interface PageMessage {
  data: string;
  /** Of the page that posted it, as the view knows it. */
  url: string;
}

export interface WebViewHandle {
  goBack(): void;
  goForward(): void;
  reload(): void;
  /** With an origin, such as "https://shop.example", a page of any other never sees the script. */
  injectJavaScript(script: string, origin?: string): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: { uri: string } | { html: string };
  /** The page is the one for phones, and keeps its own size. */
  isUnscaled?: boolean;
  /** As in a browser: media play inline, swipes move through the history, and new windows open here. */
  isBrowser?: boolean;
  /** Runs in every top page once it has loaded. */
  script?: string;
  /** Asked before each page that follows the first; with false the page before stays. */
  mayLoad: (request: PageRequest) => boolean;
  onChange?: (state: PageState) => void;
  /**
   * Where the page in sight is. None while an iPhone loads: it doesn't tell when the next page takes the place of the
   * one before, which can be typed into until then.
   */
  onAddressChange?: (page: { url?: string; loading: boolean }) => void;
  /** From 0 to 1. */
  onProgress?: (progress: number) => void;
  /** Well or badly. */
  onLoadEnd?: () => void;
  onError?: (description: string) => void;
  /** An iPhone has ended the process that drew this address, in place of the view's own reload. */
  onProcessEnd?: (url: string) => void;
  onMessage?: (message: PageMessage) => void;
  /** Lies over the view until the first page is there. */
  renderLoading?: () => ReactElement;
  /** In place of the view's own words about a page that did not load. */
  renderError?: () => ReactElement;
  style?: StyleProp<ViewStyle>;
}

/** Shows web pages, which run their scripts but reach nothing of the app. */
export function WebView({
  ref,
  source,
  isUnscaled,
  isBrowser,
  script,
  mayLoad,
  onChange,
  onAddressChange,
  onProgress,
  onLoadEnd,
  onError,
  onProcessEnd,
  onMessage,
  renderLoading,
  renderError,
  style,
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  const shown = useRef('uri' in source ? source.uri : undefined);
  /** `isOnItsWay`: an iPhone's next page, which may or may not be in sight by now. */
  const inSight = useRef({ url: '', isOnItsWay: false });
  /** The latest page that its address alone brings back, unlike the answer to a form. */
  const loadable = useRef(shown.current);
  /** Where the next view begins, once an Android has ended the process behind the one before: that stays blank. */
  const [next, setNext] = useState<{ place: number; uri?: string }>({ place: 0 });
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
    injectJavaScript: (text, origin) => view.current?.injectJavaScript(runnable(text, origin)),
  }));

  const tell = ({ canGoBack, canGoForward, loading }: PageState) =>
    onChange?.({ canGoBack, canGoForward, loading });

  function followAddress(change: { url: string; loading: boolean }, isStart = false) {
    // An Android starts when the page has changed. What it ends later may be a load that was given up.
    const url = isIPhone || isStart ? change.url : inSight.current.url;
    const isOnItsWay = isIPhone && (isStart || change.loading);
    inSight.current = { url, isOnItsWay };
    onAddressChange?.(isOnItsWay ? { loading: true } : { url, loading: change.loading });
  }

  function isAllowed(
    request: PageRequest & PageState & { navigationType?: string },
    isAddressEnough = true,
  ) {
    const { url, isTopFrame = true } = request; // Android leaves it out
    if (isIPhone && !/^(https?:|about:blank)/i.test(url)) return isOtherAllowed(request);
    const isOwnText = 'html' in source && !/^https?:/i.test(url);
    if (isOwnText || url === shown.current) return true;
    const isLoading = mayLoad({ url, isTopFrame });
    if (!isTopFrame) return isLoading;
    if (isLoading) shown.current = url;
    else tell({ ...request, loading: false }); // the system says nothing more of this load
    if (isLoading && isAddressEnough) loadable.current = url;
    return isLoading;
  }

  /** Payment forms draw their frames so. What the phone opens, such as a telephone number, has to be pressed. */
  function isOtherAllowed(request: PageRequest & PageState & { navigationType?: string }) {
    const { url, isTopFrame, navigationType } = request;
    if (/^(about:srcdoc|data:|blob:)/i.test(url)) return !isTopFrame;
    if (!isTopFrame) return false;
    if (mayLoad({ url, isTopFrame }) && navigationType === 'click') {
      openUrl(url).catch(() => {}); // nothing on this phone opens it
    }
    tell({ ...request, loading: false });
    return false;
  }

  return (
    <NativeWebView
      key={next.place}
      ref={view}
      source={next.uri ? { uri: next.uri } : source}
      style={style}
      {...(isUnscaled && { scalesPageToFit: false, contentMode: 'mobile' })}
      {...(isBrowser && likeABrowser)}
      domStorageEnabled
      mixedContentMode="never"
      startInLoadingState={Boolean(renderLoading)}
      renderLoading={renderLoading}
      renderError={renderError}
      injectedJavaScript={script && runnable(script)}
      // On an iPhone the library refuses what isn't listed here, and gives it to the phone unasked.
      {...(isIPhone && { originWhitelist: ['*'] })}
      onShouldStartLoadWithRequest={(request) => isAllowed(request)}
      onLoadStart={({ nativeEvent }) => {
        // Android loads the answer to a form without asking, like what the history holds: only that lies before a page.
        const isInHistory = nativeEvent.canGoForward;
        if (isAllowed({ ...nativeEvent, isTopFrame: true }, isInHistory)) {
          tell(nativeEvent);
          return followAddress(nativeEvent, true);
        }
        view.current?.stopLoading();
        view.current?.goBack();
      }}
      onLoadProgress={({ nativeEvent }) => {
        const { progress, loading = progress < 1 } = nativeEvent; // Android leaves it out
        tell({ ...nativeEvent, loading });
        onProgress?.(progress);
        // An iPhone says nothing else of a load that is given up: the page before stays.
        const isNews = isIPhone && loading !== inSight.current.isOnItsWay;
        if (isNews && (loading || progress === 1)) followAddress(nativeEvent);
      }}
      onLoadEnd={({ nativeEvent }) => {
        tell({ ...nativeEvent, loading: false });
        followAddress(nativeEvent);
        onLoadEnd?.();
      }}
      onError={onError && (({ nativeEvent }) => onError(nativeEvent.description))}
      onContentProcessDidTerminate={({ nativeEvent }) => {
        if (onProcessEnd) onProcessEnd(nativeEvent.url || shown.current || '');
        else if ('uri' in source) view.current?.reload();
        else setNext({ place: next.place + 1 }); // a text has no address to load again
      }}
      // A page that breaks its own process would do so again.
      onRenderProcessGone={({ nativeEvent }) => {
        if (nativeEvent.didCrash) return;
        shown.current = loadable.current;
        setNext({ place: next.place + 1, uri: loadable.current });
      }}
      onMessage={onMessage && (({ nativeEvent: { data, url } }) => onMessage({ data, url }))}
    />
  );
}

const isIPhone = device.platform === 'ios';

const likeABrowser = {
  allowsInlineMediaPlayback: true,
  allowsBackForwardNavigationGestures: true,
  setSupportMultipleWindows: false,
};

/** No page can forge its `location`. An iPhone wants a plain value at the end. */
function runnable(script: string, origin?: string) {
  const condition =
    origin === undefined ? 'true' : `window.location.origin === ${JSON.stringify(origin)}`;
  return `if (${condition}) (function () {\n${script}\n})(); true;`;
}
