import type { Action } from 'redux';
import { call, race, take } from 'typed-redux-saga';
import { SIGNED_OUT } from '../../login/store/actions';

/** The same workflow, given up at a sign-out: what it waits for must not wake it beside another consumer. */
export const untilSignOut = <A extends Action>(workflow: (action: A) => Generator) =>
  function* workflowOfSession(action: A): Generator {
    yield* race({
      done: call(workflow, action),
      signedOut: take(SIGNED_OUT),
    });
  };
