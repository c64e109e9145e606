import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { isPinSuccessPage } from '../../services/links/serviceSites';
import { atoms } from '../../ui/theme/theme';
import { TLWebView } from '../../ui/webview/TLWebView';
import { getPinPageUrl } from './getPinPageUrl';
import type { PinRouteParameters } from './PinRouteParameters';

/** The issuer's own page. That it leads on to our web site is the only sign that the PIN is set. */
export function TolvenarCardPinWebViewContainer({ successCallback }: PinRouteParameters) {
  const url = useSelector(getPinPageUrl);

  function watchLoad(load: { url: string }) {
    if (isPinSuccessPage(load.url)) successCallback();
    return true;
  }

  return (
    <SafeAreaView edges={['bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <View style={[atoms.flx_i, atoms.ph2]}>
        <TLWebView
          key={url}
          options={[{ name: 'Set PIN for Card', url }]}
          onShouldStartLoadWithRequest={watchLoad}
        />
      </View>
    </SafeAreaView>
  );
}
