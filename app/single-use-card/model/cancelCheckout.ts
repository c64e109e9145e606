import { dispatch } from '../../base/workflows/dispatch';
import { t } from '../../i18n/translator';
import { mobileApiProxyClient } from '../../services/typed/mobileApiProxyClient';
import { showToastWithMoreOptions } from '../../ui/toast/store/actions';
import type { CheckoutTokens } from './records';
import { reportCallFailure } from './reportCallFailure';

/**
 * A card that is not cancelled is live, or gone: used or unknown to the service. Both are reported, and told to a
 * consumer who is still at the merchant.
 */
export async function cancelCheckout(
  tokens: CheckoutTokens,
  isVisitOpen: () => boolean,
): Promise<'cancelled' | 'live' | 'gone'> {
  try {
    await cancel(tokens);
    return 'cancelled';
  } catch (error) {
    reportCallFailure('cancel', error);
    const state = Object(error).status === 404 ? 'gone' : 'live';
    if (!isVisitOpen()) return state;
    dispatch(
      showToastWithMoreOptions({
        message: t('ghostCard.cancel.toast.error'),
        toastStatus: 'FAILURE',
        textToDismiss: t('ghostCard.cancel.toast.dismiss'),
      }),
    );
    return state;
  }
}

/** Twice where no answer tells: a card that is cancelled already can be cancelled again. */
async function cancel(tokens: CheckoutTokens) {
  const send = () => mobileApiProxyClient.cancelSingleUseCard({ ...tokens });
  await send().catch((error) => {
    if (Object(error).status) throw error;
    return send();
  });
}
