import { t } from '../../i18n/translator';
import {
  type FailureAction,
  failureText,
  getError,
  getErrorCodeFromAction,
} from '../../services/errorHelpers';

export interface Failure {
  errorKey: string | null;
  errorMessage: string | null;
}

export const noFailure: Failure = { errorKey: null, errorMessage: null };

// A failure without an error was let go at a sign-out: the next consumer reads no text of it.

/** "Too many requests" where the service says so, else the text under `defaultKey`, if there was a connection. */
export function failureOf(action: FailureAction, defaultKey = 'errors.default') {
  if (!action.error) return undefined;
  const defaultError = failureText(action.error, t(defaultKey));
  return getError({ [action.type]: { defaultError } }, action);
}

/** The service's own key, always with the same text. */
export const plainFailureOf = (action: FailureAction) =>
  (action.error ?? action.key)
    ? { errorKey: getErrorCodeFromAction(action), errorMessage: t('errors.default2') }
    : undefined;
