/*
 * Keeps one set of product records, the ids listed for each category, and the favourite mark on
 * each product. The actions for adding and removing favourites also serve other kinds of entity,
 * so those cases act only on the type 'PRODUCT'. A mark changes as soon as the request goes out
 * and is changed back if the request fails.
 */
import * as favourites from '../../favourites/store/actions';
import type { FavoriteRecord } from '../../favourites/store/records';
import { byId, resourcesOf } from './documents';
import { type Failure, noFailure, plainFailureOf } from './failures';
import {
  markAllInDict,
  markExactly,
  markInDict,
  transformResponseToFavorites,
} from './favoriteMarks';
import * as products from './productActions';
import type { Keyed, ProductRecord } from './records';
import type { ShopAction } from './ShopAction';
import { shapeProductResponse } from './shapeProductResponse';

interface ProductsState extends Failure {
  items: Keyed<ProductRecord>;
  /** By category. */
  fetchedIds: Keyed<readonly string[]>;
  /**
   * By category as well. An entry is missing until the first success, and a failure does not set
   * it.
   */
  hasDoneFirstFetch: Keyed<boolean>;
  /**
   * One flag for all categories, unlike the two maps above.
   */
  isFetching: boolean;
}

declare global {
  interface StoreState {
    products: ProductsState;
  }
}

export const initialState: ProductsState = {
  items: {},
  fetchedIds: {},
  hasDoneFirstFetch: {},
  isFetching: false,
  ...noFailure,
};

export function productsReducer(state = initialState, action: ShopAction): ProductsState {
  // `refused` is the payload of an add request that failed, and tells which mark to take off
  // again.
  const { favorite, payload, addFavoriteRequestPayload: refused } = action;
  switch (action.type) {
    case products.LIST_CATEGORY_PRODUCTS_REQUEST:
      return { ...state, ...noFailure, isFetching: true };
    case products.LIST_CATEGORY_PRODUCTS_SUCCESS:
      return { ...state, ...listed(state, action), isFetching: false };
    case products.LIST_CATEGORY_PRODUCTS_FAILURE:
      return { ...state, ...plainFailureOf(action), isFetching: false };

    case favourites.FETCH_FAVORITES_SUCCESS: {
      const favorites = transformResponseToFavorites(action.data?.data);
      return { ...state, items: markExactly(state.items, favorites, 'PRODUCT') };
    }
    case products.UPDATE_PRODUCT_FAVORITE:
    case favourites.ADD_FAVORITE_REQUEST:
      // The product need not be in `items` yet. The record made here replaces an earlier one
      // whole, and `favorite` stands last so that it wins over one inside the entity.
      return payload?.type === 'PRODUCT'
        ? {
            ...state,
            items: {
              ...state.items,
              [payload.id]: { id: payload.id, ...payload.entity, favorite },
            },
          }
        : state;
    case favourites.ADD_FAVORITE_FAILURE:
      // A failure without an `error` leaves the mark on.
      return action.error && refused?.type === 'PRODUCT' ? mark(state, refused.id, null) : state;
    case favourites.REMOVE_FAVORITE_REQUEST:
    case favourites.REMOVE_FAVORITE_CACHE:
      return favorite?.type === 'PRODUCT' ? mark(state, favorite.entity.id, null) : state;
    case favourites.REMOVE_FAVORITE_FAILURE:
      // The action still carries the whole favourite, so the mark comes back as it was before the
      // removal.
      return action.error && favorite?.type === 'PRODUCT'
        ? mark(state, favorite.entity.id, favorite)
        : state;
    case favourites.ADD_PRODUCT_FAVORITE_CACHE:
      // Can only set a mark: a payload without a favourite changes nothing.
      return payload?.favorite ? mark(state, payload.id, payload.favorite) : state;

    default:
      return state;
  }
}

function listed(state: ProductsState, { category, data, favorites = {} }: ShopAction) {
  // Without a category there is no key to file the ids under, so the answer merely ends the
  // fetching.
  if (!category) return {};
  // New records take the place of held ones with the same id, so the marks are applied after the
  // merge. Applied before, they would be overwritten.
  const records = resourcesOf(data).map(shapeProductResponse);
  return {
    items: markAllInDict({ ...state.items, ...byId(records) }, Object.values(favorites), 'PRODUCT'),
    fetchedIds: { ...state.fetchedIds, [category.id]: records.map(({ id }) => id) },
    hasDoneFirstFetch: { ...state.hasDoneFirstFetch, [category.id]: true },
  };
}

const mark = (state: ProductsState, id: string | number, favorite: FavoriteRecord | null) => ({
  ...state,
  items: markInDict(state.items, id, favorite),
});
