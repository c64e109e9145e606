import { call, type SagaGenerator } from 'typed-redux-saga';
import { recordError } from '../../services/reporting/errors';

/** A hint that the phone can't remember isn't shown, and what was to come after it goes on. */
export function* isHintDue(lookUp: () => Promise<boolean>): SagaGenerator<boolean> {
  try {
    return yield* call(lookUp);
  } catch (error) {
    recordError(error);
    return false;
  }
}
