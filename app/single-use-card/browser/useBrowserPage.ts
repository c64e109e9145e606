import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { dispatch } from '../../base/workflows/dispatch';
import { CONSUMER_IS_ACTIVE } from '../../login/store/actions';
import { onBackButton } from '../../platform/backButton';
import type { PageRequest, PageState, WebViewHandle } from '../../platform/WebView';
import { isDeepLink, openDeepLink } from '../../services/links/deepLinks';
import { isTolVenarLink } from '../../services/links/serviceSites';
import { useSlide } from '../../ui/animation/useSlide';
import { type PageAddress, readAddress } from '../readAddress';

type View = RefObject<Pick<WebViewHandle, 'goBack' | 'goForward'> | null>;

const resting: PageState = { canGoBack: false, canGoForward: false, loading: false };

/** What both browsers know of their page, as properties for header, progress line and web view. */
export function useBrowserPage(view: View, close: () => void) {
  const [{ canGoBack, canGoForward, loading }, onChange] = useState(resting);
  const [progress, onProgress] = useState(0);
  const [addresses, setAddresses] = useState<{ first: PageAddress; current: PageAddress }>();
  const [ownPage, setOwnPage] = useState<PageAddress>();
  const [isOnItsWay, setIsOnItsWay] = useState(false);
  const known = addresses?.current ?? ownPage;
  const shown = isOnItsWay ? undefined : known;
  const opacity = useSlide(known !== undefined, { duration: 700 });

  /**
   * The service's own pages and what is no web address leave a shop's standing. No stranger's page does. Without an
   * address the next page is on its way.
   */
  function showAddress(url?: string) {
    setIsOnItsWay(url === undefined);
    const current = readAddress(url);
    // A page that loads itself anew does so with nobody there, too.
    if (current && current.href !== known?.href) dispatch({ type: CONSUMER_IS_ACTIVE });
    if (url && isTolVenarLink(url)) setOwnPage(current);
    else if (current) setAddresses((before) => ({ first: before?.first ?? current, current }));
  }

  // Closing may lead elsewhere: the app would then go back from there.
  const onBackKey = useEffectEvent(() => {
    if (canGoBack) view.current?.goBack();
    else close();
    return true;
  });
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? onBackButton(() => onBackKey()) : undefined), [isFocused]);

  return {
    firstUrl: addresses?.first.href ?? '',
    currentUrl: addresses?.current.href ?? '',
    isOnItsWay,
    showAddress,
    header: {
      protocol: shown?.protocol ?? '',
      hostname: shown?.hostname.replace(/^www\./, '') ?? '',
      opacity,
      canGoBack,
      canGoForward,
      onBackPress: () => view.current?.goBack(),
      onForwardPress: () => view.current?.goForward(),
    },
    progressLine: { loading, progress },
    webView: { isBrowser: true, mayLoad, onChange, onProgress },
  };
}

/** A page of the app opens on its own screen, but not for a frame: an advertisement would end the visit. */
function mayLoad({ url, isTopFrame }: PageRequest) {
  if (!isDeepLink(url)) return true;
  if (isTopFrame) openDeepLink(url);
  return false;
}
