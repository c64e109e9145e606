import type { Action } from 'redux';
import {
  DEFAULT_COUNTRY_CODES_BY_REGION,
  HELP_LINE_BY_COUNTRY_CODE,
} from '../base/constants/regions';
import { type CountryCode, settings } from '../base/settings';
import { t } from '../i18n/translator';
import { isDisconnected } from './request/ApiError';

// How a slice turns a failure into a key and a text for the consumer.

export interface FailureAction extends Action<string> {
  /** An API error, an error of the app's own with a `key`, or such a key itself. Absent when nothing was sent. */
  // biome-ignore lint/suspicious/noExplicitAny: whatever a call may fail with
  error?: any;
  key?: string;
}
interface FailureFields {
  errorKey: string;
  errorMessage: string;
}
type Texts = Record<string, string>;

export const defaultError = 'defaultError';

export const defaultErrors = (): Texts => ({
  too_many_requests: t('errors.tooManyRequests'),
  defaultError: t('errors.default'),
});

/** A missing connection is told in the same words wherever it is met, any other failure in the given ones. */
export const failureText = (error: FailureAction['error'], text: string) =>
  isDisconnected(error) ? t('errors.noConnection') : text;

export const getErrorCodeFromAction = ({ key, error }: FailureAction): string =>
  key ?? error?.json?.errorCode ?? defaultError;

/** For slices whose texts stand in the translation tables under `scope`, then failure type, then error key. */
export const makeGetActionError =
  (scope: string) =>
  (action: FailureAction, countryCode?: CountryCode | null): FailureFields => {
    const errorKey = getErrorCodeFromAction(action);
    const country = countryCode ?? DEFAULT_COUNTRY_CODES_BY_REGION[settings.defaultRegion];
    const texts = `${scope}.${action.type}`;
    const errorMessage = t(`${texts}.${errorKey}`, {
      helpLine: HELP_LINE_BY_COUNTRY_CODE[country],
      defaults: [{ scope: `${texts}.${defaultError}` }, { scope: 'errors.default' }],
    });
    return { errorKey, errorMessage };
  };

/** For slices with a table of texts of their own, by failure type and error key. */
export function getError(table: Record<string, Texts>, { type, error }: FailureAction) {
  const texts: Texts = { ...defaultErrors(), ...table[type] };
  const errorKey =
    [error?.json?.errorCode, ownKey(error)].find((key) => texts[key] !== undefined) ?? defaultError;
  return { errorKey, errorMessage: texts[errorKey] } as FailureFields;
}

/** For slices whose failure types each build their own record from an error key. */
export function getTolvenarError<Fields>(
  table: Record<string, (errorKey: string) => Fields>,
  { type, error }: FailureAction,
): Fields | undefined {
  const build = table[type];
  if (error?.json) return build?.(error.json.errorCode);
  return (error && build?.(ownKey(error))) || build?.(defaultError);
}

const ownKey = (error: FailureAction['error']) => error?.key ?? error;

/** Puts a message under the form field that the error is about. */
export const fieldErrors = (fieldByKey: Texts, errorKey: string, message: string): Texts => ({
  [fieldByKey[errorKey] ?? defaultError]: message,
});
