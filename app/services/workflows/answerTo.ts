import type { Action } from 'redux';
import type { SagaGenerator } from 'typed-redux-saga';
import { ask } from '../../base/workflows/ask';
import type { ApiError, Outcome } from '../request/ApiError';
import type { RequestAction } from '../requestActions';

export interface Answer {
  isSuccess: boolean;
  /** What is known of a change that failed. */
  outcome?: Outcome;
  // biome-ignore lint/suspicious/noExplicitAny: each call has a reply of its own
  data?: any;
  error?: Partial<ApiError>;
}

let asked = 0;

/** Sends a request and waits until it is answered. A like request may be under way: that one's answer doesn't count. */
export function* answerTo(action: RequestAction): SagaGenerator<Answer> {
  const requestId = ++asked;
  const answer = yield* ask(
    { ...action, requestId },
    (sent: Action & { inAnswerTo?: number }) => sent.inAnswerTo === requestId,
  );
  return { ...answer, isSuccess: answer.type === action.successType };
}
