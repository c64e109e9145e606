import { callsOf } from './callsOf';
import * as stores from './stores';

const calls = callsOf(stores);

const directory = { to: 'http://stores/' };
const top = 'include[]=top_stores&include[]=top_store_categories';

calls(['NZ', 'token'], directory, [
  ['doFetchCategories', [], 'GET categories?app=true&locale=en-NZ'],
  ['doFetchCategories', ['navigation_items'], 'GET navigation_items?app=true&locale=en-NZ'],
  ['doFetchCategoryFeaturedStores', ['http://stores/featured?a=1'], 'GET featured?a=1&per_page=1'],
  ['doFetchFavoriteStores', [], 'GET stores?app=true&per_page=100&locale=en-NZ&all_locales=true'],
  [
    'doFetchFavoriteStores',
    [[12, '3&4']],
    'GET stores?app=true&per_page=100&id%5B%5D=12&id%5B%5D=3%264&locale=en-NZ&all_locales=true',
  ],
  [
    'doSearchStores',
    ['shoes & hats', true, '2', true, ['has_offer'], 'relevance', 'c1'],
    'GET stores/search?q=shoes%20%26%20hats&cor_id=c1&search_version=2&autocomplete=true&sort_by=relevance&has_offer=true&locale=en-NZ',
  ],
  [
    'doSearchStores',
    ['..', false, '2', false, [], 'newest', 'c1'],
    'GET stores/search?q=..&cor_id=c1&sort_by=newest&locale=en-NZ',
  ],
  ['doFetchGiftCards', [], 'GET gift_cards?locale=en-NZ'],
]);

calls(['NZ'], directory, [
  ['doFetchCategoryProducts', ['a/b'], 'GET categories/a%2Fb/products?locale=en-NZ'],
  ['doFetchStoreOffer', [7], 'GET offers/7?locale=en-NZ'],
  [
    'doFetchCategoryStores',
    ['http://stores/list?a=1', [], 'newest'],
    'GET list?a=1&sort_by=newest',
  ],
]);

calls(['NZ', 'token'], { ...directory, token: true }, [
  ['doFetchFeaturedCategories', ['featured'], `GET categories/featured?${top}&locale=en-NZ`],
  ['doFetchRecommendedStores', [], 'GET stores/personalized?locale=en-NZ'],
  [
    'doFetchCategoryStores',
    ['http://stores/list?a=1', ['has_offer'], 'relevance'],
    'GET list?a=1&sort_by=relevance&has_offer=true',
  ],
]);

calls(undefined, directory, [
  ['doSearchStoresPaginate', ['http://stores/search?page=2'], 'GET search?page=2'],
]);

calls(['NZ', 'token'], { ...directory, tellsOfPhone: false }, [
  ['doListLocations', ['lat=1&lng=2'], 'GET locations?lat=1&lng=2&locale=en-NZ'],
  [
    'doListCategoryLocations',
    ['lat=1', 'a/b'],
    'GET categories/a%2Fb/locations?lat=1&locale=en-NZ',
  ],
  ['doListActivePromoEvents', [], 'GET promotional_events?platform=mobile&locale=en-NZ'],
]);
