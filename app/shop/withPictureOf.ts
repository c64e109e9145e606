import type { CategoryStoreJoin, StoreRecord } from './store/records';

const tiles = new WeakMap<CategoryStoreJoin, { store: StoreRecord; tile: StoreRecord }>();

/** The store with its picture for one category: the same object until either changes, so that its tile is not redrawn. */
export function withPictureOf(join: CategoryStoreJoin, store: StoreRecord) {
  const known = tiles.get(join);
  if (known?.store === store) return known.tile;
  const tile = { ...store, mainImage: join.mainImage ?? store.mainImage };
  tiles.set(join, { store, tile });
  return tile;
}
