import type { Action } from 'redux';
import { call, race, take } from 'typed-redux-saga';
import { SIGN_OUT_FAILURE, SIGN_OUT_SUCCESS } from '../../login/store/actions';

/** A workflow that works for one consumer: what it still waits for at the sign-out, the next one must not get. */
export const untilSignOut = <A extends Action>(workflow: (action: A) => Generator) =>
  function* workflowOfConsumer(action: A) {
    yield* race({
      done: call(workflow, action),
      signedOut: take([SIGN_OUT_SUCCESS, SIGN_OUT_FAILURE]),
    });
  };
