import { put, select, takeLeading } from 'typed-redux-saga';
import { forceLocal, isDev } from '../../base/buildSwitches';
import { fromHere } from '../../base/navigation/fromHere';
import { toRouteNamed } from '../../base/navigation/navigationActions';
import { ask } from '../../base/workflows/ask';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { tellInTab } from '../../instore/tellInTab';
import { doGetPINTokenRequest } from '../../services/api/inStore';
import { getNativePinFlowEnabled } from '../../services/flags/store/selectors';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import {
  CHANGE_TOLVENAR_CARD_PIN,
  type changeTolvenarCardPin,
  GET_TOLVENAR_CARD_PIN_TOKEN_FAILURE,
  GET_TOLVENAR_CARD_PIN_TOKEN_REQUEST,
  GET_TOLVENAR_CARD_PIN_TOKEN_SUCCESS,
  getTolvenarCardPinToken,
  SET_TOLVENAR_CARD_PIN,
  type tolvenarCardSetPin,
  updateTolvenarCardAddedToWallet,
} from '../store/actions';
import { removeCardCache } from './cardCache';
import { failureToast } from './failureToast';
import { pinSetupSuccess } from './pinSetupSuccess';

type SetOrChange = ReturnType<typeof tolvenarCardSetPin | typeof changeTolvenarCardPin>;

const tokenOutcomes = [
  GET_TOLVENAR_CARD_PIN_TOKEN_SUCCESS,
  GET_TOLVENAR_CARD_PIN_TOKEN_FAILURE,
] as const;

/** Opens the app's own PIN entry, or the issuer's page with a token for it. */
function* doSetTolvenarCardPin(action: SetOrChange) {
  const here = fromHere();
  if (isDev && forceLocal) {
    yield* put(updateTolvenarCardAddedToWallet(true));
    here.leadOn('tolvenarCardAvailableStack');
    return;
  }
  if (!(yield* select(getNativePinFlowEnabled))) {
    const { type } = yield* ask(getTolvenarCardPinToken(), [...tokenOutcomes]);
    if (type === GET_TOLVENAR_CARD_PIN_TOKEN_FAILURE) return;
  }
  yield* removeCardCache();
  const { type, prevRouteName } = action;
  const successCallback = () => pinSetupSuccess(prevRouteName);
  here.move(toRouteNamed(yield* getPinScreenRoute(type), { successCallback, prevRouteName }));
}

function* getPinScreenRoute(type: SetOrChange['type']) {
  if (yield* select(getNativePinFlowEnabled)) return 'tolvenarCardPinNativeContainer' as const;
  return type === SET_TOLVENAR_CARD_PIN
    ? ('tolvenarCardSetPinWebViewContainer' as const)
    : ('tolvenarCardChangePinWebViewContainer' as const);
}

function* doGetPINToken() {
  const { isSuccess } = yield* answerTo(request(doGetPINTokenRequest, tokenOutcomes));
  if (!isSuccess) yield* tellInTab(failureToast('reducer.GENERIC_FAILURE', 'error.label'));
}

export const watchSetTolvenarCardPin = guarded(
  takeLeading,
  [SET_TOLVENAR_CARD_PIN, CHANGE_TOLVENAR_CARD_PIN],
  untilSignOut(doSetTolvenarCardPin),
);

export const watchGetPINToken = guarded(
  takeLeading,
  GET_TOLVENAR_CARD_PIN_TOKEN_REQUEST,
  untilSignOut(doGetPINToken),
);
