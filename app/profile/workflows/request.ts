import { all, put, type SagaGenerator, take } from 'typed-redux-saga';
import { type RequestAction, TOLVENAR_REQUEST } from '../../services/requestActions';

type Answers = readonly [successType: string, failureType: string];

interface Answer {
  type: string;
  // biome-ignore lint/suspicious/noExplicitAny: each call has a reply of its own
  data?: any;
  error?: { json?: { errorCode?: string } };
}

/** The reducer takes whichever of the two answers comes. */
export const request = (
  apiFunction: RequestAction['apiFunction'],
  [successType, failureType]: Answers,
  ...apiArgumentsArray: unknown[]
): RequestAction => ({
  type: TOLVENAR_REQUEST,
  successType,
  failureType,
  apiFunction,
  apiArgumentsArray,
});

/** Sends a request and waits until it is answered. */
export function* answerTo(
  action: RequestAction,
): SagaGenerator<Pick<Answer, 'data' | 'error'> & { isSuccess: boolean }> {
  const { successType, failureType } = action;
  const { answer } = yield* all({
    answer: take<Answer>([successType, failureType]),
    asked: put(action),
  });
  return { ...answer, isSuccess: answer.type === successType };
}
