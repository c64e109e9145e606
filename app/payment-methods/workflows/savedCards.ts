import { select, takeEvery, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { on } from '../../base/workflows/on';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import { fetchConsumer } from '../../profile/store/consumerActions';
import * as api from '../../services/api/paymentMethods';
import { request } from '../../services/requestActions';
import { errand } from '../../services/workflows/errand';
import { readUntilThere } from '../../services/workflows/readAnew';
import { forgetTold } from '../forgetTold';
import * as cards from '../store/actions';
import { CardErrorMap } from '../store/errorMaps';

export const watchPreferredCard = on(cards.GET_PREFERRED_CARD_REQUEST, () =>
  request(api.doGetPreferredCard, [
    cards.GET_PREFERRED_CARD_SUCCESS,
    cards.GET_PREFERRED_CARD_FAILURE,
  ]),
);

/** A list that was asked for before a change may come after it. */
export const watchListCards = on(cards.LIST_CARDS_REQUEST, () => ({
  ...request(api.doListCardsRequest, [cards.LIST_CARDS_SUCCESS, cards.LIST_CARDS_FAILURE]),
  givesWay: true,
}));

export const watchOpenCardList = guarded(
  takeLatest,
  cards.KEEP_CARD_LIST,
  untilSignOut(function* keepList({ isOpen }: ReturnType<typeof cards.keepCardList>) {
    if (isOpen) yield* readUntilThere(cards.listCards());
  }),
);

export const watchCardConfiguration = on(cards.FETCH_CARDS_CONFIGURATION_REQUEST, () =>
  request(api.doFetchCardConfiguration, [
    cards.FETCH_CARDS_CONFIGURATION_SUCCESS,
    cards.FETCH_CARDS_CONFIGURATION_FAILURE,
  ]),
);

function* removeCard({ cardToken }: ReturnType<typeof cards.deleteCard>) {
  const answers = [cards.DELETE_CARD_SUCCESS, cards.DELETE_CARD_FAILURE] as const;
  const ended = yield* errand(
    { ...request(api.doDeleteCard, answers, cardToken), successArgs: { cardToken } },
    {
      readAnew: cards.listCards,
      failure: (error) => CardErrorMap.DELETE_CARD_FAILURE(error?.json?.errorCode).message,
      isMade: ({ cards }) => !cards.fetchedIds.includes(cardToken),
    },
  );
  if (ended.outcome !== 'done') yield* forgetTold(ended);
}

export const watchDeleteCard = guarded(
  takeEvery,
  cards.DELETE_CARD_REQUEST,
  untilSignOut(removeCard),
);

function* preferCard({ cardToken, shouldGoBack }: ReturnType<typeof cards.updatePreferredCard>) {
  const answers = [
    cards.UPDATE_PREFERRED_CARD_SUCCESS,
    cards.UPDATE_PREFERRED_CARD_FAILURE,
  ] as const;
  const { preferredPaymentMethod } = yield* select((state: StoreState) => state.cards);
  const ended = yield* errand(request(api.doUpdatePreferredCard, answers, cardToken), {
    // Only the consumer record tells whether Apple Pay still goes first.
    readAnew: () =>
      preferredPaymentMethod === 'APPLE_PAY'
        ? [cards.listCards(), fetchConsumer()]
        : cards.listCards(),
    failure: () => t('errors.default'),
    isMade: ({ cards }) =>
      cards.preferredCardToken === cardToken && cards.preferredPaymentMethod === 'CREDIT_CARD',
    // A card may be typed above the list by now.
    onceMade: (here) => shouldGoBack && here.isInFront() && here.goBack(),
    reply: () => ({ token: cardToken }),
  });
  if (ended.outcome !== 'done') yield* forgetTold(ended);
}

export const watchUpdatePreferredCard = guarded(
  takeEvery,
  cards.UPDATE_PREFERRED_CARD_REQUEST,
  untilSignOut(preferCard),
);
