import { dispatch, getState } from '../base/workflows/dispatch';
import { currentLocale } from '../i18n/translator';
import { getIsOffline } from '../services/device/store/selectors';
import { type ApiError, outcomeOfFailure } from '../services/request/ApiError';
import { apiCache, cacheEntry } from '../services/typed/apiCache';
import { mobileApiProxyClient } from '../services/typed/mobileApiProxyClient';
import { lookUpLater } from './store/actions';
import { NobodyKnowsYet } from './store/NobodyKnowsYet';

type Failure = Pick<ApiError, 'message' | 'isUnsent'> & { status?: number };
/** Gives what the answer would have brought, or nothing where the change was not made. */
type LookUp<Reply> = () => Promise<Reply | undefined>;

/**
 * Sends a wishlist call that changes something. When its answer is lost, `lookUp` reads the lists. Can't they be read
 * either, the call fails with `NobodyKnowsYet`, and `onTold` gets what they say once they can be.
 */
export async function sendOrLookUp<Reply>(
  send: () => Promise<Reply>,
  lookUp: LookUp<Reply>,
  onTold: (found?: Reply) => void,
): Promise<Reply> {
  const wasOffline = getIsOffline(getState());
  try {
    return await send();
  } catch (failure) {
    const { status = 0, message, isUnsent } = failure as Failure;
    // A success that the app can't read tells no more than none.
    const error = status < 400 ? undefined : status;
    if (outcomeOfFailure({ error, message, isUnsent }, wasOffline) !== 'unknown') throw failure;
    const found = await lookUp().catch(() => {
      dispatch(lookUpLater(async () => onTold(await toldBy(lookUp))));
      throw new NobodyKnowsYet();
    });
    if (found === undefined) throw failure;
    return found;
  }
}

async function toldBy<Reply>(lookUp: LookUp<Reply>) {
  const found = await lookUp().catch((failure: Failure) => {
    // The list is gone.
    if (failure.status === 404) return undefined;
    throw failure;
  });
  // Whoever looks at the lists sees them as they were.
  const { queryKey } = cacheEntry(mobileApiProxyClient.getFavoriteProductLists, [], {
    locale: currentLocale(),
  });
  apiCache.invalidateQueries({ queryKey });
  return found;
}
