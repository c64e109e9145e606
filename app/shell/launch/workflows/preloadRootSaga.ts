import { all, takeLatest } from 'typed-redux-saga';
import { POST_AUTH_FLOW, PRELOAD_REQUEST } from '../../../base/launch/actions';
import { guarded } from '../../../base/workflows/guarded';
import { doPostAuth } from './postAuth';
import { doPreload } from './preload';

const watchPreload = guarded(takeLatest, PRELOAD_REQUEST, doPreload);
const watchPostAuth = guarded(takeLatest, POST_AUTH_FLOW, doPostAuth);

export function* preloadRootSaga() {
  yield* all([watchPreload(), watchPostAuth()]);
}
