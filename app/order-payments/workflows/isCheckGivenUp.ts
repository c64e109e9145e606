import { type SagaGenerator, take } from 'typed-redux-saga';
import { isOpen } from '../../base/navigation/isOpen';

/** Waits while the bank's page is open. It isn't for who had left before: they have given the check up. */
export function* isCheckGivenUp(completion: string, cancellation: string): SagaGenerator<boolean> {
  if (!isOpen('addCard3DSWebView')) return true;
  const { type } = yield* take([completion, cancellation]);
  return type === cancellation;
}
