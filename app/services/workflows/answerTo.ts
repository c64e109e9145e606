import type { SagaGenerator } from 'typed-redux-saga';
import { ask } from '../../base/workflows/ask';
import type { RequestAction } from '../requestActions';

interface Answer {
  isSuccess: boolean;
  // biome-ignore lint/suspicious/noExplicitAny: each call has a reply of its own
  data?: any;
  error?: { json?: { errorCode?: string } };
}

/** Sends a request and waits until it is answered. */
export function* answerTo(action: RequestAction): SagaGenerator<Answer> {
  const { successType, failureType } = action;
  const answer = yield* ask(action, [successType, failureType]);
  return { ...answer, isSuccess: answer.type === successType };
}
