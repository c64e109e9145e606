import type { StyleProp, ViewStyle } from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import { handleOfferPress } from '../../shop/handleOfferPress';
import { locationsOfStore } from '../../shop/locationsOfStore';
import { StoreCard } from '../../shop/StoreCard';
import type { StoreRecord } from '../../shop/store/records';

interface Props {
  store: StoreRecord;
  position: number;
  context: string;
  style?: StyleProp<ViewStyle>;
}

/** A store's tile whose badges lead to its offer and its locations. */
export function FavoriteStoreCard({ store, ...rest }: Props) {
  const navigation = useNavigation();
  return (
    <StoreCard
      {...rest}
      item={store}
      categoryName="Favorites"
      offerPress={() => handleOfferPress(navigation, store)}
      inStorePress={() => navigation.navigate('storeLocationsModal', locationsOfStore(store))}
    />
  );
}
