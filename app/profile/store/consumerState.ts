import type { Dayjs } from 'dayjs';
import type { CountryCode, Region } from '../../base/settings';
import type { ConsumerAddress, DeliveryAddress } from './addresses';
import type { VerificationStep } from './verificationSteps';

export interface ConsumerProfile {
  name?: { givenNames?: string; surname?: string; otherGivenNames?: string };
  dob?: Dayjs;
  address?: ConsumerAddress;
}

export interface ConsumerSession {
  id: string;
  type: string;
  device: string;
  location?: string;
  browser: string;
  lastLoginAt: string;
}

export interface MarketingSubscription {
  emailOptin: boolean;
  pushNotificationOptin: boolean;
}

export interface ConsumerState {
  id: string | null;
  email: string | null;
  mobileNumber: string | null;
  /** Names, birth date and address are known; without them the consumer finishes the sign-up first. */
  profileConfirmed: boolean;
  profile: ConsumerProfile | null;
  countryCode: CountryCode | null;
  region: Region | null;
  accountStatus: string | null;
  preferredPaymentMethod: 'CREDIT_CARD' | 'APPLE_PAY';
  tolvenarCardEligible: boolean;
  isBarcodeEligible: boolean;
  orderHistoryPresent: boolean;
  deliveryAddresses: readonly DeliveryAddress[];
  sessions: readonly ConsumerSession[];
  isSubscribed: boolean;
  /** What the service holds; `isSubscribed` runs ahead of it. Null until the service has told. */
  isSubscriptionConfirmed: boolean | null;
  /** A press on the switch is not answered yet. */
  isSubscriptionAwaited: boolean;
  marketingSubscription: MarketingSubscription;
  newEmail: string | null;
  newMobile: string | null;
  /** The contact change that was begun last. */
  contactInChange: 'email' | 'mobile' | null;
  /** The same, as the service calls it once it has begun. */
  workflowId: string | null;
  verificationStep: VerificationStep | null;
  verificationCode: string | null;
  updateFinished: boolean;
  isFetching: boolean;
  isPosting: boolean;
  errorKey: string | null;
  errorMessage: string | null;
}

declare global {
  interface StoreState {
    consumer: ConsumerState;
  }
}

export const initialState: ConsumerState = {
  id: null,
  email: null,
  mobileNumber: null,
  profileConfirmed: false,
  profile: null,
  countryCode: null,
  region: null,
  accountStatus: null,
  preferredPaymentMethod: 'CREDIT_CARD',
  tolvenarCardEligible: false,
  isBarcodeEligible: false,
  orderHistoryPresent: false,
  deliveryAddresses: [],
  sessions: [],
  isSubscribed: false,
  isSubscriptionConfirmed: null,
  isSubscriptionAwaited: false,
  marketingSubscription: { emailOptin: false, pushNotificationOptin: false },
  newEmail: null,
  newMobile: null,
  contactInChange: null,
  workflowId: null,
  verificationStep: null,
  verificationCode: null,
  updateFinished: false,
  isFetching: false,
  isPosting: false,
  errorKey: null,
  errorMessage: null,
};
