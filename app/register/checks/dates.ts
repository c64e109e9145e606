import dayjs from 'dayjs';
import { t } from '../../i18n/translator';
import { now } from '../../platform/clock';
import { readShortDate } from '../../ui/format/readShortDate';
import type { CheckResult } from './CheckResult';

const MIN_AGE = 18;
const MAX_AGE = 110;

/** "DD/MM/YYYY" of somebody who may have an account. */
export function isValidDob(text: string): CheckResult {
  const fault = faultOfDob(text);
  return fault ? refusal(dobTexts[fault]) : accepted;
}

/** The same check, answered by an error code. */
export function faultOfDob(text: string): keyof typeof dobTexts | undefined {
  const dob = readFullDate(text);
  if (!dob) return 'invalid_date';
  const age = dayjs(now()).diff(dob, 'year');
  if (age < MIN_AGE) return 'under_age';
  if (age > MAX_AGE) return 'over_age';
}

const dobTexts = { invalid_date: 'validDate', under_age: 'validAgeMin', over_age: 'validAgeMax' };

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
