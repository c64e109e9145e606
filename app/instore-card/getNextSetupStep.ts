import { getIsSkipCardPinFlow } from '../services/flags/store/selectors';
import { getHasTolvenarCardToken, getIsTolvenarCardPINSet } from './store/selectors';

/** Where a consumer goes on whose card is in no wallet yet. */
export const getNextSetupStep = (state: StoreState) =>
  getIsSkipCardPinFlow(state) || (getHasTolvenarCardToken(state) && getIsTolvenarCardPINSet(state))
    ? 'tolvenarCardAddToWallet'
    : 'tolvenarCardPINSetup';
