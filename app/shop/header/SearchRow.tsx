/*
 * Draws the search row of the header in the state that `searchMode` names. At rest it is a button
 * that opens `searchContainer`; in search mode it is a real field whose text comes from Redux,
 * with typing and submitting passed to `useHeaderSearch`. The row does not switch itself: presses
 * navigate, and the parent hands in the mode. Both states share the `bar` style, so the bar keeps
 * its height and look across the switch.
 */
import { Animated, type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { NavigationOf } from '../../base/navigation/table';
import { isAndroid } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { Glyph } from '../../icons/Glyph';
import { MagnifyingGlassIcon } from '../../icons/IconIndex';
import { inOneLine } from '../../platform/inOneLine';
import { Field } from '../../ui/inputs/Field';
import { TLText } from '../../ui/text/TLText';
import { each, paddingSides } from '../../ui/theme/Atom';
import { TouchArea } from '../../ui/theme/TouchArea';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import { clearSearchResults } from '../store/searchActions';
import { getSearchQuery } from '../store/searchSelectors';
import { useFade } from './useFade';
import { useHeaderSearch } from './useHeaderSearch';

interface Props {
  navigation: NavigationOf;
  searchMode: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A bar at rest; a text field behind a chevron while the consumer searches. */
export function SearchRow({ navigation, searchMode, style }: Props) {
  const dispatch = useDispatch();
  const searchQuery = useSelector(getSearchQuery);
  const { onSearchTextChanged, doExplicitSearch } = useHeaderSearch(navigation);
  // Turns the fade value into the width of the back button's wrapper: 0 at rest, 15 halfway, 30 in
  // search mode. The end value must match the button's own width of 30; the wrapper clips the
  // button, so it is uncovered and not squeezed.
  const width = useFade(searchMode).interpolate({ inputRange: [0, 1], outputRange: [0, 30] });
  const placeholder = t('search.bar.placeholder');

  // Clears the search before leaving, then goes to `storeDirectory` by name, so the target does
  // not depend on which screen came before.
  function onBackButtonPressed() {
    dispatch(clearSearchResults());
    navigation.navigate('storeDirectory');
  }

  return (
    <View style={[atoms.flx_row, style]}>
      <Animated.View aria-hidden={!searchMode} style={[atoms.of_hidden, { width }]}>
        <ShopHeaderBackButton disabled={!searchMode} onPress={onBackButtonPressed} />
      </Animated.View>
      {searchMode ? (
        <View style={bar}>
          <Field
            autoFocus
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="search"
            blurOnSubmit={isAndroid}
            accessibilityLabel={placeholder}
            placeholder={placeholder}
            placeholderTextColor={palette.gray40}
            selectionColor={palette.midGray}
            value={searchQuery}
            style={[atoms.flx_i, atoms.h_100, atoms.f5, atoms.black]}
            onChangeText={onSearchTextChanged}
            onSubmitEditing={doExplicitSearch}
          />
          {searchQuery ? <ClearSearchButton /> : null}
        </View>
      ) : (
        <ShopSearchBar
          searchQuery={searchQuery}
          onPress={() => navigation.navigate('searchContainer')}
        />
      )}
    </View>
  );
}

/**
 * Stands in for the field at rest. Since no input is mounted then, each start of search mode
 * mounts a new `Field`, and its `autoFocus` puts the cursor there. An existing query is shown in
 * the normal colour, the placeholder in grey.
 */
const ShopSearchBar = ({ searchQuery, onPress }: { searchQuery: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} style={bar} onPress={onPress}>
    <MagnifyingGlassIcon size={18} style={atoms.mr2} />
    <TLText {...inOneLine} style={[atoms.flx_i, atoms.f5, !searchQuery && atoms.gray40]}>
      {searchQuery || t('search.bar.placeholder')}
    </TLText>
  </TouchableOpacity>
);

/**
 * Stays mounted at rest, inside a wrapper of zero width, so that it can slide in. `disabled` and
 * the wrapper's `aria-hidden` keep it out of reach until then.
 */
const ShopHeaderBackButton = (button: { disabled: boolean; onPress: () => void }) => (
  <TouchableOpacity
    {...button}
    accessibilityRole="button"
    accessibilityLabel={t('sharedComponents.spoken.back')}
    style={[atoms.jcc, { width: 30, height }]}
  >
    <Glyph name="chevron-left" size={1.3 * atomSizes.h1} color={palette.black} />
  </TouchableOpacity>
);

/**
 * Sends the same action as the back button but stays on the screen. The row mounts it while there
 * is a query, so it disappears at once, without fading out, when the text is gone.
 */
function ClearSearchButton() {
  const dispatch = useDispatch();
  const opacity = useFade(true, false);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t('sharedComponents.spoken.clearSearch')}
      style={atoms.ml2}
      onPress={() => dispatch(clearSearchResults())}
    >
      <TouchArea hitSlop={{ top: 10, right: 10, bottom: 10, left: 5 }} />
      <Animated.View style={[atoms.bg_darkGray, atoms.br4, each(paddingSides, 3), { opacity }]}>
        <Glyph name="minus" size={12} color={palette.white} />
      </Animated.View>
    </TouchableOpacity>
  );
}

/**
 * Shared by the bar and the back button, whose chevron is centred within this height; changing it
 * for one alone would put them out of line. The components above may use it because they read it
 * when they render, after the module has loaded.
 */
const height = 1.5 * atomSizes.h2;
const bar = [
  atoms.flx_i,
  atoms.flx_row,
  atoms.aic,
  atoms.bg_white,
  atoms.br3,
  { height, paddingLeft: 12, paddingRight: 12 },
];
