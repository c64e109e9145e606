import { call, put, select, takeLeading } from 'typed-redux-saga';
import { screenInFront } from '../../base/navigation/screenInFront';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { getAccessToken } from '../../login/store/selectors';
import { getItem, removeItems } from '../../platform/storage';
import { getConsumerId } from '../../profile/store/consumerSelectors';
import { doGetServerPublicKey, doPostSetPin } from '../../services/api/inStore';
import { getUniqueId } from '../../services/device/deviceFacts';
import { recordError } from '../../services/reporting/errors';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import {
  TOLVENAR_CARD_GET_PUBLICKEY_FAILURE,
  TOLVENAR_CARD_GET_PUBLICKEY_SUCCESS,
  TOLVENAR_CARD_PIN_SETUP_FAILURE,
  TOLVENAR_CARD_PIN_SETUP_REQUEST,
  TOLVENAR_CARD_PIN_SETUP_SUCCESS,
  TOLVENAR_CARD_POST_PIN_FAILURE,
  TOLVENAR_CARD_POST_PIN_SUCCESS,
  type tolvenarCardPinSetup,
} from '../store/actions';
import { keyForSyncedMobilePublicKey } from '../store/deviceKeyNames';
import { getTolvenarCardToken } from '../store/selectors';
import { pinSetupSuccess } from './pinSetupSuccess';

interface CardPinPayload {
  card_token: string | null;
  client_id: string;
  user_token: string | null;
  pin: string;
}

function* doSetTolvenarCardNativePIN({ pin, routeName }: ReturnType<typeof tolvenarCardPinSetup>) {
  const from = screenInFront();
  let isSet = false;
  try {
    isSet = yield* sendPin(pin);
  } catch (error) {
    recordError(error);
  }
  yield* put({ type: isSet ? TOLVENAR_CARD_PIN_SETUP_SUCCESS : TOLVENAR_CARD_PIN_SETUP_FAILURE });
  if (isSet) pinSetupSuccess(routeName, from);
}

/** True when the service took it. */
function* sendPin(pin: string) {
  const consumerId = String(yield* select(getConsumerId));
  const synced = keyForSyncedMobilePublicKey(consumerId);
  if (!(yield* call(getItem, synced))) return false;

  const serverKey = yield* answerTo(
    request(doGetServerPublicKey, [
      TOLVENAR_CARD_GET_PUBLICKEY_SUCCESS,
      TOLVENAR_CARD_GET_PUBLICKEY_FAILURE,
    ]),
  );
  if (!serverKey.isSuccess) return false;

  const { encryptPin } = yield* call(() => import('./encryptPin'));
  const plain: CardPinPayload = {
    card_token: yield* select(getTolvenarCardToken),
    client_id: getUniqueId(),
    user_token: yield* select(getAccessToken),
    pin,
  };
  const { publicKey } = serverKey.data;
  const payload = yield* call(() =>
    encryptPin(JSON.stringify(plain), publicKey, consumerId).catch(async (error) => {
      // A backup brings what the storage held to a new phone, but not its keys: the next sign-in makes others.
      await removeItems(synced);
      throw error;
    }),
  );
  const { isSuccess } = yield* answerTo(
    request(
      doPostSetPin,
      [TOLVENAR_CARD_POST_PIN_SUCCESS, TOLVENAR_CARD_POST_PIN_FAILURE],
      payload,
      consumerId,
    ),
  );
  return isSuccess;
}

export const watchTolvenarCardNativePINSetup = guarded(
  takeLeading,
  TOLVENAR_CARD_PIN_SETUP_REQUEST,
  untilSignOut(doSetTolvenarCardNativePIN),
);
