/*
 * Prepares a visit to an offer's shop: the link with its ids, where the first merchant id counts
 * and an empty list gives 0, and the message that the offer is applied.
 */
import { settings } from '../../base/settings';
import { t } from '../../i18n/translator';
import { queueSnackBar } from '../../ui/snackBar/store/actions';
import type { LoyaltyOffer } from '../store/records';

export const merchantLinkOf = ({ merchantShopUrl, merchantIds, merchantShopId }: LoyaltyOffer) => ({
  url: merchantShopUrl,
  merchantId: merchantIds[0] ?? 0,
  storeId: merchantShopId,
});

/** Only the in-app browser shows this channel. */
export const queueOfferAppliedMessage = (duration: number) =>
  queueSnackBar({
    message: t('loyaltyV2.offers.activateOffer.toastMessage', { appName: settings.appName }),
    channel: 'loyalty',
    duration,
  });
