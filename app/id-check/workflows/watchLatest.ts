import type { Action } from 'redux';
import { takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';

/** Every step of a check ends with the session, or it would open its screen over the login. */
export const watchLatest = <A extends Action>(
  type: A['type'] | A['type'][],
  step: (action: A) => Generator,
) => guarded<A>(takeLatest, type, untilSignOut(step));
