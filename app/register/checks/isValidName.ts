import { t } from '../../i18n/translator';
import type { CheckResult } from './CheckResult';

/** `nameAsSent` writes the curly apostrophe as the service takes it. */
const name = /^[a-zA-Z\u00C0-\u017F][a-zA-Z\u00C0-\u017F- '’]*$/;
const reserved = ['user', 'registered'];

/** The error of an absent name, and of one that can't be a name. */
const errorKeys = {
  givenNames: { absent: 'no_given_names', wrong: 'invalid_given_names' },
  otherGivenNames: { absent: undefined, wrong: 'invalid_other_given_names' },
  lastName: { absent: 'no_surname', wrong: 'invalid_surname' },
};

/** Without a field there is no description. Only other given names may be absent. */
export function isValidName(
  typed: string | null | undefined,
  field?: keyof typeof errorKeys,
): CheckResult {
  const keys = field && errorKeys[field];
  if (!typed) {
    return { isValid: field === 'otherGivenNames', description: describe(keys?.absent) };
  }
  return {
    isValid: name.test(typed) && !reserved.includes(typed.toLowerCase()),
    description: describe(keys?.wrong),
  };
}

const describe = (key?: string) =>
  key && t(`register.reducer.errors.REGISTER_STEP_1_FAILURE.${key}`);
