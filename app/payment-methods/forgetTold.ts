import { put, type SagaGenerator } from 'typed-redux-saga';
import type { errand } from '../services/workflows/errand';
import { cardFailureTold } from './store/actions';

type Result = ReturnType<typeof errand> extends SagaGenerator<infer Ended> ? Ended : never;

/** After a change of the cards: no screen shows what a toast has said. */
export function* forgetTold({ outcome, here }: Pick<Result, 'outcome' | 'here'>) {
  if (outcome === 'unknown' || !here.isInFront()) yield* put(cardFailureTold());
}
