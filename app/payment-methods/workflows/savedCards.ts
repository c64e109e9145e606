import { put, takeLatest } from 'typed-redux-saga';
import { wayBackFromHere } from '../../base/navigation/wayBackFromHere';
import { guarded } from '../../base/workflows/guarded';
import { on } from '../../base/workflows/on';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import * as api from '../../services/api/paymentMethods';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import * as cards from '../store/actions';

export const watchPreferredCard = on(cards.GET_PREFERRED_CARD_REQUEST, () =>
  request(api.doGetPreferredCard, [
    cards.GET_PREFERRED_CARD_SUCCESS,
    cards.GET_PREFERRED_CARD_FAILURE,
  ]),
);

export const watchListCards = on(cards.LIST_CARDS_REQUEST, () =>
  request(api.doListCardsRequest, [cards.LIST_CARDS_SUCCESS, cards.LIST_CARDS_FAILURE]),
);

export const watchCardConfiguration = on(cards.FETCH_CARDS_CONFIGURATION_REQUEST, () =>
  request(api.doFetchCardConfiguration, [
    cards.FETCH_CARDS_CONFIGURATION_SUCCESS,
    cards.FETCH_CARDS_CONFIGURATION_FAILURE,
  ]),
);

function* removeCard({ cardToken }: ReturnType<typeof cards.deleteCard>) {
  const { isSuccess } = yield* answerTo(
    request(api.doDeleteCard, [cards.DELETE_CARD_SUCCESS, cards.DELETE_CARD_FAILURE], cardToken),
  );
  if (isSuccess) yield* put(cards.listCards());
}

export const watchDeleteCard = guarded(
  takeLatest,
  cards.DELETE_CARD_REQUEST,
  untilSignOut(removeCard),
);

function* preferCard({ cardToken, shouldGoBack }: ReturnType<typeof cards.updatePreferredCard>) {
  const goBack = wayBackFromHere();
  const { isSuccess } = yield* answerTo(
    request(
      api.doUpdatePreferredCard,
      [cards.UPDATE_PREFERRED_CARD_SUCCESS, cards.UPDATE_PREFERRED_CARD_FAILURE],
      cardToken,
    ),
  );
  if (isSuccess && shouldGoBack) goBack();
}

export const watchUpdatePreferredCard = guarded(
  takeLatest,
  cards.UPDATE_PREFERRED_CARD_REQUEST,
  untilSignOut(preferCard),
);
