/*
 * Holds the store offers and the progress of their latest request. Each offer in an answer is
 * flattened by `shapeOfferResponse`, which joins its attributes with those of the store sent
 * along. The records then go into `items` together with the earlier ones, while `fetchedIds` is
 * replaced. A new request clears the last failure, and a failure leaves the offers in place.
 */
import { stateFromResponse } from '../../base/responseNormalizers';
import { addProtocolIfNotPresent } from '../../services/request/urlHelpers';
import { includedIn, type Resource, resourcesOf } from './documents';
import { type Failure, noFailure, plainFailureOf } from './failures';
import {
  GET_STORE_OFFER_FAILURE,
  GET_STORE_OFFER_REQUEST,
  GET_STORE_OFFER_SUCCESS,
} from './offerActions';
import type { Keyed, StoreOfferRecord } from './records';
import type { ShopAction } from './ShopAction';

interface OffersState extends Failure {
  items: Keyed<StoreOfferRecord>;
  /** The offer of the last reply. */
  fetchedIds: readonly string[];
  isFetching: boolean;
  hasDoneFirstFetch: boolean;
}

declare global {
  interface StoreState {
    offers: OffersState;
  }
}

export const initialState: OffersState = {
  items: {},
  fetchedIds: [],
  isFetching: false,
  hasDoneFirstFetch: false,
  ...noFailure,
};

export function offersReducer(state = initialState, action: ShopAction): OffersState {
  switch (action.type) {
    case GET_STORE_OFFER_REQUEST:
      return { ...state, ...noFailure, isFetching: true };
    case GET_STORE_OFFER_SUCCESS: {
      // Just the first included resource is used, and each offer of the answer is joined to it.
      const [store] = includedIn(action.data);
      const offers = resourcesOf(action.data).map((offer) => shapeOfferResponse({ offer, store }));
      return {
        ...state,
        items: stateFromResponse(offers, state.items).items,
        fetchedIds: offers.map(({ id }) => id),
        isFetching: false,
        hasDoneFirstFetch: true,
      };
    }
    case GET_STORE_OFFER_FAILURE:
      // `hasDoneFirstFetch` is left as it was, so it tells of a success and not merely of an
      // attempt.
      return { ...state, ...plainFailureOf(action), isFetching: false };
    default:
      return state;
  }
}

/**
 * `storeId` comes from the offer itself and is there even without a store. The two picture
 * addresses go through `addProtocolIfNotPresent`, while `url` and `storeUrl` stay as received.
 */
export function shapeOfferResponse({
  offer,
  store,
}: {
  offer: Resource;
  store?: Resource;
}): StoreOfferRecord {
  // The empty objects let the reads below give undefined instead of throwing when attributes or
  // the store are absent.
  const ofOffer = offer.attributes ?? {};
  const ofStore = store?.attributes ?? {};
  return {
    id: offer.id,
    type: offer.type,
    teaser: ofOffer.teaser,
    text: ofOffer.text,
    amount: ofOffer.amount,
    exclusive: ofOffer.exclusive,
    inStore: ofOffer.in_store,
    online: ofOffer.online,
    terms: ofOffer.terms,
    url: ofOffer.url,
    storeId: ofOffer.store_id,
    startsAt: ofOffer.starts_at,
    endsAt: ofOffer.ends_at,
    merchantId: ofStore.merchant_id,
    storeName: ofStore.name,
    merchantLogoUrl: addProtocolIfNotPresent(ofStore.new_logo_url),
    ctaTitle: ofStore.offer_cta_title,
    mainImage: addProtocolIfNotPresent(ofStore.main_image_url),
    storeUrl: ofStore.shop_url,
  };
}
