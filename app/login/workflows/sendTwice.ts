import { call, type SagaGenerator } from 'typed-redux-saga';
import { untilConnected } from '../../services/device/workflows/untilConnected';
import { type ApiError, isRefusal } from '../../services/request/ApiError';

/** For calls that keep the consumer signed in: nobody shall notice a tunnel or a single lost answer. */
export function* sendTwice<Reply>(send: () => Promise<Reply>): SagaGenerator<Reply> {
  yield* untilConnected();
  try {
    return yield* call(send);
  } catch (error) {
    if (isRefusal((error as Partial<ApiError>).error)) throw error;
  }
  yield* untilConnected();
  return yield* call(send);
}
