/*
 * Checks that favourites go to the American proxy host even for a New Zealand consumer, whose
 * country shows only in the path, and that the locale travels in the query or the body.
 */
import { callsOf } from './callsOf';
import * as favourites from './favourites';

const calls = callsOf(favourites);

calls(['NZ', 'token'], { to: 'http://america/proxy/nz/favorite/v1/favorite', token: true }, [
  ['doFetchFavoritesRequest', [], 'GET ?locale=en-NZ'],
  [
    'doAddFavoriteRequest',
    [{ type: 'STORE', id: 7, name: 'Shoe Barn' }],
    'POST ',
    { type: 'STORE', locale: 'en-NZ', attributes: { id: 7, name: 'Shoe Barn' } },
  ],
  [
    'doRemoveFavoriteRequest',
    [{ type: 'STORE', entity: { id: 7, name: 'Shoe Barn' } }],
    'DELETE ',
    { type: 'STORE', locale: 'en-NZ', attributes: { id: 7 } },
  ],
]);
