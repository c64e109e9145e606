import { t } from '../../i18n/translator';
import type { CheckResult } from './CheckResult';
import { numeric } from './numbers';

// Finds an address in any text that holds one; the service is stricter.
const email =
  /[a-z0-9!#$%&'*+/=?^_`{|}~-]+(?:\.[a-z0-9!#$%&'*+/=?^_`{|}~-]+)*@(?:[a-z0-9](?:[a-z0-9-]*[a-z0-9])?\.)+[a-z0-9](?:[a-z0-9-]*[a-z0-9])?/;

export const isValidEmail = (typed?: string | null) =>
  result(email.test(typed ?? ''), 'invalid_email');

/** Digits alone, however many. */
export const isValidPhoneNumber = (typed?: string | null) =>
  result(numeric.test(typed ?? ''), 'invalid_phone_number');

const result = (isValid: boolean, key: string): CheckResult => ({
  isValid,
  description: t(`register.reducer.errors.REGISTER_ERROR.${key}`),
});
