import type { IdCheckWorkflow, IdentityCheckMetadata, IdentityDocument } from './records';

export interface IdCheckState {
  isFetching: boolean;
  /** After a check's answer it stays true until the identities have been read again. */
  isPosting: boolean;
  /** Corrected details are on their way, until they are refused or their check begins. */
  isUpdatingProfile: boolean;
  identityCheckStatus: string | null;
  identityDocuments: readonly IdentityDocument[] | null;
  currentWorkflow: IdCheckWorkflow | null;
  lastWorkflow: IdCheckWorkflow | null;
  errorMessage: string | null;
  errorKey?: string;
  hasPassedIdCheckInCurrentSession: boolean;
  /** Names by code. */
  passportCountries: Readonly<Record<string, string>>;
  passportCountryCode: string;
  /** The profile was never checked. */
  softIdCheckAvailable: boolean | null;
  /** The profile may be checked once more. */
  softIdCheckRemaining: boolean | null;
  biometricStatus: string | null;
  biometricEnabled: boolean;
  /** The empty text marks a submission that failed. */
  sdkToken: string | null;
  applicantId: string | null;
  creditHeaderCheckEnabled: boolean;
  identityCheckMetadata: IdentityCheckMetadata | null;
  rejectedBureaus: readonly string[] | null;
}

declare global {
  interface StoreState {
    idCheck: IdCheckState;
  }
}

export const profileChecksIn = (documents: readonly IdentityDocument[] | null) =>
  documents?.filter(({ type }) => type === 'PROFILE').length ?? 0;

export const initialState: IdCheckState = {
  isFetching: false,
  isPosting: false,
  isUpdatingProfile: false,
  identityCheckStatus: null,
  identityDocuments: null,
  currentWorkflow: null,
  lastWorkflow: null,
  errorMessage: null,
  hasPassedIdCheckInCurrentSession: false,
  passportCountries: {},
  passportCountryCode: '',
  softIdCheckAvailable: null,
  softIdCheckRemaining: null,
  biometricStatus: null,
  biometricEnabled: false,
  sdkToken: null,
  applicantId: null,
  creditHeaderCheckEnabled: false,
  identityCheckMetadata: null,
  rejectedBureaus: null,
};
