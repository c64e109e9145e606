import { all, takeLatest } from 'typed-redux-saga';
import { POST_AUTH_FLOW, PRELOAD_REQUEST } from '../../../base/launch/actions';
import { guarded } from '../../../base/workflows/guarded';
import { CREDENTIAL_RECEIVED } from '../../../login/store/actions';
import { loadRest } from '../../registry/loadRest';
import { doPostAuth } from './postAuth';
import { doPreload } from './preload';

/** Who comes back sees nothing but the spinner before the tabs: the rest of the app loads while the service answers. */
const watchComeback = guarded(takeLatest, CREDENTIAL_RECEIVED, () => {
  loadRest().catch(() => {}); // the preload asks again, and tells when it fails
  return undefined;
});

const watchPreload = guarded(takeLatest, PRELOAD_REQUEST, doPreload);
const watchPostAuth = guarded(takeLatest, POST_AUTH_FLOW, doPostAuth);

export function* preloadRootSaga() {
  yield* all([watchComeback(), watchPreload(), watchPostAuth()]);
}
