import { dismissKeyboard as closeKeyboard } from '../../platform/keyboard';
import type { WebViewHandle } from '../../platform/WebView';

/** Also for a field in the page, of which the app's own keyboard knows nothing. */
export function dismissKeyboard(view: { current: Pick<WebViewHandle, 'injectJavaScript'> | null }) {
  view.current?.injectJavaScript('document.activeElement && document.activeElement.blur()');
  closeKeyboard();
}
