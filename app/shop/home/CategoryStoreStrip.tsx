import { useCallback } from 'react';
import { FlatList } from 'react-native';
import type { NavigationOf } from '../../base/navigation/table';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { longList, rowsOfHeight } from '../../ui/lists/longList';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { locationsOfStore } from '../locationsOfStore';
import { StoreCard } from '../StoreCard';
import type { StoreRecord } from '../store/records';
import { SHOP_CARD_WIDTH } from '../tileSize';

interface Props {
  stores: readonly StoreRecord[];
  categoryId: string;
  categoryName?: string;
  onOfferPress: (store: StoreRecord) => void;
  navigation: NavigationOf;
}

export function CategoryStoreStrip({ stores, onOfferPress, navigation, ...category }: Props) {
  const scrolling = useScrollEvents({ horizontal: true });
  const showLocations = useCallback(
    (store: StoreRecord) => navigation.navigate('storeLocationsModal', locationsOfStore(store)),
    [navigation],
  );
  return (
    <FlatList
      {...scrolling}
      {...longList}
      windowSize={3}
      initialNumToRender={3}
      data={stores}
      keyExtractor={({ id }) => id}
      getItemLayout={tileLayout}
      renderItem={({ item, index }) => (
        <StoreCard
          {...category}
          item={item}
          position={index}
          context="homepage-tile"
          offerPress={onOfferPress}
          inStorePress={showLocations}
          style={atoms.mr2}
        />
      )}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[atoms.pt3, atoms.pl3, atoms.pr2]}
    />
  );
}

const tileLayout = rowsOfHeight(SHOP_CARD_WIDTH + atomSizes.mr2, atomSizes.pl3);
