/*
 * Shows a web page inside the app, framed by a header, a progress line and, unless hidden, a
 * bottom bar. The web view reports its addresses to `useBrowserPage`, which supplies what the
 * header and the line draw, while `useFavoriteHeart` follows the same page for the heart. Messages
 * are heeded only from the origin that the view itself last reported, so an address must come
 * before a message counts. On closing, the opener is told first, and then the route goes back.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { isAndroid } from '../../base/platformHelpers';
import { FavoriteHeartButton } from '../../favourites/FavoriteHeartButton';
import {
  getShowFavoritesBrowserTooltip,
  getShowFavoritesInAppBrowser,
} from '../../favourites/store/selectors';
import { TolVenarIcon } from '../../icons/IconIndex';
import { type PageMessage, WebView, type WebViewHandle } from '../../platform/WebView';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { getIsAMerchantSPA } from '../../services/flags/store/selectors';
import type { LinkToOpen } from '../../services/links/openLinkingURL';
import { SnackBarHost } from '../../ui/snackBar/SnackBarHost';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { readAddress } from '../readAddress';
import { readPageMessage } from '../readPageMessage';
import { WhiteScreen } from '../WhiteScreen';
import { BrowserBottomBar } from './BrowserBottomBar';
import { BrowserHeader } from './BrowserHeader';
import { dismissKeyboard } from './dismissKeyboard';
import { FavoritesBrowserTooltip } from './FavoritesBrowserTooltip';
import { inAppBrowserMenu } from './inAppBrowserMenu';
import { KeyboardRoom } from './KeyboardRoom';
import { LoadProgress } from './LoadProgress';
import { menuText } from './menuActions';
import { LOCATION_SCRIPT } from './pageScripts';
import { reportLoadError } from './reportLoadError';
import { useBrowserPage } from './useBrowserPage';
import { useFavoriteHeart } from './useFavoriteHeart';

declare global {
  interface RouteParameters {
    inAppBrowser: Omit<LinkToOpen, 'url' | 'forceExternalBrowser'> & {
      url: string;
      logAmplitudeEvents?: boolean;
      /** In place of the menu. */
      onMenuPressHandler?: (view: WebViewHandle | null) => void;
    };
  }
}

type Props = ScreenProps<'inAppBrowser'>;

/** Opened by `openLinkingURL`. Another address begins another visit. */
export const TLInAppBrowser = (props: Props) => <Visit key={props.url} {...props} />;

function Visit({ navigation, url, hideBrowserMenuAndControls, ...params }: Props) {
  const { logAmplitudeEvents = false, amplitudeEventTag, amplitudeProperties } = params;
  const merchantId = params.merchantId ?? 0;
  // Fixed for the visit, so the mark and the snack bars don't come and go if parameters change
  // under the same address. Another address starts with its own answer, through the key above.
  const [isStore] = useState(Boolean(params.storeId));
  // The selector stands before `&&` because a hook must run on each render, with or without a
  // store. The tooltip depends on the heart, as it would otherwise point at nothing.
  const showHeart = useSelector(getShowFavoritesInAppBrowser(merchantId)) && isStore;
  const showTooltip = useSelector(getShowFavoritesBrowserTooltip) && showHeart;
  const isSinglePage = useSelector(getIsAMerchantSPA(merchantId));

  const view = useRef<WebViewHandle>(null);
  /** As the view itself reports it, whatever a page claims. */
  const origin = useRef<string>(undefined);
  // `close` can be passed above its text only because function declarations are hoisted; as a
  // `const` it would throw here.
  const { firstUrl, currentUrl, isOnItsWay, ...page } = useBrowserPage(view, close);
  const heart = useFavoriteHeart(view, { ...params, firstUrl, currentUrl, isOnItsWay });

  // A missing tag is dropped from the name: `Viewed - Web view`, but `Viewed - Sale Web view` with
  // the tag `Sale`.
  function logView(what: 'Viewed' | 'Dismissed') {
    const name = [what, '-', amplitudeEventTag, 'Web view'].filter(Boolean).join(' ');
    if (logAmplitudeEvents) ProductAnalytics.logEventWithProps(name, amplitudeProperties);
  }

  // A second call finds the route closed and does nothing, so the opener hears and the log notes
  // it once. `onBrowserClose` may navigate elsewhere, and `goBack` then still has to take this
  // route away.
  function close() {
    if (!navigation.isOpen()) return;
    logView('Dismissed');
    params.onBrowserClose?.();
    navigation.goBack();
  }

  // A handler from the opener replaces the whole menu, and the keyboard is then left to it; the
  // view it gets may be null. Otherwise the keyboard goes first, so as not to stand over the
  // sheet.
  function openMenu() {
    if (params.onMenuPressHandler) return params.onMenuPressHandler(view.current);
    dismissKeyboard(view);
    const actions = inAppBrowserMenu(view, url, logAmplitudeEvents && isStore);
    navigation.navigate('inAppBrowserBottomSheet', { actions });
  }

  // Without the check for a missing origin, an unreadable sender before the first page would
  // match, undefined against undefined. A `locationChange` may name another path of the same
  // origin, but not another site. Markup goes to the heart, which takes it once for each press.
  function onMessage({ data, url: sender }: PageMessage) {
    const { type, payload } = readPageMessage(data);
    const isHere = (address: string) => readAddress(address)?.origin === origin.current;
    if (typeof payload !== 'string' || !origin.current || !isHere(sender)) return;
    if (type === 'innerHTML') heart.takeMarkup(payload);
    if (type === 'locationChange' && isHere(payload)) page.showAddress(payload);
  }

  return (
    <WhiteScreen>
      <BrowserHeader
        {...page.header}
        hideMenuButton={hideBrowserMenuAndControls}
        onMenuPress={openMenu}
        onClosePress={close}
      />
      <LoadProgress {...page.progressLine} />
      <View style={atoms.flx_i}>
        <WebView
          {...page.webView}
          ref={view}
          source={{ uri: url }}
          script={isAndroid && isSinglePage ? LOCATION_SCRIPT : undefined}
          onAddressChange={({ url: address }) => {
            // An unreadable address leaves this undefined, and messages are then ignored until a
            // readable one comes.
            origin.current = readAddress(address)?.origin;
            page.showAddress(address);
          }}
          onLoadEnd={() => logView('Viewed')}
          onError={(description) => reportLoadError(description, url)}
          onMessage={onMessage}
        />
        {showTooltip && !hideBrowserMenuAndControls && <FavoritesBrowserTooltip />}
        {isStore && (
          <>
            <SnackBarHost channel="favorites" />
            <SnackBarHost channel="wishlist" />
            <SnackBarHost channel="loyalty" position="top" />
          </>
        )}
      </View>
      {!hideBrowserMenuAndControls && (
        <BrowserBottomBar
          centerContent={isStore && <PayLaterMark />}
          rightContent={
            showHeart && <FavoriteHeartButton iconV2 style={atoms.mr3} {...heart.button} />
          }
        />
      )}
      <KeyboardRoom isActive />
    </WhiteScreen>
  );
}

const PayLaterMark = () => (
  <View style={[atoms.flx_row, atoms.aic, atoms.bg_white, atoms.br4, atoms.ph3, atoms.pv2]}>
    <TolVenarIcon style={[atoms.mr2, { width: 20 }]} />
    <TLText style={[atoms.f6, atoms.b]}>{menuText('buyNowPayLaterTitle')}</TLText>
  </View>
);
