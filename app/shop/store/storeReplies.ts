/*
 * Turns replies about stores into changes of the stores' slice. Resources are shaped into flat
 * records and put among `items`, where `mergedInto` lays them over the old record and `putInto`
 * replaces it. The handlers for a category, the search and the suggestions take in the records
 * even of an overtaken reply, but leave the shown list alone then. Nothing here alters its input:
 * new objects are returned, and a `Change` names just the fields to replace.
 */
import { RECOMMENDED_CATEGORY_ID } from '../../base/constants/limits';
import type { FavoritesMap } from '../../favourites/store/records';
import { addProtocolIfNotPresent } from '../../services/request/urlHelpers';
import { respellAmounts } from '../../ui/format/money';
import type { getRecommendedCategory } from './categoryActions';
import { byId, type DirectoryDocument, includedIn, type Resource, resourcesOf } from './documents';
import { addFavoritesToStoresInArray, addFavoritesToStoresInDict } from './favoriteMarks';
import type { CategoryRecord, StoreRecord } from './records';
import {
  AUTOCOMPLETE,
  FULL_SEARCH,
  isOvertaken,
  listOfCategory,
  withAnswer,
} from './requestNumbers';
import type { ShopAction } from './ShopAction';
import type { StoresState } from './state';

// What each kind of reply changes in the stores' slice.

type Change = Partial<StoresState>;

/**
 * A copied field whose attribute is absent is still written, as `undefined`, so a merge clears the
 * old value. `favorite` is not written at all, and that is how a merge keeps it.
 */
export function shapeStoreResponse({ id, attributes }: Resource): StoreRecord {
  const fields = attributes ?? {};
  return {
    id,
    name: fields.name,
    highlight: fields.highlight,
    mainImage: addProtocolIfNotPresent(fields.main_image_url),
    featuredImage: addProtocolIfNotPresent(fields.featured_image_url),
    logo: addProtocolIfNotPresent(fields.new_logo_url),
    storeUrl: fields.shop_url,
    hasLocations: fields.has_locations,
    offerText: respellAmounts(fields.offer_text),
    offerTerms: respellAmounts(fields.offer_terms),
    offerUrl: fields.offer_url,
    offerCtaTitle: fields.offer_cta_title,
    offerTeaser: respellAmounts(fields.offer_teaser),
    merchantId: fields.merchant_id,
  };
}

const storesOf = (document?: DirectoryDocument) => resourcesOf(document).map(shapeStoreResponse);

/** Each store over its old record, which keeps its favourite unless the store brings that field. */
const mergedInto = (items: StoresState['items'], stores: readonly StoreRecord[]) => ({
  ...items,
  ...byId(stores.map((store) => ({ ...items[store.id], ...store }))),
});

/** Each store in place of its old record. */
const putInto = (
  items: StoresState['items'],
  stores: readonly StoreRecord[],
  favorites?: FavoritesMap,
) => ({
  ...items,
  ...addFavoritesToStoresInDict(favorites, byId(stores)),
});

/**
 * Gives the records and the category's ids together, so that no id is listed before its record is
 * there. The other categories keep their lists.
 */
export function storesStateFromResponse(
  { id }: CategoryRecord,
  page: DirectoryDocument | undefined,
  items: StoresState['items'],
  fetchedIds: StoresState['fetchedIds'],
  pagination = false,
) {
  const stores = storesOf(page);
  // A first page starts from an empty list and a further one from the ids so far. The `Set` below
  // drops repeats but keeps first places, so `5 4` followed by `4 6` gives `5 4 6`.
  const earlier = (pagination && fetchedIds[id]) || [];
  return {
    items: mergedInto(items, stores),
    fetchedIds: {
      ...fetchedIds,
      [id]: [...new Set([...earlier, ...stores.map((store) => store.id)])],
    },
  };
}

export function categoryPage(state: StoresState, action: ShopAction): Change {
  const { category, data, pagination, favorites } = action;
  if (!category) return {};
  // What the action carries wins over the present choice, which may have changed since the request
  // was sent.
  const { filters = state.activeFilters, sort = state.activeSort } = action;
  const merged = storesStateFromResponse(category, data, state.items, state.fetchedIds, pagination);
  const items = addFavoritesToStoresInDict(favorites, merged.items);
  const list = listOfCategory(category.id);
  // The records are still worth keeping, but ids, links and filters must stay, or an older page
  // would replace the newer list.
  if (isOvertaken(state.shownAnswers, list, action)) return { items };
  return {
    items,
    fetchedIds: merged.fetchedIds,
    links: { ...state.links, [category.id]: data?.links ?? {} },
    hasDoneFirstFetch: { ...state.hasDoneFirstFetch, [category.id]: { filters, sort } },
    shownAnswers: withAnswer(state.shownAnswers, list, action),
  };
}

/**
 * The category's map is built from an empty one, so stores that are no longer featured drop out of
 * it. `items` is left as it is.
 */
export const featuredStoresStateFromResponse = (
  { id }: CategoryRecord,
  document: DirectoryDocument | undefined,
  favorites: FavoritesMap | undefined,
  featured: StoresState['featuredCategoryStores'],
) => ({
  featuredCategoryStores: { ...featured, [id]: putInto({}, storesOf(document), favorites) },
});

export const recommendedStoresStateFromResponse = (document?: DirectoryDocument) => ({
  recommendedStores: storesOf(document),
});

/**
 * The top stores arrive as finished records and need no shaping. They become the whole list of the
 * recommended category, noted under the filters and sort in force now.
 */
export const applyRecommendedCategory = (
  state: StoresState,
  { data: { topStores } }: ReturnType<typeof getRecommendedCategory>,
): StoresState => ({
  ...state,
  items: mergedInto(state.items, topStores),
  fetchedIds: { ...state.fetchedIds, [RECOMMENDED_CATEGORY_ID]: topStores.map(({ id }) => id) },
  hasDoneFirstFetch: {
    ...state.hasDoneFirstFetch,
    [RECOMMENDED_CATEGORY_ID]: { filters: state.activeFilters, sort: state.activeSort },
  },
});

export function searchPage(state: StoresState, action: ShopAction): Change {
  const { data, favorites, pagination } = action;
  const stores = storesOf(data);
  // Records are replaced here, not merged, so a store loses its earlier favourite unless
  // `favorites` brings it again.
  const items = putInto(state.items, stores, favorites);
  if (isOvertaken(state.shownAnswers, FULL_SEARCH, action)) return { items };
  // A store that comes again on a further page keeps its earlier place and record in the results,
  // while `items` takes the new record.
  const results = pagination ? eachOnce([...state.searchResults, ...stores]) : stores;
  return {
    items,
    searchResults: addFavoritesToStoresInArray(favorites, results),
    searchResultsCount: data?.meta?.total ?? 0,
    searchLinksNext: data?.links?.next || null,
    shownAnswers: withAnswer(state.shownAnswers, FULL_SEARCH, action),
  };
}

function eachOnce(stores: readonly StoreRecord[]) {
  const seen = new Set<string>();
  // `add` returns the set itself, which is truthy, so a first sighting passes the filter and is
  // noted in the same step.
  return stores.filter(({ id }) => !seen.has(id) && seen.add(id));
}

/**
 * The suggestions and the text they answer change in one step, so `suggestionsFor` fits the list
 * beside it. An overtaken reply changes neither.
 */
export function autocompletions(state: StoresState, action: ShopAction): Change {
  const stores = storesOf(action.data);
  const items = putInto(state.items, stores, action.favorites);
  if (isOvertaken(state.shownAnswers, AUTOCOMPLETE, action)) return { items };
  return {
    items,
    searchAutocompleteResults: addFavoritesToStoresInArray(action.favorites, stores),
    suggestionsFor: action.query ?? null,
    shownAnswers: withAnswer(state.shownAnswers, AUTOCOMPLETE, action),
  };
}

export const fetchedStores = ({ items }: StoresState, { data, favorites }: ShopAction): Change => ({
  items: putInto(items, storesOf(data), favorites),
});

/** A join may bear the id of some store. */
export const isJoin = ({ attributes }: Resource) =>
  [attributes?.store_id, attributes?.category_id].every((id) => String(id ?? '') !== '');

/**
 * Joins are taken out before shaping, since one of them would otherwise replace the record of the
 * store whose id it bears.
 */
export function includedStores({ items }: StoresState, { data, favorites }: ShopAction): Change {
  const stores = includedIn(data).filter((resource) => !isJoin(resource));
  return { items: putInto(items, stores.map(shapeStoreResponse), favorites) };
}
