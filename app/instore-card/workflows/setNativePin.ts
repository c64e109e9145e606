import { call, put, select, takeLeading } from 'typed-redux-saga';
import { fromHere, type Here } from '../../base/navigation/fromHere';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import { getAccessToken } from '../../login/store/selectors';
import { getItem, removeItems } from '../../platform/storage';
import { getConsumerId } from '../../profile/store/consumerSelectors';
import { doGetServerPublicKey, doPostSetPin } from '../../services/api/inStore';
import { getUniqueId } from '../../services/device/deviceFacts';
import { recordError } from '../../services/reporting/errors';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import { errand } from '../../services/workflows/errand';
import { showOutcome } from '../../ui/toast/store/actions';
import {
  getTolvenarCard,
  TOLVENAR_CARD_GET_PUBLICKEY_FAILURE,
  TOLVENAR_CARD_GET_PUBLICKEY_SUCCESS,
  TOLVENAR_CARD_PIN_SETUP_COMPLETED,
  TOLVENAR_CARD_PIN_SETUP_FAILURE,
  TOLVENAR_CARD_PIN_SETUP_REQUEST,
  TOLVENAR_CARD_PIN_SETUP_SUCCESS,
  TOLVENAR_CARD_POST_PIN_FAILURE,
  TOLVENAR_CARD_POST_PIN_SUCCESS,
  type tolvenarCardPinSetup,
} from '../store/actions';
import { keyForSyncedMobilePublicKey } from '../store/deviceKeyNames';
import { getIsTolvenarCardPINSet, getTolvenarCardToken } from '../store/selectors';
import { pinSetupSuccess } from './pinSetupSuccess';
import { showTryAgainError } from './showTryAgainError';

interface CardPinPayload {
  card_token: string | null;
  client_id: string;
  user_token: string | null;
  pin: string;
}

function* doSetTolvenarCardNativePIN({ pin, routeName }: ReturnType<typeof tolvenarCardPinSetup>) {
  const here = fromHere();
  const failure = () => t('POS.card.tolvenarCard.reducer.TOLVENAR_CARD_PIN_SETUP_FAILED');
  const sealed = yield* seal(pin);
  if (!sealed) {
    if (!here.isInFront()) yield* put(showOutcome(failure(), 'FAILURE'));
    return yield* fail(here);
  }
  const hadPin = yield* select(getIsTolvenarCardPINSet);
  const { outcome } = yield* errand(
    request(
      doPostSetPin,
      [TOLVENAR_CARD_POST_PIN_SUCCESS, TOLVENAR_CARD_POST_PIN_FAILURE],
      sealed.payload,
      sealed.consumerId,
    ),
    {
      // Nothing tells one PIN from another.
      readAnew: () => (hadPin ? [] : getTolvenarCard(false)),
      unanswered: () => t('POS.card.tolvenarCard.sagas.pinSetupUnanswered'),
      failure,
      isMade: getIsTolvenarCardPINSet,
      *onceMade() {
        yield* put({ type: TOLVENAR_CARD_PIN_SETUP_SUCCESS });
        pinSetupSuccess(routeName, here);
      },
      here,
    },
  );
  if (outcome === 'unknown') yield* put({ type: TOLVENAR_CARD_PIN_SETUP_COMPLETED });
  else if (outcome !== 'done') yield* fail(here);
}

function* fail(here: Here) {
  yield* put({ type: TOLVENAR_CARD_PIN_SETUP_FAILURE });
  showTryAgainError(here);
}

/** What goes to the service in place of the PIN. Nothing when the phone or the service lacks a key. */
function* seal(pin: string) {
  const consumerId = String(yield* select(getConsumerId));
  const synced = keyForSyncedMobilePublicKey(consumerId);
  try {
    if (!(yield* call(getItem, synced))) return undefined;
    const serverKey = yield* answerTo(
      request(doGetServerPublicKey, [
        TOLVENAR_CARD_GET_PUBLICKEY_SUCCESS,
        TOLVENAR_CARD_GET_PUBLICKEY_FAILURE,
      ]),
    );
    if (!serverKey.isSuccess) return undefined;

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
    return { payload, consumerId };
  } catch (error) {
    recordError(error);
    return undefined;
  }
}

export const watchTolvenarCardNativePINSetup = guarded(
  takeLeading,
  TOLVENAR_CARD_PIN_SETUP_REQUEST,
  untilSignOut(doSetTolvenarCardNativePIN),
);
