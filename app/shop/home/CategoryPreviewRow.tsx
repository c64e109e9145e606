import { memo } from 'react';
import { View } from 'react-native';
import type { NavigationOf } from '../../base/navigation/table';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { atomSizes } from '../../ui/theme/theme';
import { ShopSectionHeader } from '../ShopSectionHeader';
import type { StoreRecord } from '../store/records';
import { SHOP_CARD_HEIGHT } from '../tileSize';
import { CategoryStoreStrip } from './CategoryStoreStrip';
import type { HomeRow } from './getHomeRows';

interface Props extends HomeRow {
  navigation: NavigationOf;
  onOfferPress: (store: StoreRecord) => void;
}

const TITLE_HEIGHT = 32;

/** The home places its rows by this: what it measured would be out of date whenever a row above them comes late. */
export const heightOfRow = (stores: HomeRow['stores']) =>
  Math.ceil(
    1.4 * atomSizes.mt3 + TITLE_HEIGHT + atomSizes.pt3 + (stores.length ? SHOP_CARD_HEIGHT : 0),
  );

export const CategoryPreviewRow = memo(function CategoryPreviewRow({ category, ...strip }: Props) {
  const { id: categoryId, name: categoryName, position } = category;

  function showAll() {
    ProductAnalytics.logEventWithProps('ShopDirectory - Category List - View', {
      categoryName,
      categoryId,
      context: 'preview',
      position,
    });
    strip.navigation.navigate('categoryStoresList', {
      selectedCategory: category,
      context: 'category-preview',
    });
  }

  return (
    <View testID="categoryRow" style={{ height: heightOfRow(strip.stores) }}>
      <ShopSectionHeader
        categoryName={categoryName}
        style={{ height: TITLE_HEIGHT }}
        onPress={showAll}
      />
      <CategoryStoreStrip {...strip} categoryId={categoryId} categoryName={categoryName} />
    </View>
  );
});
