/*
 * Gathers the reducers and root workflows of the profile part into one object, typed as a
 * `Feature`.
 */
import type { Feature } from '../base/Feature';
import { consumerReducer } from './store/consumerReducer';
import { creditLimitReducer } from './store/creditLimitReducer';
import { linkedAccountsReducer } from './store/linkedAccountsReducer';
import { referralReducer } from './store/referralReducer';
import { consumerRootSaga } from './workflows/consumerRootSaga';
import { creditLimitRootSaga } from './workflows/creditLimitRootSaga';
import { linkedAccountsRootSaga } from './workflows/linkedAccountsRootSaga';
import { referralRoot } from './workflows/referralRoot';

/**
 * Each reducer's key is the name of its slice in the store's state: `getState().consumer` finds
 * what `consumerReducer` keeps. Renaming a key moves the slice away from whoever reads it.
 */
export const feature: Feature = {
  reducers: {
    consumer: consumerReducer,
    creditLimit: creditLimitReducer,
    linkedAccounts: linkedAccountsReducer,
    referral: referralReducer,
  },
  workflows: { consumerRootSaga, creditLimitRootSaga, linkedAccountsRootSaga, referralRoot },
};
