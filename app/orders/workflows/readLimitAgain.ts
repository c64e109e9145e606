/*
 * Asks for the credit limit again after a reading of it has failed. Failures that arrive while a
 * run is still busy are dropped by takeLeading, so repeated attempts don't pile up.
 */
import type { Action } from 'redux';
import { type SagaGenerator, takeLeading } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { GET_CREDIT_LIMIT_FAILURE, getCreditLimit } from '../../profile/store/creditLimitActions';
import { type ApiError, isRefusal } from '../../services/request/ApiError';
import { readUntilTold } from '../../services/workflows/readAnew';

type Failure = Action<string> & { error?: Partial<ApiError> };

/** It stands beside what is owed, and comes by itself as that does. */
export const watchUnreadLimit = guarded(
  takeLeading,
  GET_CREDIT_LIMIT_FAILURE,
  untilSignOut(function* readLimitAgain({ error }: Failure): SagaGenerator<void> {
    // A failure without an error, or one that counts as a refusal, ends here without another
    // request.
    if (error && !isRefusal(error.error)) yield* readUntilTold([getCreditLimit()]);
  }),
);
