import type { Action } from 'redux';
import { buffers, eventChannel } from 'redux-saga';
import { call, cancelled, put, select, take, takeLeading } from 'typed-redux-saga';
import { frontTab } from '../../base/navigation/frontTab';
import { isIOS } from '../../base/platformHelpers';
import { settings } from '../../base/settings';
import { guard, guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { tellInTab } from '../../instore/tellInTab';
import type { ApplePayCardEvent } from '../../platform/cardWallet';
import {
  doGetTolvenarCardApplePayData,
  doGetTolvenarCardGooglePayData,
} from '../../services/api/inStore';
import { request } from '../../services/requestActions';
import * as card from '../store/actions';
import { getLastFour } from '../store/selectors';
import {
  applePayCardDataEmitter,
  closeWalletSheet,
  GetTolvenarCardPlatformData,
  SubmitTolvenarCardPlatformData,
} from '../wallet/walletBridge';
import { failureToast } from './failureToast';

// The wallet says who it is, the service makes the card's data for it, and the wallet takes that.

const applePayOutcomes = [
  card.GET_TOLVENAR_CARD_ENCRYPTED_APPLEPAY_DATA_SUCCESS,
  card.GET_TOLVENAR_CARD_ENCRYPTED_APPLEPAY_DATA_FAILURE,
] as const;
const googlePayOutcomes = [
  card.GET_TOLVENAR_CARD_ENCRYPTED_GOOGLEPAY_DATA_SUCCESS,
  card.GET_TOLVENAR_CARD_ENCRYPTED_GOOGLEPAY_DATA_FAILURE,
] as const;

function* doAddTolvenarCardToWallet() {
  try {
    const next = yield* call(GetTolvenarCardPlatformData, {
      cardholderName: settings.appName.toUpperCase(),
      primaryAccountSuffix: (yield* select(getLastFour)) ?? '',
    });
    if (next) yield* put(next);
  } finally {
    // Left open after a sign-out, it would ask for the next consumer's card.
    if (yield* cancelled()) closeWalletSheet();
  }
}

const tolvenarCardApplePayDataChannel = () =>
  eventChannel<ApplePayCardEvent>(
    (emit) => applePayCardDataEmitter.addListener((event) => event && emit(event)),
    buffers.expanding(),
  );

export const watchTolvenarCardApplePayData = guard(function* passOnCardData() {
  if (!isIOS) return;
  const events = tolvenarCardApplePayDataChannel();
  try {
    for (;;) {
      const [nonce, signature, certificates] = yield* take(events);
      const cardData = { nonce, 'nonce-signature': signature, certificates };
      yield* put(card.getTolvenarCardEncryptedApplePayData(cardData));
    }
  } finally {
    events.close();
  }
});

function* doGetTolvenarCardEncryptedApplePayData({
  cardData,
}: ReturnType<typeof card.getTolvenarCardEncryptedApplePayData>) {
  yield* put(request(doGetTolvenarCardApplePayData, applePayOutcomes, { ...cardData }));
}

function* doGetTolvenarCardEncryptedGooglePayData({
  cardData,
}: ReturnType<typeof card.getTolvenarCardEncryptedGooglePayData>) {
  yield* put(request(doGetTolvenarCardGooglePayData, googlePayOutcomes, cardData));
}

function* doSubmitTolvenarCardEncryptedPlatformData({ data }: Action & { data?: object }) {
  // Google Pay would open over what the consumer has gone to meanwhile. On iOS the sheet is open already.
  if (!isIOS && frontTab() !== 'walletTab') {
    yield* put({ type: card.ADD_TOLVENAR_CARD_TO_WALLET_CANCELLED });
    return;
  }
  const outcome = data && (yield* call(SubmitTolvenarCardPlatformData, data));
  if (outcome) yield* put(outcome);
}

function* doHandleTolvenarCardGetEncryptedPlatformDataError() {
  const texts = 'sagas.doHandleTolvenarCardGetEncryptedPlatformDataError';
  yield* tellInTab(failureToast(`${texts}.text`, `${texts}.label`));
  yield* put({ type: card.ADD_TOLVENAR_CARD_TO_WALLET_CANCELLED });
  closeWalletSheet();
}

export const watchAddTolvenarCardToWallet = guarded(
  takeLeading,
  [card.ADD_TOLVENAR_CARD_TO_WALLET_REQUEST, card.SET_UP_TOLVENAR_CARD_ON_PHONE],
  untilSignOut(doAddTolvenarCardToWallet),
);

export const watchGetTolvenarCardEncryptedApplePayData = guarded(
  takeLeading,
  card.GET_TOLVENAR_CARD_ENCRYPTED_APPLEPAY_DATA_REQUEST,
  doGetTolvenarCardEncryptedApplePayData,
);

export const watchGetTolvenarCardEncryptedGooglePayData = guarded(
  takeLeading,
  card.GET_TOLVENAR_CARD_ENCRYPTED_GOOGLEPAY_DATA_REQUEST,
  doGetTolvenarCardEncryptedGooglePayData,
);

export const watchTolvenarCardGetEncryptedPlatformDataSuccess = guarded(
  takeLeading,
  [
    card.GET_TOLVENAR_CARD_ENCRYPTED_APPLEPAY_DATA_SUCCESS,
    card.GET_TOLVENAR_CARD_ENCRYPTED_GOOGLEPAY_DATA_SUCCESS,
  ],
  untilSignOut(doSubmitTolvenarCardEncryptedPlatformData),
);

export const watchTolvenarCardGetEncryptedPlatformDataFailure = guarded(
  takeLeading,
  [
    card.GET_TOLVENAR_CARD_ENCRYPTED_APPLEPAY_DATA_FAILURE,
    card.GET_TOLVENAR_CARD_ENCRYPTED_GOOGLEPAY_DATA_FAILURE,
  ],
  doHandleTolvenarCardGetEncryptedPlatformDataError,
);
