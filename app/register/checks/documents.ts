import { t } from '../../i18n/translator';
import type { CheckResult } from './CheckResult';

type Rule = readonly [pattern: RegExp, textKey: string];

const shortLicence: Rule = [/^\d{1,10}$/, 'vic'];
const tasmanianLicence: Rule = [/^\w{6,8}$/, 'tas'];
const australianLicences = new Map<string | null | undefined, Rule>([
  ['ACT', shortLicence],
  ['NT', shortLicence],
  ['VIC', shortLicence],
  ['QLD', [/^\d{8,9}$/, 'qld']],
  ['NSW', tasmanianLicence],
  ['TAS', tasmanianLicence],
  ['SA', [/^\w{6}$/, 'sa']],
  ['WA', [/^\d{7}$/, 'wa']],
]);

const passports = new Map<string, Rule>([
  ['AU', [/^[A-Za-z]{1,2}\d{7}$/, 'AUPassport']],
  ['NZ', [/^(?:[A-Za-z]\d{7}|[A-Za-z]{2}\d{6})$/, 'NZPassport']],
]);
const foreignPassport: Rule = [/^[A-Za-z\d]{1,14}$/, 'foreignPassport'];

const unknown: CheckResult = { isValid: false, description: '' };

/** A driver licence of an Australian state. */
export function isValidAusLicence(licence: string, stateCode?: string | null): CheckResult {
  const rule = australianLicences.get(stateCode);
  return rule ? check(licence, rule, 'validAusLicence.', { stateCode }) : unknown;
}

export const isValidNZLicence = (licence: string) =>
  check(licence, [/^[A-Za-z]{2}\d{6}$/, 'validNZLicence']);

export const isValidNZLicenceVersion = (version: string) =>
  check(version, [/^[A-Za-z\d]{3}$/, 'validNZLicenceVersion']);

export function isValidPassportNumber(passport: string, countryCode?: string | null): CheckResult {
  if (!countryCode) return unknown;
  return check(passport, passports.get(countryCode) ?? foreignPassport, 'validationDescription.');
}

const check = (
  typed: string,
  [pattern, textKey]: Rule,
  group = '',
  values?: { stateCode?: string | null },
): CheckResult => ({
  isValid: pattern.test(typed),
  description: t(`helper.validationHelper.${group}${textKey}`, values),
});
