import { getState } from '../base/workflows/dispatch';
import { getIsOffline } from '../services/device/store/selectors';
import { outcomeOfFailure } from '../services/request/ApiError';
import { NobodyKnowsYet } from './store/NobodyKnowsYet';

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
    const { status = 0, message } = failure as { status?: number; message?: string };
    // A success that the app can't read tells no more than none.
    const error = status < 400 ? undefined : status;
    if (outcomeOfFailure({ error, message }, wasOffline) !== 'unknown') throw failure;
    const found = await lookUp().catch(() => {
      throw new NobodyKnowsYet();
    });
    if (found === undefined) throw failure;
    return found;
  }
}
