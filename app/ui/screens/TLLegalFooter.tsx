/*
 * Puts the links to the terms and to the privacy document side by side, with a bar between them. A
 * press passes the document's screen name to the function from `useOpenDocument`.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useOpenDocument } from '../../i18n/legal/useOpenDocument';
import { TLBlueLink } from '../text/TLBlueLink';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';

/** Links to the legal documents. */
export function TLLegalFooter({ style }: { style?: StyleProp<ViewStyle> }) {
  const open = useOpenDocument();
  // The bar is hidden from screen readers, as it is mere decoration.
  return (
    <View style={[atoms.flx_row, atoms.flx_wrap, atoms.aic, style]}>
      <TLBlueLink I18nId="sharedComponents.terms" onPress={() => open('termsWebView')} />
      <View aria-hidden>
        <TLText style={[atoms.f6, atoms.mh1]}>|</TLText>
      </View>
      <TLBlueLink I18nId="sharedComponents.privacy" onPress={() => open('privacyWebView')} />
    </View>
  );
}
