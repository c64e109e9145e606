import dayjs from 'dayjs';
import { t } from '../../i18n/translator';
import { now } from '../../platform/clock';
import { readShortDate } from '../../ui/format/readShortDate';
import type { CheckResult } from './CheckResult';

const MIN_AGE = 18;
const MAX_AGE = 110;

/** "DD/MM/YYYY" of somebody who may have an account. */
export function isValidDob(text: string): CheckResult {
  const dob = readFullDate(text);
  if (!dob) return refusal('validDate');
  const age = dayjs(now()).diff(dob, 'year');
  if (age < MIN_AGE) return refusal('validAgeMin');
  return age > MAX_AGE ? refusal('validAgeMax') : accepted;
}

/** "DD/MM/YYYY". A document that expires today has expired. */
export function isValidExpiryDate(text: string): CheckResult {
  const expiry = readFullDate(text);
  if (!expiry) return refusal('validDate');
  return expiry.isBefore(now()) ? refusal('validExpiryDate') : accepted;
}

const readFullDate = (text: string) =>
  /^\d{2}\/\d{2}\/\d{4}$/.test(text) ? readShortDate(text) : null;

const accepted: CheckResult = { isValid: true, description: '' };
const refusal = (key: string): CheckResult => ({
  isValid: false,
  description: t(`helper.validationHelper.${key}`),
});
