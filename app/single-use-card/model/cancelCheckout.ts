import { dispatch, getState } from '../../base/workflows/dispatch';
import { t } from '../../i18n/translator';
import { getConsumerId } from '../../profile/store/consumerSelectors';
import { getIsOffline } from '../../services/device/store/selectors';
import { type Outcome, outcomeOfFailure } from '../../services/request/ApiError';
import { mobileApiProxyClient } from '../../services/typed/mobileApiProxyClient';
import { showToastWithMoreOptions, type ToastStatus } from '../../ui/toast/store/actions';
import type { CheckoutTokens } from './records';
import { reportCallFailure, reportUnknownReply } from './reportCallFailure';

const LONGEST_PAUSE = 30_000;

/**
 * Ends when an answer tells what has become of the card. It is "gone" when it was used, or the service doesn't know it.
 * A card that is cancelled can be cancelled again: so the same call also finds out what one without an answer has done.
 */
export async function cancelCheckout(
  tokens: CheckoutTokens,
): Promise<'cancelled' | 'live' | 'gone'> {
  const consumer = getConsumerId(getState());
  for (let tries = 1; ; tries++) {
    const { outcome, failure } = await cancel(tokens);
    if (getConsumerId(getState()) !== consumer) return 'gone'; // as is whoever held it
    if (outcome === 'done') return 'cancelled';

    const isFirst = tries === 1;
    if (outcome === 'refused' || (outcome === 'unsent' && isFirst)) {
      reportCallFailure('cancel', failure);
      const isGone = Object(failure).status === 404;
      if (isGone && !isFirst) tell('errors.unknownOutcome', 'INFO');
      else tell('ghostCard.cancel.toast.error', 'FAILURE');
      return isGone ? 'gone' : 'live';
    }
    if (isFirst) continue;
    if (tries === 2) {
      reportUnknownReply('cancel', failure);
      tell('errors.nobodyKnowsYet', 'INFO');
    }
    const pause = Math.min(750 * 2 ** tries, LONGEST_PAUSE);
    await new Promise((resolve) => setTimeout(resolve, pause));
  }
}

async function cancel(tokens: CheckoutTokens): Promise<{ outcome: Outcome; failure?: unknown }> {
  const wasOffline = getIsOffline(getState());
  try {
    await mobileApiProxyClient.cancelSingleUseCard({ ...tokens });
    return { outcome: 'done' };
  } catch (failure) {
    const { status: error, message, isUnsent } = Object(failure);
    if (error < 400) return { outcome: 'done' }; // in words that the app doesn't know
    return { outcome: outcomeOfFailure({ error, message, isUnsent }, wasOffline), failure };
  }
}

/** It stays until the consumer has read it, or the next one comes. */
const tell = (key: string, toastStatus: ToastStatus) =>
  dispatch(
    showToastWithMoreOptions({
      message: t(key),
      toastStatus,
      textToDismiss: t('ghostCard.cancel.toast.dismiss'),
    }),
  );
