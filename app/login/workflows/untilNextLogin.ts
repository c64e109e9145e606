import type { Action } from 'redux';
import { call, race, take } from 'typed-redux-saga';
import { LOGIN_REQUEST, PIN_CODE_LOGIN, TOUCH_ID_LOGIN } from '../store/actions';

export const nextLogin = () => take([LOGIN_REQUEST, PIN_CODE_LOGIN, TOUCH_ID_LOGIN]);

/** The same workflow, given up when another login begins: a late answer must not replace whoever that one signs in. */
export const untilNextLogin = <A extends Action>(workflow: (action: A) => Generator) =>
  function* workflowOfLogin(action: A): Generator {
    yield* race({
      done: call(workflow, action),
      begunAnew: nextLogin(),
    });
  };
