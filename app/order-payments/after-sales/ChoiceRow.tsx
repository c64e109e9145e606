/*
 * Draws a bordered row with a translated text and a chevron, the whole of which can be pressed.
 * The text takes the free width, which keeps the chevron at the far end.
 */
import { TouchableOpacity } from 'react-native';
import { ChevronIconThin } from '../../icons/IconIndex';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';

/** One of the answers to a question; each leads on. */
export const ChoiceRow = ({ I18nId, onPress }: { I18nId: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={row} onPress={onPress}>
    <TLText I18nId={I18nId} style={[atoms.flx_i, atoms.f5, atoms.b]} />
    <ChevronIconThin size={20} color={palette.black} />
  </TouchableOpacity>
);

/**
 * Shared by all rows, so it is built once.
 */
const row = [atoms.flx_row, atoms.aic, atoms.mt3, atoms.pa3, atoms.ba, atoms.b__gray80, atoms.br3];
