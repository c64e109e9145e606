import { buffers, type Channel, channel } from 'redux-saga';
import { call, fork, race, take } from 'typed-redux-saga';
import { SIGNED_OUT } from '../../login/store/actions';
import type { RequestStep } from '../request/requestMiddlewares';
import { checkAccessToken } from '../workflows/checkAccessToken';

type Answer = (hasToken: boolean) => void;

/** The calls that wait for a token. Absent while no workflows run: then there is no session to renew. */
let waiting: Channel<Answer> | undefined;

/** Stands before `bearerAuthHeader`. The call fails unsent when the token can't be renewed. */
export const renewAccessToken = (): RequestStep => async (request, next) => {
  const hasToken = await new Promise<boolean>((answer) =>
    waiting ? waiting.put(answer) : answer(true),
  );
  if (!hasToken) throw new Error('The access token could not be renewed.');
  return next(request);
};

export function* watchTypedCalls(): Generator {
  const calls = channel<Answer>(buffers.expanding());
  waiting = calls;
  try {
    while (true) yield* fork(answerWithToken, yield* take(calls));
  } finally {
    if (waiting === calls) waiting = undefined;
  }
}

function* answerWithToken(answer: Answer) {
  const { token } = yield* race({
    token: call(checkAccessToken),
    signedOut: take(SIGNED_OUT),
  });
  answer(Boolean(token));
}
