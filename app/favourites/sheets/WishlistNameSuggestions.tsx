/*
 * Shows ideas for a list's name as chips and passes the translated text of the tapped one to
 * `onPress`.
 */
import { TouchableOpacity, View } from 'react-native';
import { t, textNames } from '../../i18n/translator';
import { TLText } from '../../ui/text/TLText';
import { sizeHelpers } from '../../ui/theme/sizeHelpers';
import { atoms } from '../../ui/theme/theme';

/**
 * The texts under this key must be numbered from 0 without a gap, since only their position is
 * used: three entries are read as `name0`, `name1` and `name2`.
 */
const SUGGESTIONS = 'favorites.wishlists.listNamingSuggestions';

/**
 * The text is also the React key, so the suggestions within one language have to differ.
 */
export const WishlistNameSuggestions = ({ onPress }: { onPress: (name: string) => void }) => (
  <View style={sizeHelpers.getMarginTop()}>
    <TLText I18nId="favorites.wishlists.listNamingSuggestionsTitle" style={[atoms.f6, atoms.b]} />
    <View style={[atoms.flx_row, atoms.flx_wrap]}>
      {textNames(SUGGESTIONS)
        .map((_, index) => t(`${SUGGESTIONS}.name${index}`))
        .map((name) => (
          <TouchableOpacity
            key={name}
            accessibilityRole="button"
            style={chip}
            onPress={() => onPress(name)}
          >
            <TLText style={atoms.f6}>{name}</TLText>
          </TouchableOpacity>
        ))}
    </View>
  </View>
);

const chip = [atoms.bg_gray96, atoms.br5, atoms.ph3, atoms.pv2, atoms.mt2, atoms.mr2];
