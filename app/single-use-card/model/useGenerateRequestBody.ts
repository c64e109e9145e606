/*
 * Reads the consumer's profile from the store and returns a function that joins it with a cart and
 * an amount into a checkout body. The profile parts are fixed when the component is drawn, while
 * cart, amount and scraped details come with the call. The returned function is a new one at each
 * drawing, so an effect that lists it as a dependency would run each time.
 */
import { useSelector } from 'react-redux';
import { CURRENCY_CODE_BY_COUNTRY_CODE } from '../../base/constants/regions';
import { settings } from '../../base/settings';
import {
  getCountryCode,
  getEmail,
  getMobileNumber,
  getNames,
  getProfile,
} from '../../profile/store/consumerSelectors';
import type { GhostCardMerchant } from '../../services/flags/store/selectors';
import type { CheckoutBody } from '../../services/typed/calls/singleUseCard';
import { REDIRECT_CANCEL_URL, REDIRECT_CONFIRM_URL } from './ghostCardConstants';
import { ghostCardMappers } from './ghostCardMappers';
import type { AutofillCart, ScrapedDetail } from './records';

/** Builds what analyze and create send. What the consumer's profile lacks goes as empty text. */
export function useGenerateRequestBody(merchant: GhostCardMerchant) {
  // Each selector is called on every drawing, since hooks must run in the same order. The
  // fallbacks come afterwards.
  const phoneNumber = useSelector(getMobileNumber) ?? '';
  const email = useSelector(getEmail) ?? '';
  const { givenNames, surname } = useSelector(getNames);
  const address = useSelector(getProfile)?.address;
  const countryCode = useSelector(getCountryCode);
  // Follows the consumer's country, not the merchant. It is the currency of the amount, and of
  // each item whose cart names none.
  const currency = CURRENCY_CODE_BY_COUNTRY_CODE[countryCode];

  // An empty country code in the address falls back to the consumer's as a missing one does; the
  // other address lines only replace null and undefined.
  return (
    cart: AutofillCart | null,
    amount: string,
    scrapedDetail?: ScrapedDetail,
  ): CheckoutBody => ({
    shopDirectoryMerchantId: String(merchant.shopDirectoryMerchantId),
    shopDirectoryId: settings.ghostCardShopDirectoryId,
    amount: { amount, currency },
    scrapedDetail,
    consumer: { phoneNumber, givenNames, surname, email },
    billing: {
      name: `${givenNames} ${surname}`,
      line1: address?.line1 ?? '',
      area1: address?.suburb ?? '',
      region: address?.state ?? '',
      postcode: address?.postcode ?? '',
      countryCode: address?.countryCode || countryCode,
      phoneNumber,
    },
    items: ghostCardMappers.buildCartItemsForApi(cart, currency),
    merchant: { redirectConfirmUrl: REDIRECT_CONFIRM_URL, redirectCancelUrl: REDIRECT_CANCEL_URL },
  });
}
