import { buffers, type Channel, channel } from 'redux-saga';
import { call, fork, race, take } from 'typed-redux-saga';
import { SIGNED_OUT } from '../../login/store/actions';
import type { RequestStep } from '../request/requestMiddlewares';
import { checkAccessToken } from '../workflows/checkAccessToken';

interface WaitingCall {
  goOn(hasToken: boolean): void;
  fail(error: unknown): void;
}

/** Absent while no workflows run: then there is no session to renew. */
let waiting: Channel<WaitingCall> | undefined;

/** Stands before `bearerAuthHeader`. The call fails unsent when the token can't be renewed. */
export const renewAccessToken = (): RequestStep => async (request, next) => {
  const hasToken = await new Promise<boolean>((goOn, fail) =>
    waiting ? waiting.put({ goOn, fail }) : goOn(true),
  );
  if (!hasToken) throw new Error('The access token could not be renewed.');
  return next(request);
};

export function* watchTypedCalls(): Generator {
  const calls = channel<WaitingCall>(buffers.expanding());
  waiting = calls;
  try {
    while (true) yield* fork(answerWithToken, yield* take(calls));
  } finally {
    if (waiting === calls) waiting = undefined;
  }
}

function* answerWithToken({ goOn, fail }: WaitingCall) {
  try {
    const { token } = yield* race({
      token: call(checkAccessToken),
      signedOut: take(SIGNED_OUT),
    });
    goOn(Boolean(token));
  } catch (error) {
    fail(error);
  }
}
