/**
 * Names the events of the referral link and builds the two that ask for it and drop it again.
 */
export const GET_REFERRAL_LINK = 'GET_REFERRAL_LINK';
export const GET_REFERRAL_LINK_SUCCESS = 'GET_REFERRAL_LINK_SUCCESS';
export const GET_REFERRAL_LINK_FAILURE = 'GET_REFERRAL_LINK_FAILURE';
export const RESET_REFERRAL_LINK = 'RESET_REFERRAL_LINK';

export const getReferralLink = () => ({ type: GET_REFERRAL_LINK }) as const;
export const resetReferralState = () => ({ type: RESET_REFERRAL_LINK }) as const;
