import { type SagaGenerator, select } from 'typed-redux-saga';
import { getRegisterProfile } from '../../register/store/selectors';
import type { ConsumerAddress } from '../store/addresses';

export interface ProfileOfSignUp {
  name: { givenNames?: string; otherGivenNames?: string; surname?: string };
  dob?: string;
  address: ConsumerAddress;
}

/** What was typed in the sign-up, as the service takes it. */
export function* profileOfSignUp(address: ConsumerAddress): SagaGenerator<ProfileOfSignUp> {
  const { dob, ...name } = yield* select(getRegisterProfile);
  return { name, dob: dob?.format('YYYY-MM-DD'), address };
}
