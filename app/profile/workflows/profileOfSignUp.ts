import { select } from 'typed-redux-saga';
import { getRegisterProfile } from '../../register/store/selectors';
import type { ConsumerAddress } from '../store/addresses';

/** What was typed in the sign-up, as the service takes it. */
export function* profileOfSignUp(address: ConsumerAddress) {
  const { dob, ...name } = yield* select(getRegisterProfile);
  return { name, dob: dob?.format('YYYY-MM-DD'), address };
}
