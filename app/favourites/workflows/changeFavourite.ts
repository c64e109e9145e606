import { call, put, type SagaGenerator, takeEvery } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { doAddFavoriteRequest, doRemoveFavoriteRequest } from '../../services/api/favourites';
import type { Outcome } from '../../services/request/ApiError';
import { type ChangeRequest, shopDirectoryAuthorizedRequest } from '../../services/requestActions';
import { errand } from '../../services/workflows/errand';
import { inTurn, isAnswered } from '../heartTurns';
import * as favorites from '../store/actions';
import { extractAddFavoriteErrorMessage } from '../store/extractAddFavoriteErrorMessage';
import { favoriteErrorSnackBar } from '../store/favoriteErrorSnackBar';
import { getFavoriteIndexKey, isFavoriteReply } from '../store/records';
import { getFavorites } from '../store/selectors';

type Context = [country: string, accessToken: string];

/** The call, once the earlier changes of that heart are answered. */
const inTurnOf =
  <Wish, Reply>(key: string, send: (...context: Context) => (wish: Wish) => Reply) =>
  (...context: Context) =>
  (wish: Wish) =>
    inTurn(key, async () => send(...context)(wish)) as Reply;

interface Heart {
  key: string;
  isMade: (state: StoreState) => boolean;
  reply?: (state: StoreState) => unknown;
  /** A refusal only moves the heart back. */
  isSilent?: boolean;
}

/** The heart has moved at the press, so only a lost answer asks how things stand. */
function* changeHeart(
  change: ChangeRequest,
  { key, isSilent = false, ...found }: Heart,
): SagaGenerator<Outcome> {
  const { error, here, outcome } = yield* errand(change, {
    readAnew: () => (isAnswered(key) ? [] : favorites.fetchFavoritesRequest()),
    failure: extractAddFavoriteErrorMessage,
    isShownAtOnce: true,
    ...found,
  });
  if (error && !isSilent && here.isInFront()) yield* put(favoriteErrorSnackBar(error));
  return outcome;
}

function* add({ payload }: ReturnType<typeof favorites.addFavoriteRequest>) {
  const key = getFavoriteIndexKey(payload.type, payload.id);
  const change = shopDirectoryAuthorizedRequest(
    inTurnOf(key, doAddFavoriteRequest),
    [favorites.ADD_FAVORITE_SUCCESS, favorites.ADD_FAVORITE_FAILURE],
    payload,
  );
  const failureArgs = { addFavoriteRequestPayload: payload };
  yield* changeHeart(
    { ...change, failureArgs },
    { key, isMade: (state) => key in getFavorites(state) },
  );
}

export const watchAddFavoriteRequest = guarded(
  takeEvery,
  favorites.ADD_FAVORITE_REQUEST,
  untilSignOut(add),
);

/** Only the answer tells which product it is; an earlier reading doesn't know it yet. */
const addPage = ((...context: Context) =>
  async (page: Parameters<ReturnType<typeof doAddFavoriteRequest>>[0]) => {
    const reply = await doAddFavoriteRequest(...context)(page);
    const favorite = reply?.data;
    if (!isFavoriteReply(favorite)) return reply;
    return inTurn(getFavoriteIndexKey('PRODUCT', favorite.entity.id), async () => reply);
  }) as typeof doAddFavoriteRequest;

function* addFromPage({ payload }: ReturnType<typeof favorites.addFavoriteFromUrlRequest>) {
  // Comparing addresses takes a long list, which the in-app browser has loaded.
  const { getFavoriteByUrl } = yield* call(() => import('../store/getFavoriteByUrl'));
  const change = shopDirectoryAuthorizedRequest(
    inTurnOf(payload.url, addPage),
    [favorites.ADD_FAVORITE_FROM_URL_SUCCESS, favorites.ADD_FAVORITE_FROM_URL_FAILURE],
    payload,
  );
  const getFavorite = getFavoriteByUrl(payload.url);
  const outcome = yield* changeHeart(change, {
    key: payload.url,
    isMade: (state) => getFavorite(state) !== undefined,
    reply: (state) => ({ data: getFavorite(state) }),
  });
  // No reading empties the heart of a page that was not saved.
  if (outcome === 'unknown') {
    const error = new Error('The page is not among the favourites.');
    yield* put({ type: favorites.ADD_FAVORITE_FROM_URL_FAILURE, error });
  }
}

export const watchAddFavoriteFromUrlRequest = guarded(
  takeEvery,
  favorites.ADD_FAVORITE_FROM_URL_REQUEST,
  untilSignOut(addFromPage),
);

function* remove({ favorite, inAppBrowser }: ReturnType<typeof favorites.removeFavoriteRequest>) {
  const key = getFavoriteIndexKey(favorite.type, favorite.entity.id);
  const change = shopDirectoryAuthorizedRequest(
    inTurnOf(key, doRemoveFavoriteRequest),
    [favorites.REMOVE_FAVORITE_SUCCESS, favorites.REMOVE_FAVORITE_FAILURE],
    favorite,
  );
  yield* changeHeart(
    { ...change, successArgs: { favorite, inAppBrowser }, failureArgs: { favorite } },
    { key, isMade: (state) => !(key in getFavorites(state)), isSilent: true },
  );
}

export const watchRemoveFavoriteRequest = guarded(
  takeEvery,
  favorites.REMOVE_FAVORITE_REQUEST,
  untilSignOut(remove),
);
