import { fork, put, select, takeLeading } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { getIsAuthenticated, getIsFetchingAuth } from '../../login/store/selectors';
import { closeToast, openToast, QUEUE_TOAST, type showToastWithMoreOptions } from './store/actions';

/** Toasts are for a signed-in consumer only. */
function* admitToast(request: ReturnType<typeof showToastWithMoreOptions>) {
  const isAuthenticated = yield* select(getIsAuthenticated);
  const isFetchingAuth = yield* select(getIsFetchingAuth);
  yield* put(isAuthenticated && !isFetchingAuth ? openToast(request) : closeToast());
}

const watchQueueToast = guarded(takeLeading, QUEUE_TOAST, admitToast);

export function* toastRootSaga(): Generator {
  yield* fork(watchQueueToast);
}
