import { fakeTolvenarCardAdded } from '../../base/buildSwitches';
import {
  getFeatureFlags,
  isAnalyticsEnabledForFeatureFlag,
  isFeatureFlagEnabled,
} from '../../services/flags/store/selectors';
import { getActionNameFromRequestAction } from '../../services/loading/reducer';
import { ID_VERIFICATION_REQUEST } from './actions';

/** In this phone's wallet. `getIsTolvenarCardAdded` counts the watch too. */
export const getIsTolvenarCardAddedToWallet = ({ tolvenarCard }: StoreState) =>
  fakeTolvenarCardAdded || tolvenarCard.isTolvenarCardAddedToWallet;
/** On the phone or on the watch, unlike `getIsTolvenarCardAddedToWallet`. */
export const getIsTolvenarCardAdded = (state: StoreState) =>
  getIsTolvenarCardAddedToWallet(state) || state.tolvenarCard.isTolvenarCardAddedToWatch;

export const getTolvenarCardToken = ({ tolvenarCard }: StoreState) => tolvenarCard.token;
export const getHasTolvenarCardToken = ({ tolvenarCard }: StoreState) =>
  fakeTolvenarCardAdded || Boolean(tolvenarCard.token);
export const getTolvenarCardNotFound = ({ tolvenarCard }: StoreState) =>
  !fakeTolvenarCardAdded && tolvenarCard.tolvenarCardNotFound;
export const getIsTolvenarCardPINSet = ({ tolvenarCard }: StoreState) =>
  fakeTolvenarCardAdded || Boolean(tolvenarCard.pinSet);
export const getPinToken = ({ tolvenarCard }: StoreState) => tolvenarCard.pinToken;
/** By which the wallet finds the card. None once it was added anew, until the service names the new ones. */
export const getWalletTokens = ({ tolvenarCard }: StoreState) => tolvenarCard.walletTokens;
export const getLastFour = ({ tolvenarCard }: StoreState) => tolvenarCard.lastFour;
export const getTolvenarCardPublicKey = ({ tolvenarCard }: StoreState) => tolvenarCard.publicKey;
export const getError = ({ tolvenarCard }: StoreState) => tolvenarCard.error;

/** The last request for a code by SMS succeeded. */
export const getIsSmsCodeSent = ({ loading }: StoreState) =>
  loading[getActionNameFromRequestAction(ID_VERIFICATION_REQUEST)] === 'SUCCESS';

export const getShowInStoreToolTip = ({ tolvenarCard }: StoreState) =>
  tolvenarCard.showInStoreToolTip;
export const getShowWatchToast = ({ tolvenarCard }: StoreState) => tolvenarCard.showWatchToast;
export const getSkipTutorial = ({ tolvenarCard }: StoreState) => tolvenarCard.skipTutorial;

export const getDiscoverStoresToastEnabled = (state: StoreState) =>
  isFeatureFlagEnabled(state, 'in-store-discover-stores-toast');
export const getLogDiscoverStoresToastEvent = (state: StoreState) =>
  isAnalyticsEnabledForFeatureFlag(state, 'in-store-discover-stores-toast');

/** As the flag service has it: overrides of this phone don't count. */
export function shouldLogAmplitudeEventsForTolvenarCard(state: StoreState) {
  const flags = getFeatureFlags(state);
  return Boolean(
    flags['tolvenar-card']?.logAmplitudeEvent || flags['tolvenar-card-au']?.logAmplitudeEvent,
  );
}
