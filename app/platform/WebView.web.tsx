import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { openUrl } from './links';
import { phonePart } from './phonePart';
import type { PageState, WebViewProps } from './WebView';

/**
 * A frame. Of a page on another site the browser tells only that it has loaded. Those of the local service also say
 * where they are, and ask before they follow a link.
 */
export function WebView({ ref, source, mayLoad, onChange, renderLoading, style }: WebViewProps) {
  const isText = 'html' in source;
  const frame = useRef<HTMLIFrameElement>(null);
  const shown = useRef(isText ? '' : source.uri);
  const [startsOffline] = useState(() => !isText && isOffline());
  const [hasFailed, setHasFailed] = useState(startsOffline);
  const [isFirst, setIsFirst] = useState(!startsOffline);
  const state = useRef<PageState>({ canGoBack: false, canGoForward: false, loading: isFirst });
  const isLeaving = useRef(false);

  function tell(change: Partial<PageState>) {
    state.current = { ...state.current, ...change };
    onChange(state.current);
  }

  function isAllowed(url: string) {
    if (url !== shown.current && !mayLoad({ url, isTopFrame: true })) return false;
    shown.current = url;
    return true;
  }

  function follow(url: string) {
    if (!/^https?:/i.test(url)) return openUrl(url);
    if (!isAllowed(url)) return;
    if (isOffline()) return setHasFailed(true);
    frame.current?.contentWindow?.postMessage({ to: 'webViewPage', type: 'open', url }, '*');
    isLeaving.current = true;
    tell({ loading: true });
  }

  function onLoad() {
    setIsFirst(false);
    setHasFailed(startsOffline);
    // Unless the new page knows better.
    if (isLeaving.current) tell({ canGoBack: true, canGoForward: false });
    isLeaving.current = false;
    tell({ loading: false });
  }

  const onMessage = useEffectEvent(({ source: sender, origin, data }: MessageEvent) => {
    if (sender !== frame.current?.contentWindow || !isPageMessage(data)) return;
    const page = data.type === 'asks' ? shown.current : data.url;
    if (origin !== (isText ? 'null' : new URL(page).origin)) return;
    if (data.type === 'asks') return follow(data.url);
    const { url, canGoBack, canGoForward } = data;
    // A form or a redirect leads on without asking.
    if (isAllowed(url)) tell({ canGoBack, canGoForward, loading: false });
    else if (canGoBack) history.back();
    else if (frame.current) frame.current.src = 'about:blank';
  });
  const begin = useEffectEvent(() => onChange(state.current));
  useEffect(() => {
    const listener = (event: MessageEvent) => onMessage(event);
    addEventListener('message', listener);
    begin();
    return () => removeEventListener('message', listener);
  }, []);

  // The frame's moves are the last ones in the window's own history. One step too many would take the app away.
  useImperativeHandle(ref, () => ({
    goBack() {
      if (!state.current.canGoBack) return;
      history.back();
      tell({ canGoBack: false, canGoForward: true, loading: true });
    },
    goForward() {
      if (!state.current.canGoForward) return;
      history.forward();
      tell({ canGoBack: true, canGoForward: false, loading: true });
    },
  }));

  const page = isText
    ? { srcDoc: source.html, sandbox: 'allow-scripts' } // on its own it would have the app's rights
    : { src: startsOffline ? undefined : source.uri };
  return (
    <View style={[fill, style]}>
      <iframe
        ref={frame}
        title="Web page"
        {...page}
        style={{ flex: 1, border: 0 }}
        onLoad={onLoad}
      />
      {isFirst && renderLoading()}
      {hasFailed && (
        <View style={failure}>
          <Text>Error loading page</Text>
        </View>
      )}
    </View>
  );
}

/** What pages tell. */
type PageMessage =
  | { type: 'asks'; url: string }
  | { type: 'shows'; url: string; canGoBack: boolean; canGoForward: boolean };

const isPageMessage = (data: unknown): data is PageMessage =>
  typeof data === 'object' &&
  data !== null &&
  'from' in data &&
  data.from === 'webViewPage' &&
  'url' in data &&
  typeof data.url === 'string' &&
  URL.canParse(data.url);

const isOffline = () => !phonePart('network').state.get().isConnected;

const { fill, failure } = StyleSheet.create({
  fill: { flex: 1 },
  failure: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
});
