import { fork, put, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { doFetchStoreOffer } from '../../services/api/stores';
import { shopDirectoryRequest } from '../../services/requestActions';
import {
  GET_STORE_OFFER_FAILURE,
  GET_STORE_OFFER_REQUEST,
  GET_STORE_OFFER_SUCCESS,
  type getStoreOffer,
} from '../store/offerActions';

function* requestStoreOffer({ offerId }: ReturnType<typeof getStoreOffer>) {
  yield* put({
    ...shopDirectoryRequest(
      doFetchStoreOffer,
      [GET_STORE_OFFER_SUCCESS, GET_STORE_OFFER_FAILURE],
      offerId,
    ),
    successArgs: { offerId },
  });
}

const watchGetStoreOffer = guarded(takeLatest, GET_STORE_OFFER_REQUEST, requestStoreOffer);

export function* storeOfferRootSaga(): Generator {
  yield* fork(watchGetStoreOffer);
}
