/*
 * Draws the collections as a sideways row of cards under a section heading. The list reports which
 * cards change visibility, that sets `animatedIndex`, and the index decides which card gets
 * `isAnimated`. A single collection is treated apart: its row doesn't scroll, and its heading
 * opens it directly.
 */
import { useCallback, useRef, useState } from 'react';
import { FlatList, type StyleProp, View, type ViewStyle, type ViewToken } from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { atoms } from '../../ui/theme/theme';
import { ShopSectionHeader } from '../ShopSectionHeader';
import type { ProductCollectionRecord } from './getCollectionDataPreview';
import { navigateToProductCollection } from './navigateToProductCollection';
import { ProductCollectionCard } from './ProductCollectionCard';
import { useCollections } from './useCollections';

/**
 * Kept outside the component because a `FlatList` doesn't accept a changed config once it is
 * mounted. As it waits for an interaction, nothing is reported before the first drag.
 */
const viewabilityConfig = { itemVisiblePercentThreshold: 75, waitForInteraction: true };

/** Only the card that last came into view moves. */
export function ProductCollectionShopRow({ style }: { style?: StyleProp<ViewStyle> }) {
  const navigation = useNavigation();
  const { collections = [], hasFailed } = useCollections();
  // The first card moves until the list reports a change.
  const [animatedIndex, setAnimatedIndex] = useState(0);
  const list = useRef<FlatList<ProductCollectionRecord>>(null);
  const scrolling = useScrollEvents({
    horizontal: true,
    // In a browser the list doesn't notice a drag by itself.
    onScrollBeginDrag: () => list.current?.recordInteraction(),
  });
  // The empty dependencies keep this the same function for good: `FlatList` throws when the
  // handler changes while it is mounted.
  const onViewableItemsChanged = useCallback(
    ({ changed }: { changed: ViewToken[] }) => setAnimatedIndex(changed[0]?.index ?? 0),
    [],
  );

  const [first, second] = collections;
  // Loading, failure and an empty reply all leave out the whole section, heading included.
  if (hasFailed || !first) return null;
  // With two or more collections the heading leads to the full list; with one, a list would only
  // add a step.
  const showAll = () =>
    second
      ? navigation.navigate('productCollectionListModal')
      : navigateToProductCollection(navigation, first);

  return (
    <View style={style}>
      <ShopSectionHeader
        categoryName={t('shop.productCollection.productCollectionCategoryTitle')}
        style={atoms.mt2}
        onPress={showAll}
      />
      <FlatList
        {...scrolling}
        ref={list}
        testID="collectionsRow"
        data={collections}
        extraData={animatedIndex}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <ProductCollectionCard
            collection={item}
            context="homepage"
            singular={!second}
            isAnimated={index === animatedIndex}
            style={atoms.mr2}
          />
        )}
        initialNumToRender={3}
        scrollEnabled={Boolean(second)}
        showsHorizontalScrollIndicator={false}
        viewabilityConfig={viewabilityConfig}
        onViewableItemsChanged={onViewableItemsChanged}
        contentContainerStyle={[atoms.pt3, atoms.pl3, atoms.pr2]}
      />
    </View>
  );
}
