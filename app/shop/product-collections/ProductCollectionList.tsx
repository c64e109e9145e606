/*
 * Lists the collections from `useCollections` in one scrolling column under a heading, with each
 * card's strip allowed to move. Until they have arrived, or when they have failed, `NoCollections`
 * takes the whole place.
 */
import { FlatList, View } from 'react-native';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { longList } from '../../ui/lists/longList';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { NoCollections } from './NoCollections';
import { ProductCollectionCard } from './ProductCollectionCard';
import { useCollections } from './useCollections';

export function ProductCollectionList() {
  const { collections, hasFailed } = useCollections();
  const scrolling = useScrollEvents({});
  // A failure wins even over collections already at hand; without a failure, missing ones mean
  // loading. An empty array passes, and leaves the heading above an empty list.
  if (hasFailed || !collections) return <NoCollections hasFailed={hasFailed} />;
  return (
    <View style={atoms.flx_i}>
      <TLText
        accessibilityRole="header"
        I18nId="shop.productCollection.productCollectionCategoryTitle"
        style={[atoms.f3, atoms.b, atoms.mh3, atoms.mb3]}
      />
      <FlatList
        {...scrolling}
        {...longList}
        data={collections}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <ProductCollectionCard
            collection={item}
            context="collection-all"
            isAnimated
            style={atoms.mb3}
          />
        )}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={atoms.aic}
      />
    </View>
  );
}
