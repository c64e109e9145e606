/*
 * Decides where a press on a store's offer leads; both ways carry the store and merchant ids
 * along.
 */
import type { NavigationHandle } from '../base/navigation/table';
import { openLinkingURL } from '../services/links/openLinkingURL';
import type { StoreRecord } from './store/records';

/** An offer with a text opens its sheet, any other a page of the store. */
export function handleOfferPress(
  navigation: Pick<NavigationHandle, 'navigate'>,
  store: StoreRecord,
) {
  const { id: storeId, merchantId, offerText, offerUrl, storeUrl } = store;
  if (!offerText) {
    // `||` instead of `??` lets an empty `offerUrl` fall through to the store's own address, just
    // like a missing one.
    openLinkingURL({ url: offerUrl || storeUrl || '', storeId, merchantId });
    return;
  }
  const { name, mainImage, logo, offerTeaser, offerTerms, offerCtaTitle } = store;
  navigation.navigate('offerBottomSheet', {
    name,
    mainImage,
    logo,
    offerTeaser,
    offerText,
    offerTerms,
    offerCtaTitle,
    storeUrl,
    storeId,
    merchantId,
  });
}
