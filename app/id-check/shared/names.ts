import { t } from '../../i18n/translator';
import type { DocumentKind } from '../store/records';

type Name = string | null | undefined;

export const getFullName = (givenNames: Name, otherGivenNames: Name, surname: Name) =>
  [givenNames, otherGivenNames, surname].filter(Boolean).join(' ');

export const getFullNameWithMiddleNameIntial = (
  givenNames: Name,
  otherGivenNames: Name,
  surname: Name,
) => getFullName(givenNames, otherGivenNames?.charAt(0), surname);

/** What the document is called in the consumer's country. */
export function getFriendlyIdNames(documentType: DocumentKind, countryCode: string) {
  const key = `idCheck.idCheckForm.friendlyIdNames.${documentType}`;
  const hasCommonName = ['AU', 'NZ', 'US', 'GB'].includes(countryCode);
  return t(`${key}_${countryCode}`, { defaultValue: hasCommonName ? t(key) : '' });
}
