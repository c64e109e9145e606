import { put, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { doFetchCardConfiguration } from '../../services/api/paymentMethods';
import { type RequestAction, TOLVENAR_REQUEST } from '../../services/requestActions';

function* fetchCardConfiguration() {
  yield* put<RequestAction>({
    type: TOLVENAR_REQUEST,
    successType: 'FETCH_CARDS_CONFIGURATION_SUCCESS',
    failureType: 'FETCH_CARDS_CONFIGURATION_FAILURE',
    apiFunction: doFetchCardConfiguration,
  });
}

export const watchCardConfiguration = guarded(
  takeLatest,
  'FETCH_CARDS_CONFIGURATION_REQUEST',
  fetchCardConfiguration,
);
