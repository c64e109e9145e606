import { isIOS } from '../../base/platformHelpers';
import { singleObjectFromSingleResponse } from '../../base/responseNormalizers';
import type { ConsumerAction } from './ConsumerAction';
import type { ConsumerState } from './consumerState';
import type { VerificationStep } from './verificationSteps';

// What each reply changes in the slice.

/** What the service tells of the consumer. */
export interface Consumer
  extends Pick<
    ConsumerState,
    | 'id'
    | 'email'
    | 'mobileNumber'
    | 'profileConfirmed'
    | 'countryCode'
    | 'accountStatus'
    | 'preferredPaymentMethod'
    | 'orderHistoryPresent'
  > {
  profile: unknown;
  posCardEligible: boolean;
  posBarcodeEligible?: boolean | null;
}

/** A reply without a body is no list. */
export const listOf = (data: ConsumerAction['data']) => (Array.isArray(data) ? data : []);

/** The service's reply, each field with its type and default. */
export const fetched = (data: Partial<Consumer> = {}): Partial<ConsumerState> => ({
  id: data.id ?? null,
  email: data.email ?? null,
  mobileNumber: data.mobileNumber ?? null,
  profileConfirmed: data.profileConfirmed === true,
  countryCode: data.countryCode ?? null,
  accountStatus: data.accountStatus ?? null,
  orderHistoryPresent: data.orderHistoryPresent === true,
  profile: singleObjectFromSingleResponse(data.profile),
  tolvenarCardEligible: data.posCardEligible === true,
  preferredPaymentMethod:
    isIOS && data.preferredPaymentMethod === 'APPLE_PAY' ? 'APPLE_PAY' : 'CREDIT_CARD',
  isBarcodeEligible: data.posBarcodeEligible ?? true,
});

export const started = (
  data: ConsumerAction['data'],
  verificationStep: VerificationStep,
): Partial<ConsumerState> => ({ isPosting: false, workflowId: data?.id ?? null, verificationStep });

export const confirmed = (isSubscribed: boolean) => ({
  isSubscribed,
  isSubscriptionConfirmed: isSubscribed,
});

export const optedIn = (
  { marketingSubscription }: ConsumerState,
  {
    emailOptin = marketingSubscription.emailOptin,
    pushNotificationOptin = marketingSubscription.pushNotificationOptin,
  }: ConsumerAction,
) => ({ emailOptin, pushNotificationOptin });
