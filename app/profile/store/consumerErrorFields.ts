import type { CountryCode } from '../../base/settings';
import { t } from '../../i18n/translator';
import type { FailureAction } from '../../services/errorHelpers';

/** With a country its own text comes first: a suburb is called otherwise in each. */
export function consumerErrorFields(
  { type, error }: FailureAction,
  countryCode?: CountryCode | null,
) {
  const errorKey = error?.json?.errorCode ?? error?.key ?? 'defaultError';
  const key = `consumer.reducer.${type}.${errorKey}`;
  const last = { scope: 'errors.default3' };
  const errorMessage = countryCode
    ? t(`${key}_${countryCode}`, { defaults: [{ scope: key }, last] })
    : t(key, { defaults: [last] });
  return { errorKey, errorMessage };
}
