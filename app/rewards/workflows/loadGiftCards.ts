import { put, takeEvery } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { doFetchGiftCards } from '../../services/api/stores';
import { shopDirectoryAuthorizedRequest } from '../../services/requestActions';
import {
  GET_GIFT_CARDS_FAILURE,
  GET_GIFT_CARDS_REQUEST,
  GET_GIFT_CARDS_SUCCESS,
} from '../store/actions';

function* loadGiftCards() {
  yield* put(
    shopDirectoryAuthorizedRequest(doFetchGiftCards, [
      GET_GIFT_CARDS_SUCCESS,
      GET_GIFT_CARDS_FAILURE,
    ]),
  );
}

export const watchGetGiftCards = guarded(takeEvery, GET_GIFT_CARDS_REQUEST, loadGiftCards);
