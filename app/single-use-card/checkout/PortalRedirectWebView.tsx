import { useRef, useState } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { showAlert } from '../../platform/alert';
import { canOpenUrl, openUrl } from '../../platform/links';
import {
  type PageMessage,
  type PageRequest,
  WebView,
  type WebViewHandle,
} from '../../platform/WebView';
import { decode, getUrlVars } from '../../services/links/linkQuery';
import { recordError } from '../../services/reporting/errors';
import { TLActivityIndicator } from '../../ui/loading/TLActivityIndicator';
import { atoms } from '../../ui/theme/theme';
import { readPageMessage } from '../readPageMessage';
import { WhiteScreen } from '../WhiteScreen';

declare global {
  interface RouteParameters {
    portalRedirectWebView: {
      redirectCheckoutUrl: string;
      redirectConfirmUrl: string;
      redirectCancelUrl: string;
      token: string;
      singleUseCardToken: string;
      amount: string;
    };
  }
}

const NEW_TAB_SCRIPT = `
  document.addEventListener('click', function (event) {
    var element = event.target;
    var parent = element.parentElement || {};
    if (element.target !== '_blank' && parent.target !== '_blank') return;
    event.preventDefault();
    var message = { type: 'newTabLink', payload: element.href || parent.href };
    window.ReactNativeWebView.postMessage(JSON.stringify(message));
  });
`;

/** The service's page on which the consumer approves the purchase. Its two ways out never load. */
export function PortalRedirectWebView({
  navigation,
  redirectCheckoutUrl,
  redirectConfirmUrl,
  redirectCancelUrl,
  token,
  singleUseCardToken,
  amount,
}: ScreenProps<'portalRedirectWebView'>) {
  const view = useRef<WebViewHandle>(null);
  const [uri, setUri] = useState(redirectCheckoutUrl);

  function mayLoad({ url, isTopFrame }: PageRequest) {
    const isApproved = isTopFrame && url.startsWith(redirectConfirmUrl);
    const isCancelled = isTopFrame && url.startsWith(redirectCancelUrl);
    if (isApproved && navigation.isOpen()) {
      const ppaConfirmToken = decode(getUrlVars(url.replace(/#.*/, '')).ppaConfirmToken ?? '');
      const tokens = { token, singleUseCardToken, ppaConfirmToken };
      navigation.navigate('ghostCardConfirmCheckout', { amount, tokens });
    }
    if (isCancelled) navigation.goBack();
    return !isApproved && !isCancelled;
  }

  function askWhatNext() {
    const text = (name: string) => t(`ghostCard.portalRedirectWebView.${name}`);
    showAlert(text('errorTitle'), text('errorMessage'), [
      { text: text('cancel'), style: 'destructive', onPress: () => navigation.goBack() },
      { text: text('retry'), onPress: () => view.current?.reload() },
    ]);
  }

  return (
    <WhiteScreen>
      <View style={[atoms.flx_i, atoms.mt2]}>
        <WebView
          ref={view}
          source={{ uri }}
          script={NEW_TAB_SCRIPT}
          mayLoad={mayLoad}
          onMessage={openNewTabOutside}
          onError={askWhatNext}
          onProcessEnd={(url) => {
            view.current?.reload();
            setUri(url);
          }}
          renderLoading={renderLoading}
          renderError={renderError}
        />
      </View>
    </WhiteScreen>
  );
}

function openNewTabOutside({ data }: PageMessage) {
  const { type, payload: url } = readPageMessage(data);
  if (type !== 'newTabLink' || typeof url !== 'string' || !/^(https?|mailto|tel):/i.test(url))
    return;
  canOpenUrl(url)
    .then((canOpen) => (canOpen ? openUrl(url) : undefined))
    .catch(recordError);
}

const cover = [atoms.absolute_fill, atoms.aic, atoms.jcc, atoms.bg_white];
const renderError = () => <View style={cover} />;
const renderLoading = () => (
  <View style={cover}>
    <TLActivityIndicator />
  </View>
);
