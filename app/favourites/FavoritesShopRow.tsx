import { FlatList, View } from 'react-native';
import { useSelector } from 'react-redux';
import { createSelector } from 'reselect';
import { useNavigation } from '../base/navigation/useNavigation';
import { t } from '../i18n/translator';
import { useScrollEvents } from '../platform/useScrollEvents';
import { ProductAnalytics } from '../services/analytics/ProductAnalytics';
import { ProductCard } from '../shop/ProductCard';
import { ShopSectionHeader } from '../shop/ShopSectionHeader';
import { getProductItems } from '../shop/store/productSelectors';
import { getStoreItems } from '../shop/store/selectors';
import { longList } from '../ui/lists/longList';
import { atomSizes, atoms } from '../ui/theme/theme';
import { FavoriteStoreCard } from './favourites-screen/FavoriteStoreCard';
import { populateFavorites, sortByFavoriteCreatedAt } from './store/favoritesHelpers';
import { getFavoriteIndexKey } from './store/records';
import { getFavorites } from './store/selectors';

const getNewestFavorites = createSelector(
  getFavorites,
  getStoreItems,
  getProductItems,
  (favorites, storeItems, productItems) => {
    const { stores, products } = populateFavorites(favorites, storeItems, productItems);
    return sortByFavoriteCreatedAt([
      ...stores.map((record) => ({ kind: 'SHOP', record, favorite: record.favorite }) as const),
      ...products.map(
        (record) => ({ kind: 'PRODUCT', record, favorite: record.favorite }) as const,
      ),
    ]);
  },
);

/** For the shop home: favourite stores and products in one strip, or nothing. */
export function FavoritesShopRow() {
  const navigation = useNavigation();
  const favorites = useSelector(getNewestFavorites);
  const scrolling = useScrollEvents({});
  if (!favorites.length) return null;

  function showAll() {
    navigation.navigate('favorites', { context: 'homepage-viewall' });
    ProductAnalytics.logEvent('Favorites - Home - Click');
  }

  return (
    <View>
      <ShopSectionHeader categoryName={t('favorites.title')} onPress={showAll} />
      <FlatList
        {...longList}
        {...scrolling}
        horizontal
        testID="Favorites"
        data={favorites}
        initialNumToRender={3}
        showsHorizontalScrollIndicator={false}
        keyExtractor={({ kind, record }) => getFavoriteIndexKey(kind, record.id)}
        contentContainerStyle={[atoms.ph3, atoms.pt3, { columnGap: atomSizes.mr2 }]}
        renderItem={({ item, index }) =>
          item.kind === 'SHOP' ? (
            <FavoriteStoreCard store={item.record} position={index} context="homepage-tile" />
          ) : (
            <ProductCard product={item.record} position={index} categoryName="Favorites" />
          )
        }
      />
    </View>
  );
}
