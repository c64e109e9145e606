/*
 * Keeps the link with which a consumer refers a friend, from the request until it is reset. It
 * ends in one of two ways, a link without an error or an error without a link, as both outcomes
 * build the whole state anew.
 */
import type { Action } from 'redux';
import { t } from '../../i18n/translator';
import * as referral from './referralActions';

interface ReferralState {
  isFetching: boolean;
  /** Held from its arrival until the share sheet has closed. */
  referralLink?: string;
  errorKey: string | null;
  errorMessage: string | null;
}

declare global {
  interface StoreState {
    referral: ReferralState;
  }
}

interface ReferralAction extends Action<string> {
  data?: { referral_link?: unknown } | null;
  error?: unknown;
}

const initialState: ReferralState = { isFetching: false, errorKey: null, errorMessage: null };

export function referralReducer(
  state = initialState,
  { type, data, error }: ReferralAction,
): ReferralState {
  switch (type) {
    case referral.GET_REFERRAL_LINK:
      return { ...state, isFetching: true, errorKey: null, errorMessage: null };
    case referral.GET_REFERRAL_LINK_SUCCESS: {
      const link = data?.referral_link;
      // A reply counts as a success only with a text that is not empty: null data, an empty link
      // or the number 42 all end in `failed()`.
      return link && typeof link === 'string' ? { ...initialState, referralLink: link } : failed();
    }
    case referral.GET_REFERRAL_LINK_FAILURE:
      // A sign-out answers without an error, into the emptied store.
      return error || state.isFetching ? failed() : state;
    case referral.RESET_REFERRAL_LINK:
      return initialState;
    default:
      return state;
  }
}

/**
 * A function and not a constant, so the message is translated when the failure happens, in the
 * language of that moment.
 */
const failed = (): ReferralState => ({
  isFetching: false,
  errorKey: 'Error',
  errorMessage: t('referral.defaultError'),
});
