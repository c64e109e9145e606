/*
 * Draws a translated text in bold white on a black pill; the caller gives its key.
 */
import { View } from 'react-native';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

export const PreferredPill = ({ I18nId }: { I18nId: string }) => (
  <View style={[atoms.bg_black, atoms.br4, atoms.ph2]}>
    <TLText I18nId={I18nId} style={[atoms.white, atoms.b, atoms.f7]} />
  </View>
);
