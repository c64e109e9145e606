import { getState } from '../base/workflows/dispatch';
import { getIsOffline } from '../services/device/store/selectors';
import { type ApiError, outcomeOfFailure } from '../services/request/ApiError';
import { NobodyKnowsYet } from './store/NobodyKnowsYet';

type Failure = Pick<ApiError, 'message' | 'isUnsent'> & { status?: number };

/**
 * Sends a wishlist call that changes something. When its answer is lost, `lookUp` reads the lists and gives what
 * the answer would have brought, or nothing where the change was not made.
 */
export async function sendOrLookUp<Reply>(
  send: () => Promise<Reply>,
  lookUp: () => Promise<Reply | undefined>,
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
      throw new NobodyKnowsYet();
    });
    if (found === undefined) throw failure;
    return found;
  }
}
