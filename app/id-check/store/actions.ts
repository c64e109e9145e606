import type { DriverLicence, IdCheckWorkflow, MedicareIdentity, PassportIdentity } from './records';

export const START_ID_CHECK_WORKFLOW = 'idCheck/START_ID_CHECK_WORKFLOW';
export const FINISH_ID_CHECK_WORKFLOW = 'idCheck/FINISH_ID_CHECK_WORKFLOW';
export const CLEAR_LAST_ID_CHECK_WORKFLOW = 'idCheck/CLEAR_LAST_ID_CHECK_WORKFLOW';

export const REFRESH_IDENTITY_STATUS = 'idCheck/REFRESH_IDENTITY_STATUS';
export const FETCH_CONSUMER_IDENTITIES_REQUEST = 'idCheck/FETCH_CONSUMER_IDENTITIES_REQUEST';
export const FETCH_CONSUMER_IDENTITIES_SUCCESS = 'idCheck/FETCH_CONSUMER_IDENTITIES_SUCCESS';
export const FETCH_CONSUMER_IDENTITIES_FAILURE = 'idCheck/FETCH_CONSUMER_IDENTITIES_FAILURE';

export const VERIFY_CONSUMER_PROFILE_REQUEST = 'idCheck/VERIFY_CONSUMER_PROFILE_REQUEST';
export const VERIFY_CONSUMER_PROFILE_SUCCESS = 'idCheck/VERIFY_CONSUMER_PROFILE_SUCCESS';
export const VERIFY_CONSUMER_PROFILE_FAILURE = 'idCheck/VERIFY_CONSUMER_PROFILE_FAILURE';
export const SHOW_ID_CHECK_RESULT_OR_FINISH = 'idCheck/SHOW_ID_CHECK_RESULT_OR_FINISH';
export const SOFT_ID_CHECK_UNAVAILABLE = 'idCheck/SOFT_ID_CHECK_UNAVAILABLE';

export const CREDIT_HEADER_REQUEST = 'idCheck/CREDIT_HEADER_REQUEST';
export const CREDIT_HEADER_SUCCESS = 'idCheck/CREDIT_HEADER_SUCCESS';
export const CREDIT_HEADER_FAILURE = 'idCheck/CREDIT_HEADER_FAILURE';
export const CREDIT_HEADER_CLEAR = 'idCheck/CREDIT_HEADER_CLEAR';

export const VERIFY_LICENCE_REQUEST = 'idCheck/VERIFY_LICENCE_REQUEST';
export const VERIFY_LICENCE_SUCCESS = 'idCheck/VERIFY_LICENCE_SUCCESS';
export const VERIFY_LICENCE_FAILURE = 'idCheck/VERIFY_LICENCE_FAILURE';
export const VERIFY_MEDICARE_REQUEST = 'idCheck/VERIFY_MEDICARE_REQUEST';
export const VERIFY_MEDICARE_SUCCESS = 'idCheck/VERIFY_MEDICARE_SUCCESS';
export const VERIFY_MEDICARE_FAILURE = 'idCheck/VERIFY_MEDICARE_FAILURE';
export const VERIFY_PASSPORT_REQUEST = 'idCheck/VERIFY_PASSPORT_REQUEST';
export const VERIFY_PASSPORT_SUCCESS = 'idCheck/VERIFY_PASSPORT_SUCCESS';
export const VERIFY_PASSPORT_FAILURE = 'idCheck/VERIFY_PASSPORT_FAILURE';

export const FETCH_PASSPORT_COUNTRIES_REQUEST = 'idCheck/FETCH_PASSPORT_COUNTRIES_REQUEST';
export const FETCH_PASSPORT_COUNTRIES_SUCCESS = 'idCheck/FETCH_PASSPORT_COUNTRIES_SUCCESS';
export const FETCH_PASSPORT_COUNTRIES_FAILURE = 'idCheck/FETCH_PASSPORT_COUNTRIES_FAILURE';

export const FETCH_SDK_TOKEN_REQUEST = 'idCheck/FETCH_SDK_TOKEN_REQUEST';
export const RESET_SDK_TOKEN = 'idCheck/RESET_SDK_TOKEN';
export const FETCH_SDK_TOKEN_SUCCESS = 'idCheck/FETCH_SDK_TOKEN_SUCCESS';
export const FETCH_SDK_TOKEN_FAILURE = 'idCheck/FETCH_SDK_TOKEN_FAILURE';
export const SUBMIT_CHECK_REQUEST = 'idCheck/SUBMIT_CHECK_REQUEST';
export const SUBMIT_CHECK_SUCCESS = 'idCheck/SUBMIT_CHECK_SUCCESS';
export const SUBMIT_CHECK_FAILURE = 'idCheck/SUBMIT_CHECK_FAILURE';

export const START_ID_CHECK_FROM_PROFILE = 'idCheck/START_ID_CHECK_FROM_PROFILE';
export const START_ID_CHECK_FROM_FAILED_PREAPPROVAL =
  'idCheck/START_ID_CHECK_FROM_FAILED_PREAPPROVAL';

export const SELECT_PASSPORT_COUNTRY_REQUEST = 'idCheck/SELECT_PASSPORT_COUNTRY_REQUEST';
export const SELECT_PASSPORT_COUNTRY_SUCCESS = 'idCheck/SELECT_PASSPORT_COUNTRY_SUCCESS';
export const SELECT_PASSPORT_COUNTRY_FAILURE = 'idCheck/SELECT_PASSPORT_COUNTRY_FAILURE';

/** Its finish may come at once: who waits for it starts with `ask`. */
export const startIdCheckWorkflow = (workflowName: IdCheckWorkflow) =>
  ({ type: START_ID_CHECK_WORKFLOW, workflowName }) as const;
export const finishIdCheckWorkflow = () => ({ type: FINISH_ID_CHECK_WORKFLOW }) as const;
export const startIdCheckFromProfile = () => ({ type: START_ID_CHECK_FROM_PROFILE }) as const;
export const startIdCheckFromFailedPreApproval = () =>
  ({ type: START_ID_CHECK_FROM_FAILED_PREAPPROVAL }) as const;

/** Reads the status again, and opens no screen. */
export const refreshIdentityStatus = () => ({ type: REFRESH_IDENTITY_STATUS }) as const;

export const fetchConsumerIdentities = () => ({ type: FETCH_CONSUMER_IDENTITIES_REQUEST }) as const;

export const verifyCreditHeader = () => ({ type: CREDIT_HEADER_REQUEST }) as const;
export const clearCreditHeader = () => ({ type: CREDIT_HEADER_CLEAR }) as const;

type Sent<Document> = Document & { creditPolicyAgree: boolean };

export const verifyLicence = (driverLicence: Sent<DriverLicence>, countryCode: string) =>
  ({ type: VERIFY_LICENCE_REQUEST, driverLicence, countryCode }) as const;
export const verifyMedicare = (medicareIdentity: Sent<MedicareIdentity>) =>
  ({ type: VERIFY_MEDICARE_REQUEST, medicareIdentity }) as const;
export const verifyPassport = (
  passportIdentity: Sent<PassportIdentity> & { countryCode: string },
) => ({ type: VERIFY_PASSPORT_REQUEST, passportIdentity }) as const;

export const fetchPassportCountries = () => ({ type: FETCH_PASSPORT_COUNTRIES_REQUEST }) as const;
export const selectPassportCountry = (countryCode?: string) =>
  ({ type: SELECT_PASSPORT_COUNTRY_REQUEST, countryCode }) as const;

export const submitCheck = (applicantId: string) =>
  ({ type: SUBMIT_CHECK_REQUEST, applicantId }) as const;
