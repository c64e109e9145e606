import { changeHeartInList } from './changeHeartInList';
import { type Dispatch, dispatchForThisConsumer } from './dispatchForThisConsumer';
import { addProductFavoriteCache, removeFavoriteCache } from './store/actions';
import type { FavoriteRecord } from './store/records';

/** For a product with a `collectionId`; all other favourites go by `removeFavoriteRequest`. */
export function deleteProductFavoriteRequest(
  favorite: FavoriteRecord,
  dispatch: Dispatch,
  onRefused?: () => void,
) {
  const { collectionId: listId = '', entity } = favorite;
  const tell = dispatchForThisConsumer(dispatch);
  tell(removeFavoriteCache(favorite));
  changeHeartInList({ listId, productId: entity.id, isFull: false }, dispatch, () => {
    tell(addProductFavoriteCache(favorite));
    onRefused?.();
  });
}
