import { call, race, take } from 'typed-redux-saga';
import { SIGNED_OUT } from '../../login/store/actions';

/** The same workflow, given up at a sign-out: what it waits for must not wake it beside another consumer. */
export const untilSignOut = <Args extends unknown[]>(workflow: (...args: Args) => Generator) =>
  function* workflowOfSession(...args: Args): Generator {
    yield* race({
      done: call(workflow, ...args),
      signedOut: take(SIGNED_OUT),
    });
  };
