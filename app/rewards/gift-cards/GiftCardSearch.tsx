/*
 * Draws the search box for gift cards: a field, an icon and a clear button. The text belongs to
 * the parent, which gets each change through onChange, so nothing is stored or filtered here.
 * Searches are logged when the field is submitted or loses focus, not per keystroke.
 */
import { TouchableOpacity, View } from 'react-native';
import { isAndroid } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { MagnifyingGlassIcon } from '../../icons/IconIndex';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { Field } from '../../ui/inputs/Field';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';

interface Props {
  searchTerm: string;
  onChange: (searchTerm: string) => void;
}

export function GiftCardSearch({ searchTerm, onChange }: Props) {
  const placeholder = t('loyaltyV2.giftCards.search.placeholder');
  // Returns a handler bound to one action name. It is made anew on each render, so it logs the
  // term as it stands then.
  const log = (submitAction: string) => () => {
    if (!searchTerm) return;
    ProductAnalytics.logEventWithProps('Loyalty - Gift cards screen - Search', {
      searchTerm,
      submitAction,
    });
  };
  // On Android a submit also gives up the focus, so one search there can log both actions. The
  // clear label turns white when there is nothing to clear but keeps its place, so the field does
  // not change width.
  return (
    <View style={box}>
      <MagnifyingGlassIcon size={20} />
      <Field
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={palette.gray50}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
        blurOnSubmit={isAndroid}
        style={[field, atoms.f5, atoms.black]}
        value={searchTerm}
        onChangeText={onChange}
        onSubmitEditing={log('submitted')}
        onBlur={log('onBlur')}
      />
      <TouchableOpacity accessibilityRole="button" style={atoms.pa3} onPress={() => onChange('')}>
        <TLText style={[atoms.f7, atoms.b, searchTerm ? atoms.gray40 : atoms.white]}>
          {t('loyaltyV2.giftCards.search.clear').toUpperCase()}
        </TLText>
      </TouchableOpacity>
    </View>
  );
}

const box = [
  atoms.flx_row,
  atoms.aic,
  atoms.ba,
  atoms.b__gray80,
  atoms.br4,
  atoms.pl3,
  { height: 64 },
];
const field = [atoms.flx_i, atoms.ass, atoms.ml2];
