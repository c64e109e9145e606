import { buffers } from 'redux-saga';
import { actionChannel, delay, put, race, take } from 'typed-redux-saga';
import { STANDARD_ANIMATION_DURATION } from '../../base/constants/limits';
import { QUEUE_SNACK_BAR, type queueSnackBar, setCurrentSnackBar } from './store/actions';

/** Shows the queued snack bars one at a time. One without a host on screen still takes its turn. */
export function* snackBarRootSaga() {
  const queue = yield* actionChannel<ReturnType<typeof queueSnackBar>>(
    QUEUE_SNACK_BAR,
    buffers.expanding(),
  );
  while (true) {
    const { snackBarConfig } = yield* take(queue);
    const { duration, isTrue = () => true } = snackBarConfig;
    if (!isTrue()) continue;
    yield* put(setCurrentSnackBar(snackBarConfig));
    yield* race([delay(duration), take(() => !isTrue())]);
    yield* put(setCurrentSnackBar(null));
    yield* delay(STANDARD_ANIMATION_DURATION);
  }
}
