import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';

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

export interface WebViewHandle {
  goBack(): void;
  goForward(): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: { uri: string } | { html: string };
  /** Asked before each page that follows the first; with false the page before stays. */
  mayLoad: (request: PageRequest) => boolean;
  onChange: (state: PageState) => void;
  /** Lies over the view until the first page is there. */
  renderLoading: () => ReactElement;
  style?: StyleProp<ViewStyle>;
}

/** Shows web pages, which run their scripts but reach nothing of the app. */
export function WebView({ ref, source, mayLoad, onChange, renderLoading, style }: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  const shown = useRef('uri' in source ? source.uri : undefined);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
  }));

  const tell = ({ canGoBack, canGoForward, loading }: PageState) =>
    onChange({ canGoBack, canGoForward, loading });

  function isAllowed(request: PageRequest & PageState) {
    const { url, isTopFrame = true } = request; // Android leaves it out
    const isOwnText = 'html' in source && !/^https?:/i.test(url);
    if (isOwnText || url === shown.current) return true;
    const isLoading = mayLoad({ url, isTopFrame });
    if (!isTopFrame) return isLoading;
    if (isLoading) shown.current = url;
    else tell({ ...request, loading: false }); // the system says nothing more of this load
    return isLoading;
  }

  return (
    <NativeWebView
      ref={view}
      source={source}
      style={style}
      domStorageEnabled
      mixedContentMode="never"
      startInLoadingState
      renderLoading={renderLoading}
      onShouldStartLoadWithRequest={isAllowed}
      onLoadStart={({ nativeEvent }) => {
        if (isAllowed({ ...nativeEvent, isTopFrame: true })) return;
        // Android loads the answer to a form without asking.
        view.current?.stopLoading();
        view.current?.goBack();
      }}
      onLoadProgress={({ nativeEvent }) => tell(nativeEvent)}
      onLoadEnd={({ nativeEvent }) => tell({ ...nativeEvent, loading: false })}
    />
  );
}
