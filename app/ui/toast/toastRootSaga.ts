import { fork, put, select, takeLeading } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { SIGN_OUT_REQUEST } from '../../login/store/actions';
import { getIsAuthenticated } from '../../login/store/selectors';
import { IsLoading } from '../../services/loading/isLoading';
import { closeToast, openToast, QUEUE_TOAST, type showToastWithMoreOptions } from './store/actions';

/** Toasts are for a signed-in consumer only, also on what a login and a sign-up show before the tabs. */
function* admitToast(request: ReturnType<typeof showToastWithMoreOptions>) {
  const isAuthenticated = yield* select(getIsAuthenticated);
  const isSigningOut = yield* select(IsLoading, SIGN_OUT_REQUEST);
  yield* put(isAuthenticated && !isSigningOut ? openToast(request) : closeToast());
}

const watchQueueToast = guarded(takeLeading, QUEUE_TOAST, admitToast);

export function* toastRootSaga(): Generator {
  yield* fork(watchQueueToast);
}
