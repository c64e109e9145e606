import type { Dayjs } from 'dayjs';
import type { Action } from 'redux';
import { isIOS } from '../../base/platformHelpers';
import { singleObjectFromSingleResponse } from '../../base/responseNormalizers';
import type { CountryCode, Region } from '../../base/settings';
import { CLEAR_ERROR } from '../../base/workflows/clearError';
import { t } from '../../i18n/translator';
import * as idCheck from '../../id-check/store/actions';
import { REGISTER_SUCCESS } from '../../register/store/actions';
import type { ConsumerAddress, DeliveryAddress } from './addresses';
import * as consumer from './consumerActions';
import { nextVerificationStep, resendStepFor, type VerificationStep } from './verificationSteps';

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

interface MarketingSubscription {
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
  /** What the service holds; `isSubscribed` runs ahead of it. */
  isSubscriptionConfirmed: boolean;
  marketingSubscription: MarketingSubscription;
  newEmail: string | null;
  newMobile: string | null;
  /** The contact change under way, as the service calls it. */
  workflowId: string | null;
  verificationStep: VerificationStep | null;
  verificationCode: string | null;
  updateFinished: boolean;
  isFetching: boolean;
  isPosting: boolean;
  errorKey: string | null;
  errorMessage: string | null;
}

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
  isSubscriptionConfirmed: false,
  marketingSubscription: { emailOptin: false, pushNotificationOptin: false },
  newEmail: null,
  newMobile: null,
  workflowId: null,
  verificationStep: null,
  verificationCode: null,
  updateFinished: false,
  isFetching: false,
  isPosting: false,
  errorKey: null,
  errorMessage: null,
};

interface FailureAction extends Action<string> {
  error?: { json?: { errorCode?: string }; key?: string };
}
interface ConsumerAction
  extends FailureAction,
    Partial<Omit<ConsumerState, keyof FailureAction>>,
    Partial<MarketingSubscription> {
  // biome-ignore lint/suspicious/noExplicitAny: each reply gets its shape in its case below
  data?: any;
}

const noError = { errorKey: null, errorMessage: null };

export function consumerReducer(state = initialState, action: ConsumerAction): ConsumerState {
  const change = changeOf(state, action);
  return change ? { ...state, ...change } : state;
}

function changeOf(
  state: ConsumerState,
  action: ConsumerAction,
): Partial<ConsumerState> | undefined {
  const { data } = action;
  switch (action.type) {
    case consumer.FETCH_CONSUMER_REQUEST:
    case consumer.FETCH_CONSUMER_DELIVERY_ADDRESSES:
    case consumer.FETCH_CONSUMER_SESSIONS_REQUEST:
    case consumer.LOG_OUT_CONSUMER_SESSIONS_REQUEST:
      return { isFetching: true };
    case consumer.FETCH_CONSUMER_FAILURE:
    case consumer.FETCH_CONSUMER_DELIVERY_ADDRESSES_FAILURE:
    case consumer.FETCH_CONSUMER_SESSIONS_FAILURE:
    case consumer.LOG_OUT_CONSUMER_SESSIONS_SUCCESS:
    case consumer.LOG_OUT_CONSUMER_SESSIONS_FAILURE:
      return { isFetching: false };
    case consumer.FETCH_CONSUMER_SUCCESS:
      return { ...fetched(data), isFetching: false };
    case consumer.FETCH_CONSUMER_DELIVERY_ADDRESSES_SUCCESS:
      return { ...noError, deliveryAddresses: listOf(data), isFetching: false };
    case consumer.FETCH_CONSUMER_SESSIONS_SUCCESS:
      return { sessions: listOf(data), isFetching: false };
    case consumer.CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE:
      return { ...consumerErrorFields(action), isFetching: false };
    case consumer.VALIDATE_DELIVERY_PHONE_FAILURE:
      return {
        errorKey: 'invalid_object',
        errorMessage: t(
          `consumer.reducer.${consumer.CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE}.invalid_object`,
        ),
      };

    case consumer.TERMS_APPROVED:
    case consumer.UPDATE_PROFILE_REQUEST:
    case consumer.FETCH_SUBSCRIPTION_STATUS_REQUEST:
      return { isPosting: true };
    // The identity check that follows a new profile ends `isPosting`.
    case consumer.CREATE_PROFILE_SUCCESS:
      return { profile: singleObjectFromSingleResponse(data) };
    case consumer.UPDATE_PROFILE_SUCCESS:
    case consumer.UPDATE_CONSUMER_ADDRESS_VALIDATION_FAILURE:
    case consumer.UPDATE_CONSUMER_ADDRESS_SUCCESS:
    case consumer.VERIFICATION_STEP_SUCCESS:
    case idCheck.FINISH_ID_CHECK_WORKFLOW:
      return { isPosting: false };
    case consumer.CREATE_PROFILE_FAILURE:
    case consumer.UPDATE_PROFILE_FAILURE:
    case consumer.UPDATE_CONSUMER_ADDRESS_FAILURE:
      return { ...consumerErrorFields(action, state.countryCode), isPosting: false };
    case consumer.UPDATE_CONSUMER_ADDRESS_REQUEST:
      return { ...noError, isPosting: true };

    case consumer.START_UPDATE_EMAIL_REQUEST:
      return { ...noError, isPosting: true, newEmail: action.newEmail, updateFinished: false };
    case consumer.START_UPDATE_MOBILE_REQUEST:
      return { ...noError, isPosting: true, newMobile: action.newMobile, updateFinished: false };
    case consumer.START_UPDATE_EMAIL_SUCCESS:
      return started(data, 'ChangeEmail-VerifySms');
    case consumer.START_UPDATE_MOBILE_SUCCESS:
      return started(data, 'ChangeMobile-VerifyEmail');
    case consumer.VERIFICATION_STEP_REQUEST:
      return { ...noError, isPosting: true, verificationCode: action.verificationCode };
    case consumer.START_UPDATE_EMAIL_FAILURE:
    case consumer.START_UPDATE_MOBILE_FAILURE:
    case consumer.VERIFICATION_STEP_FAILURE:
    case consumer.FETCH_SUBSCRIPTION_STATUS_FAILURE:
      return { ...consumerErrorFields(action), isPosting: false };
    case consumer.NEXT_VERIFICATION_STEP:
      return {
        verificationStep: nextVerificationStep(action.verificationStep ?? null),
        verificationCode: null,
      };
    case consumer.RESEND_VERIFICATION_CODE:
      return { verificationStep: resendStepFor(action.verificationStep ?? null) };
    case consumer.FINISH_VERIFICATION:
      return {
        email: action.newEmail || state.email,
        mobileNumber: action.newMobile || state.mobileNumber,
        updateFinished: true,
      };
    case consumer.CLEAR_UPDATE_FINISHED:
      return { ...noError, updateFinished: false };

    case consumer.FETCH_SUBSCRIPTION_STATUS_SUCCESS:
      return {
        isPosting: false,
        ...confirmed(data?.status === 'SUBSCRIBED'),
        marketingSubscription: {
          emailOptin: data?.email === 'SUBSCRIBED',
          pushNotificationOptin: data?.pushNotification === 'SUBSCRIBED',
        },
      };
    case consumer.TOGGLE_SUBSCRIPTION_REQUEST:
      return { isPosting: true, isSubscribed: action.isSubscribed };
    case consumer.TOGGLE_SUBSCRIPTION_SUCCESS:
      return {
        ...noError,
        isPosting: false,
        ...confirmed(action.isSubscribed ?? state.isSubscribed),
      };
    case consumer.TOGGLE_SUBSCRIPTION_FAILURE:
      return {
        ...consumerErrorFields(action),
        isPosting: false,
        isSubscribed: action.isSubscribed ?? !state.isSubscribed,
      };
    case consumer.TOGGLE_SUBSCRIPTION_REQUEST_EMAIL_NEW:
    case consumer.TOGGLE_SUBSCRIPTION_REQUEST_PUSH_NEW:
      return { isPosting: true, marketingSubscription: optedIn(state, action) };
    case consumer.TOGGLE_SUBSCRIPTION_SUCCESS_EMAIL_NEW:
    case consumer.TOGGLE_SUBSCRIPTION_SUCCESS_PUSH_NEW:
      return { ...noError, isPosting: false, marketingSubscription: optedIn(state, action) };
    case consumer.TOGGLE_SUBSCRIPTION_FAILURE_EMAIL_NEW:
    case consumer.TOGGLE_SUBSCRIPTION_FAILURE_PUSH_NEW:
      return {
        ...consumerErrorFields(action),
        isPosting: false,
        marketingSubscription: optedIn(state, action),
      };

    case consumer.SET_REGION_DATA:
      return { region: action.region, countryCode: action.countryCode };
    case consumer.CLEAR_REGISTER_EMAIL:
      return { email: null };
    case REGISTER_SUCCESS:
      return { email: action.email };
    case idCheck.VERIFY_CONSUMER_PROFILE_REQUEST:
      return { errorMessage: null };
    case CLEAR_ERROR:
      return state.errorKey || state.errorMessage ? noError : undefined;
  }
}

/** A reply without a body is no list. */
const listOf = (data: ConsumerAction['data']) => (Array.isArray(data) ? data : []);

/** The service's reply, each field with its type and default. */
const fetched = (data: Partial<Consumer> = {}): Partial<ConsumerState> => ({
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

const started = (
  data: ConsumerAction['data'],
  verificationStep: VerificationStep,
): Partial<ConsumerState> => ({ isPosting: false, workflowId: data?.id ?? null, verificationStep });

const confirmed = (isSubscribed: boolean) => ({
  isSubscribed,
  isSubscriptionConfirmed: isSubscribed,
});

const optedIn = (
  { marketingSubscription }: ConsumerState,
  {
    emailOptin = marketingSubscription.emailOptin,
    pushNotificationOptin = marketingSubscription.pushNotificationOptin,
  }: ConsumerAction,
) => ({ emailOptin, pushNotificationOptin });

/** With a country its own text comes first: a suburb is called otherwise in each. */
export function consumerErrorFields(
  { type, error }: FailureAction,
  countryCode?: CountryCode | null,
) {
  const errorKey = error?.json?.errorCode ?? error?.key ?? 'defaultError';
  const key = `consumer.reducer.${type}.${errorKey}`;
  const last = { scope: 'errors.default3' };
  const errorMessage = countryCode
    ? t(`${key}_${countryCode}`, { defaults: [{ scope: key }, last] })
    : t(key, { defaults: [last] });
  return { errorKey, errorMessage };
}
