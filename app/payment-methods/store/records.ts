import type { BillingAddress } from '../../profile/store/addresses';

export type { BillingAddress };

/** A saved card. */
export interface Card {
  token: string;
  /** A name of the configuration: "VISA". */
  brand: string;
  truncatedNumber: string;
  /** Begins with year and month: "2029-08-31". */
  expiry: string;
  /** The instalments are taken from it. */
  preferred: boolean;
  cvvRequired?: boolean;
  /** May pay the order at hand. */
  allowed?: boolean;
  /** "APPLE_PAY" for an entry that stands for Apple Pay. */
  method?: string;
  issuingBank?: string;
  /** "CREDIT", "DEBIT" or "PREPAID". */
  creditCardType?: string;
}

export interface ListedCard extends Card {
  /** Its brand is accepted. */
  isValid: boolean;
}

export interface CardBrand {
  name: string;
  regex: string;
  supported: boolean;
}

/** The first entry that fits a number names its brand. */
export type CardConfiguration = readonly CardBrand[];

/** The card being entered. It lives in memory only: never store, log or report it. */
export interface NewCard {
  /** Digits only. */
  cardNumber?: string;
  cardHolderName?: string;
  cardExpiryMonth?: string;
  cardExpiryYear?: string;
  cardSecurityCode?: string;
  /** The scanner filled in the number. */
  usedOCR?: boolean;
  /** Null where the country takes none. */
  address?: BillingAddress | null;
}

/** What is tokenised: a new card, a saved one, or what stands for Apple Pay. */
export type CardParams =
  | NewCard
  | { token?: string | null; cardSecurityCode?: string | null }
  | { paymentSourceId: string };

export type PaymentMethodKind = 'CREDIT_CARD' | 'APPLE_PAY';

export type ScanResult = 'match' | 'noMatch' | 'limitReached' | 'other';

export interface ThreeDSChallenge {
  challengeRequired: boolean;
  challengeUri: string;
  threeDSId: string;
}

/** The flow that started a 3-D Secure check. */
export type ThreeDSOrigin =
  | 'PROFILE'
  | 'REGISTRATION'
  | 'ORDER_PAY_NOW'
  | 'ORDER_CHANGE_PREFERRED_CARD';

/** "BILLING" for a card that is being saved, "PAYNOW" for one that pays once. */
export type ThreeDSWorkflow = 'BILLING' | 'PAYNOW';

/** What a flow hands to the challenge screen, and gets back when the challenge has ended. */
export interface ThreeDSContinuation<Original = unknown> {
  traceId: string;
  workflow: ThreeDSWorkflow;
  /** What the flow needs to go on. It may hold a card with its code. */
  originalAction: Original;
  callback?: () => void;
  backRoute?: string;
}
