/*
 * Draws the category menu as one scrolling list, with a title bar and close button pinned above
 * the rows. The categories and the navigation flag come from Redux, and a change in either redraws
 * the list. Each row gets `navigation` and looks after its own opening and its own presses, so the
 * screen itself handles no choice of category; it only closes through `navigation.dismiss`.
 */
import { FlatList, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { TolVenarIcon } from '../../icons/IconIndex';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { getNavigationV3Enabled } from '../../services/flags/store/selectors';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { getCategories } from '../store/categorySelectors';
import { CategoryRow, GROWTH, menuText } from './CategoryRow';

export function CategoriesMenuScreen({ navigation }: ScreenProps<'categoriesMenuRoot'>) {
  const categories = useSelector(getCategories);
  // With the flag off, the sub-categories of a row begin with a line for the whole category; with
  // it on, that line is left out.
  const isNavigationV3 = useSelector(getNavigationV3Enabled);
  const scrolling = useScrollEvents({});
  return (
    <SafeAreaView edges={['top', 'bottom']} style={atoms.flx_i}>
      <View style={[atoms.flx_i, atoms.pa3]}>
        <FlatList
          {...scrolling}
          data={categories}
          keyExtractor={({ name, id }) => name ?? id}
          renderItem={({ item }) => (
            <CategoryRow
              navigation={navigation}
              category={item}
              withAllCategoryItem={!isNavigationV3}
            />
          )}
          initialNumToRender={13}
          showsVerticalScrollIndicator={false}
          stickyHeaderIndices={[0]}
          ListHeaderComponent={
            <View style={header}>
              <TLText
                accessibilityRole="header"
                I18nId="categories.menu"
                maxFontSizeMultiplier={GROWTH}
                style={[menuText, atoms.b, atoms.flx_i, atoms.pv1]}
              />
              <TLCloseButton
                relative
                type="thicker"
                color={palette.black}
                accessibilityLabel="Close Button"
                onPress={navigation.dismiss}
              />
            </View>
          }
          ListFooterComponent={<TolVenarIcon style={[atoms.w3, atoms.mt3]} />}
        />
      </View>
    </SafeAreaView>
  );
}

/**
 * The list header is the first child of the scroll content, so `stickyHeaderIndices={[0]}` pins
 * it. Rows pass beneath it while it is pinned, and without a background of its own they would show
 * through.
 */
const header = [
  atoms.flx_row,
  atoms.aic,
  atoms.jcsb,
  atoms.bg_primary,
  atoms.b__black,
  { minHeight: 48, borderBottomWidth: 1.25 },
];
