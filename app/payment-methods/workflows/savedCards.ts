import { put, takeLatest } from 'typed-redux-saga';
import { getRoute } from '../../base/navigation/activeRoute';
import { NavigationService } from '../../base/navigation/NavigationService';
import { BACK } from '../../base/navigation/records';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import * as api from '../../services/api/paymentMethods';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import * as cards from '../store/actions';

export const watchPreferredCard = guarded(
  takeLatest,
  cards.GET_PREFERRED_CARD_REQUEST,
  function* loadPreferredCard() {
    yield* put(
      request(api.doGetPreferredCard, [
        cards.GET_PREFERRED_CARD_SUCCESS,
        cards.GET_PREFERRED_CARD_FAILURE,
      ]),
    );
  },
);

export const watchListCards = guarded(takeLatest, cards.LIST_CARDS_REQUEST, function* loadCards() {
  yield* put(request(api.doListCardsRequest, [cards.LIST_CARDS_SUCCESS, cards.LIST_CARDS_FAILURE]));
});

export const watchCardConfiguration = guarded(
  takeLatest,
  cards.FETCH_CARDS_CONFIGURATION_REQUEST,
  function* loadConfiguration() {
    yield* put(
      request(api.doFetchCardConfiguration, [
        cards.FETCH_CARDS_CONFIGURATION_SUCCESS,
        cards.FETCH_CARDS_CONFIGURATION_FAILURE,
      ]),
    );
  },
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
  const list = getRoute(NavigationService.state());
  const { isSuccess } = yield* answerTo(
    request(
      api.doUpdatePreferredCard,
      [cards.UPDATE_PREFERRED_CARD_SUCCESS, cards.UPDATE_PREFERRED_CARD_FAILURE],
      cardToken,
    ),
  );
  // By its key: the consumer may have left the list meanwhile.
  if (isSuccess && shouldGoBack && 'key' in list)
    NavigationService.dispatch({ type: BACK, key: list.key });
}

export const watchUpdatePreferredCard = guarded(
  takeLatest,
  cards.UPDATE_PREFERRED_CARD_REQUEST,
  untilSignOut(preferCard),
);
