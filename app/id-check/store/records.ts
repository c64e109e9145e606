export type IdCheckWorkflow =
  | 'POST_LOGIN'
  | 'POST_REGISTER'
  | 'PROFILE'
  | 'FAILED_PREAPPROVAL'
  | 'PRE_BARCODE_CREATION'
  | 'PRE_ADD_CARD_TO_WALLET';

export type DocumentKind = 'driverLicence' | 'medicare' | 'passport';

export interface IdentityDocument {
  /** "PROFILE" stands for one check of the profile. */
  type: string;
  status: string;
}

export interface IdentityCheckMetadata {
  shouldPerformCreditHeaderCheck: boolean;
  numberOfProfileCheckAttemptsLeft: number;
}

export interface ConsumerIdentities {
  identityCheckStatus?: string;
  biometricCheckProgress?: string;
  biometricCheckEnabled?: boolean;
  identityDocuments?: IdentityDocument[];
  creditHeaderCheckEnabled?: boolean;
  identityCheckMetadata?: IdentityCheckMetadata;
}

export interface PassportCountryOption {
  label: string;
  value: string;
}

// What is typed of a document lives in its screen and in the request alone. Dates are "DD/MM/YYYY".

export interface PersonalDetails {
  givenNames: string;
  otherGivenNames: string;
  surname: string;
  dob: string;
}

export interface DriverLicence extends PersonalDetails {
  licenceNumber: string;
  /** New Zealand. */
  versionNumber?: string;
  /** Australia. */
  stateCode?: string;
}

export interface MedicareIdentity {
  /** "Green", "Blue" or "Yellow". */
  colour: string;
  name: string;
  dob: string;
  medicareNumber: string;
  referenceNumber: string;
  expiryDate: string;
}

export interface PassportIdentity extends PersonalDetails {
  passportNumber: string;
  expiryDate?: string;
}
