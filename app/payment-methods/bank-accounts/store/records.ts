export interface BankEligibility {
  /** May link a checking account. */
  eligible?: boolean;
  /** May pay an existing order with a linked one. */
  orderDefault?: boolean;
}

export interface BankInstitution {
  name: string;
  url: string;
  /** A PNG as base64, without a prefix. */
  logo?: string | null;
}

/** One of those that the bank has shown us. */
export interface BankAccount {
  fingerprint: string;
  name: string;
  /** The last digits. */
  numberMask: string;
  /** It is of a kind that can be linked. */
  validAccount: boolean;
  linkedThisConsumer: boolean;
  linkedOtherConsumers: boolean;
}

/** One that is linked. */
export interface SavedBankAccount {
  id: string;
  issuingBank: string;
  numberMask: string;
}
