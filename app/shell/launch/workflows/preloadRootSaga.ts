import { all, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../store/guarded';
import { POST_AUTH_FLOW, PRELOAD_REQUEST } from '../store/actions';
import { doPostAuth } from './postAuth';
import { doPreload } from './preload';

const watchPreload = guarded(takeLatest, PRELOAD_REQUEST, doPreload);
const watchPostAuth = guarded(takeLatest, POST_AUTH_FLOW, doPostAuth);

export function* preloadRootSaga() {
  yield* all([watchPreload(), watchPostAuth()]);
}
