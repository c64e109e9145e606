/*
 * Reads the frequent flyer membership and the two feature flags that belong to it. The membership
 * reads go through `flyer`, so the place of the record in the store is known in one spot.
 */
import { isFeatureFlagEnabled } from '../../services/flags/store/selectors';

const flyer = ({ linkedAccounts }: StoreState) => linkedAccounts.qantasFrequentFlyer;

export const getFlyerMemberId = (state: StoreState) => flyer(state).memberId;
export const getFlyerSurname = (state: StoreState) => flyer(state).surname;
export const getFlyerLinkedAt = (state: StoreState) => flyer(state).linkedAt;
/**
 * Takes both the member number and the surname; with one of them missing or empty the membership
 * counts as not linked.
 */
export const getIsFlyerLinked = (state: StoreState) =>
  Boolean(getFlyerMemberId(state) && getFlyerSurname(state));
export const getIsFlyerPosting = (state: StoreState) => flyer(state).isPosting;
export const getFlyerErrorMessage = (state: StoreState) => flyer(state).errorMessage;

export const getIsQantasFlyerFeaturedEnabled = (state: StoreState) =>
  isFeatureFlagEnabled(state, 'qantas-frequent-flyer-enabled');
/** Whether those without a membership are offered to link one. */
export const getIsQantasFlyerRegisterFeaturedEnabled = (state: StoreState) =>
  isFeatureFlagEnabled(state, 'qantas-frequent-flyer-registration-enabled');
