import { type Ref, useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import {
  type PageRequest,
  type PageState,
  WebView,
  type WebViewHandle,
} from '../../platform/WebView';
import { getIsOffline } from '../../services/device/store/selectors';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import { TLErrorText } from '../text/TLErrorText';
import { atoms, palette } from '../theme/theme';
import { isWithinLimit } from './isWithinLimit';

interface Props {
  ref?: Ref<WebViewHandle>;
  url: string;
  html?: string;
  isUnscaled?: boolean;
  domainLimit?: string;
  onShouldStartLoadWithRequest?: (request: PageRequest) => boolean;
  onChange: (state: PageState) => void;
  style?: StyleProp<ViewStyle>;
}

/** One tab's pages. They begin with the text or, without one, at the address. */
export function WebPage({
  ref,
  url,
  html,
  isUnscaled,
  domainLimit,
  onShouldStartLoadWithRequest,
  onChange,
  style,
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const isOffline = useSelector(getIsOffline);
  const [lackedConnection, setLackedConnection] = useState(false);

  function mayLoad(request: PageRequest) {
    if (onShouldStartLoadWithRequest?.(request) === false) return false;
    const { url: address, isTopFrame } = request;
    if (!domainLimit || !isTopFrame || isWithinLimit(address, domainLimit)) return true;
    openLinkingURL({ url: address });
    return false;
  }

  const enter = useEffectEvent(() => {
    onChange(resting);
    setIsOpen(html !== undefined || (url !== '' && mayLoad({ url, isTopFrame: true })));
  });
  useEffect(() => enter(), []);

  if (!isOpen) return <View style={atoms.flx_i} />;
  return (
    <WebView
      ref={ref}
      source={html === undefined ? { uri: url } : { html }}
      isUnscaled={isUnscaled}
      mayLoad={mayLoad}
      onChange={onChange}
      onError={() => setLackedConnection(isOffline)}
      renderLoading={renderLoading}
      renderError={lackedConnection ? renderNoConnection : undefined}
      style={[atoms.bg_transparent, style]}
    />
  );
}

export const resting: PageState = { canGoBack: false, canGoForward: false, loading: false };

const renderLoading = () => (
  <View style={[atoms.absolute_fill, atoms.aic, atoms.jcc]}>
    <ActivityIndicator size="large" color={palette.offBlack} />
  </View>
);

const renderNoConnection = () => (
  <View style={[atoms.absolute_fill, atoms.aic, atoms.jcc, atoms.ph3, atoms.bg_white]}>
    <TLErrorText I18nId="errors.noConnection" style={atoms.tc} />
  </View>
);
