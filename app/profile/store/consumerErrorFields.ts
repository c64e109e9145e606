import type { CountryCode } from '../../base/settings';
import { t } from '../../i18n/translator';
import type { FailureAction } from '../../services/errorHelpers';

/**
 * With a country its own text comes first: a suburb is called otherwise in each. Without an error nothing was refused,
 * and there is nothing to tell.
 */
export function consumerErrorFields(
  { type, error }: FailureAction,
  countryCode?: CountryCode | null,
) {
  if (!error) return {};
  const errorKey = error.json?.errorCode ?? error.key ?? 'defaultError';
  const key = `consumer.reducer.${type}.${errorKey}`;
  const last = { scope: 'errors.default3' };
  const errorMessage = countryCode
    ? t(`${key}_${countryCode}`, { defaults: [{ scope: key }, last] })
    : t(key, { defaults: [last] });
  return { errorKey, errorMessage };
}

type Refused =
  | 'address'
  | 'deliveryAddress'
  | 'email'
  | 'mobile'
  | 'profile'
  | 'session'
  | 'subscription';

/** For who has left the screen that asked: what was refused, and why if there are words for that. */
export const refusalText =
  (what: Refused, type?: string) =>
  (error: FailureAction['error']): string => {
    const key = `consumer.reducer.${type}.${error?.json?.errorCode}`;
    return `${t(`consumer.refused.${what}`)} ${t(key, { defaultValue: '' })}`.trim();
  };
