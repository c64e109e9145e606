/**
 * Names the events of linking and unlinking a frequent flyer membership and builds the two
 * requests. Both carry the member's details, but the reducer takes only the type from a request:
 * the membership that it stores comes from a reply.
 */
export const ADD_FLYER_DETAILS_REQUEST = 'linkedAccounts/ADD_FLYER_DETAILS_REQUEST';
export const ADD_FLYER_DETAILS_SUCCESS = 'linkedAccounts/ADD_FLYER_DETAILS_SUCCESS';
export const ADD_FLYER_DETAILS_FAILURE = 'linkedAccounts/ADD_FLYER_DETAILS_FAILURE';
export const REMOVE_FLYER_DETAILS_REQUEST = 'linkedAccounts/REMOVE_FLYER_DETAILS_REQUEST';
export const REMOVE_FLYER_DETAILS_SUCCESS = 'linkedAccounts/REMOVE_FLYER_DETAILS_SUCCESS';
export const REMOVE_FLYER_DETAILS_FAILURE = 'linkedAccounts/REMOVE_FLYER_DETAILS_FAILURE';

export interface FlyerDetails {
  memberId: string;
  surname: string;
}

export const addLinkedAccountsFlyerDetails = (flyerDetails: FlyerDetails) =>
  ({ type: ADD_FLYER_DETAILS_REQUEST, flyerDetails }) as const;
export const removeLinkedAccountsFlyerDetails = (flyerDetails: FlyerDetails) =>
  ({ type: REMOVE_FLYER_DETAILS_REQUEST, flyerDetails }) as const;
