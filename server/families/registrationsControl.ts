import type { CountryCode } from '../../app/base/settings';
import type { Send } from '../controlClient';

/** What a person needs to sign up in a country. Nobody has the e-mail address or the number yet. */
export interface SignUpSample {
  email: string;
  password: string;
  mobile: string;
  addresses: string[];
}

export const registrationsControl = (send: Send) => ({
  signUpSamples: () => send<Record<CountryCode, SignUpSample>>('sign-up-samples'),
});
