import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';
import type { WebViewProps } from './WebView';
import { createFrameView, type Look } from './web-view/createFrameView';

/** A frame. It shows the invented sites from the local service, but tells only of their invented addresses. */
export function WebView(props: WebViewProps) {
  const { ref, source, renderLoading, renderError = renderFailure, style } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });
  const [{ src, cover }, setLook] = useState<Look>({ cover: 'loading' });
  const [view] = useState(() =>
    createFrameView({
      props: () => latest.current,
      frame: () => frame.current,
      draw: (change) => setLook((look) => ({ ...look, ...change })),
    }),
  );
  useImperativeHandle(ref, () => view.handle, [view]);

  useEffect(() => {
    addEventListener('message', view.onWindowMessage);
    const stop = untilRestart(phonePart('webView').processEnded.listen(view.onProcessEnd));
    return () => {
      removeEventListener('message', view.onWindowMessage);
      stop();
      view.close();
    };
  }, [view]);

  const uri = 'uri' in source ? source.uri : undefined;
  useEffect(() => view.open(uri), [view, uri]);

  const page =
    'html' in source
      ? { srcDoc: source.html, sandbox: 'allow-scripts' } // on its own it would have the app's rights
      : src && { src };
  return (
    <View style={[fill, style]}>
      {page ? (
        <iframe
          ref={frame}
          title="Web page"
          {...page}
          style={{ flex: 1, border: 0 }}
          onLoad={view.onFrameLoad}
        />
      ) : null}
      {cover === 'loading' && renderLoading?.()}
      {cover === 'failed' && renderError()}
      {cover === 'blank' && <View style={white} />}
    </View>
  );
}

const renderFailure = () => (
  <View style={white}>
    <Text>Error loading page</Text>
  </View>
);

const { fill, white } = StyleSheet.create({
  fill: { flex: 1 },
  white: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
});
