/*
 * Describes the requests that prove who a consumer is: profile checks, biometric capture, and the
 * licence, Medicare and passport forms. The document calls reshape a form into the body the
 * service takes, passing dates through isoDate, and consumerApi then sends it with the token and
 * region.
 */
import { dateUtils } from '../../ui/format/dateUtils';
import { consumerApi, get, post, unseen } from './call';

// The forms hold dates as "DD/MM/YYYY".

const isoDate = (shortDate?: string | null) => dateUtils.convertShortToIso(shortDate ?? '');

export const doFetchConsumerIdentities = consumerApi(() => get('consumers/identities'));
export const doFetchPassportCountries = consumerApi(() =>
  get('consumers/identities/passport/countries'),
);
/** After either check the identities are read anew, however it ended. */
export const doVerifyConsumerProfile = consumerApi(() =>
  unseen(post('consumers/identities/profile')),
);
export const doVerifyCreditHeader = consumerApi(() =>
  unseen(post('consumers/identities/profile-credit-header')),
);

/** Gives what the document capture needs to start. */
export const doFetchSdkTokenRequest = consumerApi(() =>
  unseen(post('consumers/identities/biometric/applicants')),
);
/**
 * Not marked as unseen, unlike the calls above, so its reply has the type of a change.
 */
export const doSubmitCheckRequest = consumerApi((check: { applicantId: string }) =>
  post('consumers/identities/biometric/checks', check),
);

interface Licence {
  givenNames: string;
  otherGivenNames?: string;
  surname: string;
  dob: string;
  licenceNumber: string;
  versionNumber?: string;
  /** Australian licences only. */
  stateCode?: string;
}
/**
 * The body is built field by field, so extra form values such as creditPolicyAgree do not go out.
 * The country code is a separate argument.
 */
export const doCreateLicenceIdentity = consumerApi((licence: Licence, countryCode: string) => {
  const { givenNames, otherGivenNames, surname, licenceNumber } = licence;
  return post('consumers/identities/drivers-licence', {
    name: { givenNames, otherGivenNames, surname },
    state: licence.stateCode,
    dob: isoDate(licence.dob),
    licenceNumber,
    versionNumber: licence.versionNumber ?? '',
    countryCode,
  });
});

interface Medicare {
  dob?: string;
  expiryDate?: string;
  colour?: string;
}
/**
 * The spread comes first so that the converted dates and the upper-case colour replace the form's
 * values. Other fields, such as a name, pass through as they are.
 */
export const doCreateMedicareIdentity = consumerApi((medicare: Medicare) =>
  post('consumers/identities/medicare', {
    ...medicare,
    dob: isoDate(medicare.dob),
    expiryDate: isoDate(medicare.expiryDate),
    colour: medicare.colour?.toUpperCase(),
  }),
);

interface Passport {
  passportNumber: string;
  dob: string;
  expiryDate?: string;
}
/**
 * The passport number goes out under both passportNumber and number. An empty or missing expiry
 * date skips the conversion and keeps its value, while '01/12/2030' becomes '2030-12-01'.
 */
export const doCreatePassportIdentity = consumerApi((passport: Passport) =>
  post('consumers/identities/passport', {
    ...passport,
    number: passport.passportNumber,
    dob: isoDate(passport.dob),
    expiryDate: passport.expiryDate && isoDate(passport.expiryDate),
  }),
);
