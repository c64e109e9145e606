/*
 * Builds the store directory's requests and hands them to the helpers from `./call`, which send
 * them. The exports are curried: the outer call binds what belongs to the session, the inner one
 * takes what a single question needs. Some take a ready address from an earlier reply and add to
 * it, others compose the address from a resource name and query.
 */
import { buildFilterQuery, buildStoresUrl } from '../request/addresses';
import { jsonGetConfig } from '../request/buildConfig';
import { exchange, type Id, path, personalStoreDirectory, request, storeDirectory } from './call';

// The store directory. Replies name the addresses of further pages: those are asked for as they stand.

export const doFetchCategories = storeDirectory(
  (kind: 'categories' | 'navigation_items' = 'categories') => `${kind}?app=true`,
);
export const doFetchFeaturedCategories = personalStoreDirectory(
  (choice: 'featured' | 'recommended' = 'featured') =>
    path`categories/${choice}?include[]=top_stores&include[]=top_store_categories`,
);
/**
 * The filters are joined on with `&`, so `storesUrl` must already carry a `?` query. The country
 * code is accepted but has no effect on the request.
 */
export const doFetchCategoryStores =
  (_countryCode: string, accessToken?: string) =>
  (storesUrl: string, filters: readonly string[], sort?: string) =>
    request(`${storesUrl}&${buildFilterQuery(filters, sort)}`, { accessToken });
export const doFetchCategoryFeaturedStores = () => (featuredStoresUrl: string) =>
  request(`${featuredStoresUrl}&per_page=1`);
export const doFetchCategoryProducts = personalStoreDirectory(
  (slug: string) => path`categories/${slug}/products`,
);

export const doFetchRecommendedStores = personalStoreDirectory(() => 'stores/personalized');
/** With `ids` only these stores. */
export const doFetchFavoriteStores =
  () =>
  (ids: readonly Id[] = []) => {
    // Ids 3 and 7 become `&id%5B%5D=3&id%5B%5D=7`, the encoded form of a repeated `id[]`. An empty
    // list adds nothing, and the query then ends at `per_page=100`.
    const wanted = ids.map((id) => `&id%5B%5D=${encodeURIComponent(id)}`);
    return request(buildStoresUrl(`stores?app=true&per_page=100${wanted.join('')}`, true));
  };

/**
 * The part with `q` must stay first because it brings the `?`. A flag that is off leaves `false`
 * in the list, which the filter drops before joining, so no stray `&` appears. With the version
 * flag on but no version given, `search_version=` goes out empty.
 */
export const doSearchStores = storeDirectory(
  (
    query: string,
    searchVersionEnabled: boolean,
    searchVersion: string | undefined,
    autocomplete: boolean,
    filters: readonly string[],
    sort: string,
    correlationId: string,
  ) =>
    [
      `stores/search?q=${encodeURIComponent(query)}`,
      `cor_id=${encodeURIComponent(correlationId)}`,
      searchVersionEnabled && `search_version=${encodeURIComponent(searchVersion ?? '')}`,
      autocomplete && 'autocomplete=true',
      buildFilterQuery(filters, sort),
    ]
      .filter(Boolean)
      .join('&'),
);
export const doSearchStoresPaginate = (nextUrl: string) => request(nextUrl);

export const doFetchStoreOffer = personalStoreDirectory((offerId: Id) => path`offers/${offerId}`);
export const doFetchGiftCards = storeDirectory(() => 'gift_cards');

// These tell nothing about the phone.
export const doListLocations = () => (query: string) =>
  exchange(buildStoresUrl(`locations?${query}`), jsonGetConfig);
/**
 * Only the slug passes through `path`; `query` is put in as it stands, so it has to arrive already
 * encoded.
 */
export const doListCategoryLocations = () => async (query: string, slug: string) =>
  exchange(buildStoresUrl(`${path`categories/${slug}/locations`}?${query}`), jsonGetConfig);
export const doListActivePromoEvents = () => () =>
  exchange(buildStoresUrl('promotional_events?platform=mobile'), jsonGetConfig);
