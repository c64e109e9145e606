import { dispatch } from '../../base/workflows/dispatch';
import { t } from '../../i18n/translator';
import { mobileApiProxyClient } from '../../services/typed/mobileApiProxyClient';
import { showToastWithMoreOptions } from '../../ui/toast/store/actions';
import type { CheckoutTokens } from './records';
import { reportCallFailure } from './reportCallFailure';

/** False when the card is still live. That is reported, and told to a consumer who is still at the merchant. */
export async function cancelCheckout(tokens: CheckoutTokens, isVisitOpen: () => boolean) {
  try {
    await mobileApiProxyClient.cancelSingleUseCard({ ...tokens });
    return true;
  } catch (error) {
    reportCallFailure('cancel', error);
    if (!isVisitOpen()) return false;
    dispatch(
      showToastWithMoreOptions({
        message: t('ghostCard.cancel.toast.error'),
        toastStatus: 'FAILURE',
        textToDismiss: t('ghostCard.cancel.toast.dismiss'),
      }),
    );
    return false;
  }
}
