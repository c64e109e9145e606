/*
 * Shows the products of one collection in two columns, with a snack bar for favourites below. The
 * route brings the title, the description and the product ids, while the products themselves are
 * looked up in the reply of `useCollections`. Each is shaped for `ProductCard` and joined with its
 * favourite from the store.
 */
import { useMemo } from 'react';
import { FlatList, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { getFavoriteIndexKey } from '../../favourites/store/records';
import { getFavorites } from '../../favourites/store/selectors';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { longList } from '../../ui/lists/longList';
import { SnackBarHost } from '../../ui/snackBar/SnackBarHost';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { ProductCard } from '../ProductCard';
import { shapeProductResponse } from '../store/shapeProductResponse';
import type { ProductCollectionRecord } from './getCollectionDataPreview';
import { NoCollections } from './NoCollections';
import { useCollections } from './useCollections';

declare global {
  interface RouteParameters {
    /**
     * Neither the id nor the position is needed here: the products are found by `productIds`.
     */
    productCollectionModal: Omit<ProductCollectionRecord, 'id' | 'position'>;
  }
}

export function ProductCollectionModal({
  title,
  description,
  productIds,
}: ScreenProps<'productCollectionModal'>) {
  const { collections, included, hasFailed } = useCollections();
  const favorites = useSelector(getFavorites);
  const scrolling = useScrollEvents({});
  // The order is that of `included`, not of `productIds`, and an id without a product there is
  // left out. With P1, P2, P3 included and the ids P3, P1, the list shows P1, P3. A change of the
  // favourites builds the list anew, so the cards follow it.
  const products = useMemo(
    () =>
      (included ?? [])
        .filter(({ id }) => productIds.includes(id))
        .map((product) => ({
          ...shapeProductResponse(product),
          favorite: favorites[getFavoriteIndexKey('PRODUCT', product.id)],
        })),
    [included, productIds, favorites],
  );

  // Stands below `useMemo`, since a hook may not be skipped between drawings. That is why the list
  // above has to cope with a reply that isn't there yet.
  if (hasFailed || !collections) return <NoCollections hasFailed={hasFailed} />;
  return (
    <View style={atoms.flx_i}>
      <FlatList
        {...scrolling}
        {...longList}
        data={products}
        numColumns={2}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <ProductCard product={item} position={index} collectionName={title} />
        )}
        ListHeaderComponent={
          <View style={atoms.mb3}>
            <TLText accessibilityRole="header" numberOfLines={2} style={[atoms.f3, atoms.b]}>
              {title}
            </TLText>
            <TLText style={[atoms.f6, atoms.gray40]}>{description}</TLText>
          </View>
        }
        showsVerticalScrollIndicator={false}
        columnWrapperStyle={[atoms.jcsb, atoms.mb3]}
        contentContainerStyle={atoms.ph3}
      />
      <SnackBarHost channel="favorites" containerStyle={atoms.mb3} />
    </View>
  );
}
