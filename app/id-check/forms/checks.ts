/*
 * Turns a typed document into an ordered list of field results, one function per kind of document.
 * `useDocumentForm` walks such a list on submit and stops at the first entry that isn't valid, so
 * the order of the rows decides which message and which field come up first. Name rows go through
 * the small helpers at the top; the other rows take a ready result from the register checks or
 * wrap a plain condition.
 */
import { t } from '../../i18n/translator';
import type { CheckResult } from '../../register/checks/CheckResult';
import { isValidDob, isValidExpiryDate } from '../../register/checks/dates';
import {
  isValidAusLicence,
  isValidNZLicence,
  isValidNZLicenceVersion,
  isValidPassportNumber,
} from '../../register/checks/documents';
import { isValidName } from '../../register/checks/isValidName';
import { readShortDate } from '../../ui/format/readShortDate';
import { getPassportConfig } from '../shared/getPassportConfig';
import type { DriverLicence, MedicareIdentity, PassportIdentity } from '../store/records';

/** The fields of a document in the order in which they are checked, which is not that of the screen. */
export type Checks<Document> = [field: keyof Document & string, result: CheckResult][];

/**
 * The description is filled in for a valid field too; `validate` in `useDocumentForm` drops it
 * then. The key is relative to `idCheck.`.
 */
const holds = (isValid: boolean, key: string): CheckResult => ({
  isValid,
  description: t(`idCheck.${key}`),
});

/**
 * The separate message for an empty name needs the third argument. Without it, as on the NZ
 * licence, an empty name goes to `isValidName` and any failure gets the `invalid` message.
 */
const name = (typed: string, invalid: string, empty?: string) =>
  !typed && empty
    ? holds(false, empty)
    : holds(isValidName(typed).isValid, `validationErrors.${invalid}`);

/**
 * An empty optional name passes without a description; a typed one is held to the same rule as the
 * others.
 */
const optionalName = (typed: string, invalid: string) =>
  typed ? name(typed, invalid) : { isValid: true };

export const checkAustralianLicence = (licence: DriverLicence): Checks<DriverLicence> => [
  ['givenNames', name(licence.givenNames, 'invalidGivenNames', 'validationErrors.emptyGivenNames')],
  ['otherGivenNames', optionalName(licence.otherGivenNames, 'invalidOtherGivenNames')],
  ['surname', name(licence.surname, 'invalidSurname', 'validationErrors.emptySurname')],
  ['licenceNumber', isValidAusLicence(licence.licenceNumber, licence.stateCode)],
  ['dob', isValidDob(licence.dob)],
];

export const checkNZLicence = (licence: DriverLicence): Checks<DriverLicence> => [
  ['givenNames', name(licence.givenNames, 'invalidFirstName')],
  ['otherGivenNames', optionalName(licence.otherGivenNames, 'invalidMiddleNames')],
  ['surname', name(licence.surname, 'invalidLastName')],
  ['licenceNumber', isValidNZLicence(licence.licenceNumber)],
  ['versionNumber', isValidNZLicenceVersion(licence.versionNumber ?? '')],
  ['dob', isValidDob(licence.dob)],
];

/** A card that has run out is the service's to judge. */
export const checkMedicare = (card: MedicareIdentity): Checks<MedicareIdentity> => [
  ['name', name(card.name, 'invalidName', 'validationErrors.emptyFullname')],
  ['dob', isValidDob(card.dob)],
  [
    'medicareNumber',
    holds(card.medicareNumber.length === 10, 'validationErrors.invalidMedicareNumber'),
  ],
  [
    'referenceNumber',
    holds(card.referenceNumber.length === 1, 'validationErrors.invalidReferenceNumber'),
  ],
  [
    'expiryDate',
    holds(readShortDate(card.expiryDate) !== null, 'validationErrors.invalidExpiryDate'),
  ],
];

export function checkPassport(
  passport: PassportIdentity,
  issuer: string,
): Checks<PassportIdentity> {
  // A path under `idCheck.`, because `holds` puts that in front: an empty surname ends up at
  // `idCheck.passportFormFields.validationErrors.surname`.
  const empty = 'passportFormFields.validationErrors';
  const checks: Checks<PassportIdentity> = [
    ['passportNumber', isValidPassportNumber(passport.passportNumber, issuer)],
    ['givenNames', name(passport.givenNames, 'invalidGivenNames', `${empty}.givenNames`)],
    ['otherGivenNames', optionalName(passport.otherGivenNames, 'invalidOtherGivenNames')],
    ['surname', name(passport.surname, 'invalidSurname', `${empty}.surname`)],
    ['dob', isValidDob(passport.dob)],
  ];
  // An expiry date the form doesn't draw must not be checked, or submit would stop at a field
  // nobody can fill in. `passportFields` reads the same flag.
  if (!getPassportConfig(issuer).showExpiryDate) return checks;
  return [...checks, ['expiryDate', isValidExpiryDate(passport.expiryDate ?? '')]];
}
