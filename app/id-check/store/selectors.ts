import { createSelector } from 'reselect';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { getFeatureFlags } from '../../services/flags/store/selectors';
import type { DocumentKind, IdCheckWorkflow, PassportCountryOption } from './records';
import { profileChecksIn } from './state';

const getDocuments = ({ idCheck }: StoreState) => idCheck.identityDocuments;

export const getIsPosting = ({ idCheck }: StoreState) => idCheck.isPosting;
export const getIsFetching = ({ idCheck }: StoreState) => idCheck.isFetching;
export const getIsUpdatingProfile = ({ idCheck }: StoreState) => idCheck.isUpdatingProfile;
export const getErrorMessage = ({ idCheck }: StoreState) => idCheck.errorMessage;

export const getCurrentWorkflow = ({ idCheck }: StoreState) => idCheck.currentWorkflow;
const guardingWorkflows: (IdCheckWorkflow | null)[] = [
  'FAILED_PREAPPROVAL',
  'PRE_BARCODE_CREATION',
  'PRE_ADD_CARD_TO_WALLET',
];
/** Behind the check lies a feature that an unverified consumer can't use. */
export const getIsGuardingFeature = (state: StoreState) =>
  guardingWorkflows.includes(getCurrentWorkflow(state));
/** The check that ran last, also when it is over. */
export const getLastWorkflow = ({ idCheck }: StoreState) => idCheck.lastWorkflow;

export const getIdStatusType = ({ idCheck }: StoreState) => idCheck.identityCheckStatus;
const hasStatus =
  (...statuses: string[]) =>
  (state: StoreState) =>
    statuses.includes(getIdStatusType(state) ?? '');

export const getIsIdStatusFinal = hasStatus('VERIFIED', 'FAILED');
export const getIsIdVerified = hasStatus('VERIFIED');
export const getIsIdPartialVerified = hasStatus('PARTIAL_VERIFIED');
export const getIsIdNotVerified = hasStatus('NOT_VERIFIED');
export const getIsIdFailed = hasStatus('FAILED');
export const getIsIdNotRequired = hasStatus('NOT_REQUIRED');
export const getShouldShowIdCheck = hasStatus('NOT_VERIFIED', 'PARTIAL_VERIFIED', 'FAILED');

export const getShowIdCheckProfileStatus = (state: StoreState) =>
  !getIsIdNotRequired(state) && ['AU', 'NZ', 'GB'].includes(getCountryCode(state));

/** With a document, since the app was started. */
export const getHasPassedIdCheckInCurrentSession = ({ idCheck }: StoreState) =>
  idCheck.hasPassedIdCheckInCurrentSession;

/** How often the service has judged the profile. */
export const getProfileChecks = (state: StoreState) => profileChecksIn(getDocuments(state));
/** The profile was never checked. For a second check see `getSoftIdCheckRemaining`. */
export const getSoftIdCheckAvailable = ({ idCheck }: StoreState) => idCheck.softIdCheckAvailable;
/** By counting the checks made. `getHasSoftChance` is the service's own count, which Australia goes by. */
export const getSoftIdCheckRemaining = ({ idCheck }: StoreState) => idCheck.softIdCheckRemaining;
export const getHasSoftChance = ({ idCheck }: StoreState) =>
  (idCheck.identityCheckMetadata?.numberOfProfileCheckAttemptsLeft ?? 0) > 0;

export const getShouldPerformCreditHeaderCheck = ({ idCheck }: StoreState) =>
  idCheck.creditHeaderCheckEnabled &&
  idCheck.identityCheckMetadata?.shouldPerformCreditHeaderCheck === true;
export const getRejectedBereaus = ({ idCheck }: StoreState) => idCheck.rejectedBureaus;

export const getIsBiometricPending = ({ idCheck }: StoreState) =>
  idCheck.biometricStatus === 'CHECK_SUBMITTED';
export const getIsBiometricOpen = ({ idCheck }: StoreState) =>
  idCheck.biometricEnabled && idCheck.biometricStatus === 'NOT_STARTED';
export const getSdkToken = ({ idCheck }: StoreState) => idCheck.sdkToken;
export const getApplicantId = ({ idCheck }: StoreState) => idCheck.applicantId;

const allKinds: DocumentKind[] = ['driverLicence', 'medicare', 'passport'];
const kindOfType: Record<string, DocumentKind | 'profile'> = {
  PROFILE: 'profile',
  DRIVERS_LICENCE: 'driverLicence',
  MEDICARE: 'medicare',
  PASSPORT: 'passport',
};

/** One of a type that the app doesn't know has no name, but counts. */
export const getAcceptedIdentityDocuments = createSelector(getDocuments, (documents) =>
  (documents ?? [])
    .filter(({ status }) => status === 'VERIFIED')
    .map(({ type }) => kindOfType[type]),
);

/** What can still be submitted: nothing before the service has told what it has. */
export const getAvailableIdentityDocuments = createSelector(
  getDocuments,
  getAcceptedIdentityDocuments,
  ({ consumer }: StoreState) => consumer.countryCode === 'AU',
  (documents, accepted, hasMedicare) =>
    allKinds.filter(
      (kind) => documents && !accepted.includes(kind) && (kind !== 'medicare' || hasMedicare),
    ),
);

/** Overrides don't count. */
export const getShowPassportVerification = (state: StoreState) =>
  getFeatureFlags(state)['enable-passport-for-hard-id-verification']?.enabled;
export const getShowMedicareVerification = (state: StoreState) => getCountryCode(state) === 'AU';

export const getPassportCountries = createSelector(
  ({ idCheck }: StoreState) => idCheck.passportCountries,
  (names): PassportCountryOption[] =>
    Object.entries(names).map(([value, label]) => ({ label, value })),
);
export const getPassportCountryCode = ({ idCheck }: StoreState) => idCheck.passportCountryCode;
