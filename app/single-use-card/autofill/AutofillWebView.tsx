import { type Ref, useImperativeHandle, useRef } from 'react';
import {
  type PageMessage,
  WebView,
  type WebViewHandle,
  type WebViewProps,
} from '../../platform/WebView';
import type { AutofillCart, AutofillValues } from '../model/records';
import { readAddress } from '../readAddress';
import { fillScript, WATCH_SCRIPT } from './autofillScripts';
import { readAutofillMessage } from './readAutofillMessage';

export interface AutofillHandle extends WebViewHandle {
  /**
   * Only a page of this origin gets the values, and the profile with them. Unless the consumer has asked for it, what
   * they have changed stays.
   */
  triggerFormFill(payload: AutofillValues, origin: string, isAsked: boolean): void;
}

interface Props extends Omit<WebViewProps, 'ref' | 'onMessage'> {
  ref?: Ref<AutofillHandle>;
  autoFillProfile?: AutofillValues | null;
  /** After each change of the address, and whenever the page's fields change. */
  onFormDetected?: (fields: string[]) => void;
  /** A form that was filled may have lost its values. */
  onFormRedrawn?: () => void;
  onCartDetected?: (cart: AutofillCart) => void;
  onValuesCaptured?: (values: AutofillValues) => void;
}

/** A web view that watches its top page for forms and a cart, and fills a form when it is told to. */
export function AutofillWebView({
  ref,
  autoFillProfile,
  onFormDetected,
  onFormRedrawn,
  onCartDetected,
  onValuesCaptured,
  onAddressChange,
  ...rest
}: Props) {
  const view = useRef<WebViewHandle>(null);
  const page = useRef<{ origin?: string; fields?: string }>({});

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
    injectJavaScript: (script, origin) => view.current?.injectJavaScript(script, origin),
    triggerFormFill: (payload, origin, isAsked) =>
      view.current?.injectJavaScript(
        fillScript({ ...autoFillProfile, ...payload }, isAsked),
        origin,
      ),
  }));

  function onMessage({ data, url }: PageMessage) {
    const { origin } = page.current;
    const isHere = origin !== undefined && readAddress(url)?.origin === origin;
    const message = isHere && readAutofillMessage(data);
    if (!message) return;
    if (message.type === 'cartDetected') return onCartDetected?.(message.payload);
    if (message.type === 'valuesCaptured') return onValuesCaptured?.(message.payload);
    if (message.type === 'formRedrawn') return onFormRedrawn?.();
    // The page may notice a new form just as it is asked again.
    const { fields } = message.payload;
    if (page.current.fields === fields.join()) return;
    page.current.fields = fields.join();
    onFormDetected?.(fields);
  }

  return (
    <WebView
      {...rest}
      ref={view}
      onMessage={onMessage}
      onAddressChange={(change) => {
        page.current = { origin: readAddress(change.url)?.origin };
        onAddressChange?.(change);
        if (!change.loading) view.current?.injectJavaScript(WATCH_SCRIPT);
      }}
    />
  );
}
