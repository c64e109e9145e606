import { isIOS } from '../../base/platformHelpers';
import { singleObjectFromSingleResponse } from '../../base/responseNormalizers';
import type { ConsumerAction } from './ConsumerAction';
import type { ConsumerState, MarketingSubscription } from './consumerState';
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

/** Nothing when the consumer has begun the other change meanwhile. */
export const started = (
  { contactInChange }: ConsumerState,
  data: ConsumerAction['data'],
  contact: 'email' | 'mobile',
  verificationStep: VerificationStep,
): Partial<ConsumerState> | undefined =>
  contactInChange && contactInChange !== contact
    ? undefined
    : { isPosting: false, workflowId: data?.id ?? null, verificationStep };

/** The switch for all channels runs ahead of what the service holds, until its last press is answered. */
export const subscribed = (
  state: ConsumerState,
  marketingSubscription: MarketingSubscription,
  isConfirmed = marketingSubscription.emailOptin || marketingSubscription.pushNotificationOptin,
) => ({
  marketingSubscription,
  isSubscriptionConfirmed: isConfirmed,
  isSubscribed: state.isSubscriptionAwaited ? state.isSubscribed : isConfirmed,
  isPosting: state.isSubscriptionAwaited,
});

export const optedIn = (
  { marketingSubscription }: ConsumerState,
  {
    emailOptin = marketingSubscription.emailOptin,
    pushNotificationOptin = marketingSubscription.pushNotificationOptin,
  }: ConsumerAction,
) => ({ emailOptin, pushNotificationOptin });
