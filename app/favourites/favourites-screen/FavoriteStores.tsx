import type { StoreRecord } from '../../shop/store/records';
import { FavoriteStoreCard } from './FavoriteStoreCard';
import { FavoritesEmpty } from './FavoritesEmpty';
import { TileGrid } from './TileGrid';

export const FavoriteStores = ({ stores }: { stores: readonly StoreRecord[] }) =>
  stores.length ? (
    <TileGrid
      items={stores}
      renderTile={(store, position) => (
        <FavoriteStoreCard store={store} position={position} context="stores" />
      )}
    />
  ) : (
    <FavoritesEmpty />
  );
