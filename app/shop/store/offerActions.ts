/**
 * Names the steps of fetching one store offer and builds the action that requests it.
 */
export const GET_STORE_OFFER_REQUEST = 'offers/GET_STORE_OFFER_REQUEST';
export const GET_STORE_OFFER_SUCCESS = 'offers/GET_STORE_OFFER_SUCCESS';
export const GET_STORE_OFFER_FAILURE = 'offers/GET_STORE_OFFER_FAILURE';

export const getStoreOffer = (offerId: string | number) =>
  ({ type: GET_STORE_OFFER_REQUEST, offerId }) as const;
