/*
 * Shows an agreement in a web view, from an address or from HTML handed over by the screen that
 * navigates here. With neither, it shows an error and a way back.
 */
import { View } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';
import { TLWebView } from '../../ui/webview/TLWebView';

/**
 * Adds this route's parameters to the shared interface, which is where ScreenProps gets their
 * types. Both are optional, so the case of neither has to be handled below.
 */
declare global {
  interface RouteParameters {
    /** An address goes before the text. */
    tolvenarCardPPAContainer: { renderedPPAHtml?: string; renderedUrl?: string };
  }
}

/** The agreement of a purchase with the card. */
export function TolvenarCardPPAContainer({
  navigation,
  renderedPPAHtml,
  renderedUrl,
}: ScreenProps<'tolvenarCardPPAContainer'>) {
  // An empty string counts as missing, just like undefined.
  if (!renderedUrl && !renderedPPAHtml) {
    return (
      <SafeAreaView edges={['top']} style={page}>
        <View style={[atoms.flx_i, atoms.jcc, atoms.pa4]}>
          <TLCloseButton small onPress={() => navigation.goBack()} />
          <TLErrorText I18nId="errors.default2" style={atoms.tc} />
        </View>
      </SafeAreaView>
    );
  }
  return (
    <View style={page}>
      <TLWebView
        hideBack
        showClose
        options={[{ name: 'Purchase Agreement', url: renderedUrl ?? '' }]}
        htmlToRender={renderedUrl ? undefined : renderedPPAHtml}
      />
    </View>
  );
}

const page = [atoms.flx_i, atoms.bg_white];
