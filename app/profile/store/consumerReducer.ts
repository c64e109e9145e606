import { singleObjectFromSingleResponse } from '../../base/responseNormalizers';
import { CLEAR_ERROR } from '../../base/workflows/clearError';
import { t } from '../../i18n/translator';
import * as idCheck from '../../id-check/store/actions';
import { REGISTER_SUCCESS } from '../../register/store/actions';
import type { ConsumerAction } from './ConsumerAction';
import * as consumer from './consumerActions';
import { consumerErrorFields } from './consumerErrorFields';
import { fetched, listOf, optedIn, started, subscribed } from './consumerReplies';
import { type ConsumerState, initialState } from './consumerState';
import { nextVerificationStep, resendStepFor } from './verificationSteps';

const noError = { errorKey: null, errorMessage: null };
const begun = { ...noError, isPosting: true, workflowId: null, updateFinished: false };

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
    case consumer.CREATE_CONSUMER_DELIVERY_ADDRESS:
      return { ...noError, isPosting: true };
    case consumer.CREATE_CONSUMER_DELIVERY_ADDRESS_SUCCESS:
      return {
        isPosting: false,
        deliveryAddresses: data?.id ? [...state.deliveryAddresses, data] : state.deliveryAddresses,
      };
    case consumer.CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE:
      return { ...failed(action), isFetching: false };
    case consumer.UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_SUCCES:
      return {
        deliveryAddresses: state.deliveryAddresses.map((address) => ({
          ...address,
          preferred: address.id === action.deliveryAddressId,
        })),
      };
    case consumer.DELETE_CONSUMER_DELIVERY_ADDRESS_SUCCESS:
      return {
        deliveryAddresses: state.deliveryAddresses.filter(
          ({ id }) => id !== action.deliveryAddressId,
        ),
      };
    case consumer.VALIDATE_DELIVERY_PHONE_FAILURE:
      return {
        isPosting: false,
        errorKey: 'invalid_object',
        errorMessage: t(
          `consumer.reducer.${consumer.CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE}.invalid_object`,
        ),
      };

    case consumer.TERMS_APPROVED:
    case consumer.UPDATE_PROFILE_REQUEST:
      return { isPosting: true };
    // The identity check that follows a new profile ends `isPosting`.
    case consumer.CREATE_PROFILE_SUCCESS:
      return { profile: singleObjectFromSingleResponse(data) };
    case consumer.UPDATE_PROFILE_SUCCESS:
    case consumer.UPDATE_CONSUMER_ADDRESS_SUCCESS:
      return {
        profile: { ...state.profile, ...(action.address && { address: action.address }) },
        isPosting: false,
      };
    case consumer.UPDATE_CONSUMER_ADDRESS_VALIDATION_FAILURE:
    case idCheck.FINISH_ID_CHECK_WORKFLOW:
      return { isPosting: false };
    case consumer.CREATE_PROFILE_FAILURE:
    case consumer.UPDATE_CONSUMER_ADDRESS_FAILURE:
      return { ...failed(action), ...consumerErrorFields(action, state.countryCode) };
    case consumer.UPDATE_PROFILE_FAILURE:
      return { ...consumerErrorFields(action, state.countryCode), isPosting: false };
    case consumer.UPDATE_CONSUMER_ADDRESS_REQUEST:
      return { ...noError, isPosting: true };

    case consumer.START_UPDATE_EMAIL_REQUEST:
      return { ...begun, contactInChange: 'email', newEmail: action.newEmail };
    case consumer.START_UPDATE_MOBILE_REQUEST:
      return { ...begun, contactInChange: 'mobile', newMobile: action.newMobile };
    case consumer.START_UPDATE_EMAIL_SUCCESS:
      return started(state, data, 'email', 'ChangeEmail-VerifySms');
    case consumer.START_UPDATE_MOBILE_SUCCESS:
      return started(state, data, 'mobile', 'ChangeMobile-VerifyEmail');
    case consumer.VERIFICATION_STEP_REQUEST:
      return { ...noError, isPosting: true, verificationCode: action.verificationCode };
    case consumer.START_UPDATE_EMAIL_FAILURE:
      return state.contactInChange === 'mobile' ? undefined : failed(action);
    case consumer.START_UPDATE_MOBILE_FAILURE:
      return state.contactInChange === 'email' ? undefined : failed(action);
    case consumer.VERIFICATION_STEP_SUCCESS:
      return isOvertaken(state, action) ? undefined : { isPosting: false };
    case consumer.VERIFICATION_STEP_FAILURE:
      return isOvertaken(state, action) ? undefined : failed(action);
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
        updateFinished: action.updateFinished || state.updateFinished,
      };
    case consumer.CLEAR_UPDATE_FINISHED:
      return { ...noError, updateFinished: false };

    case consumer.FETCH_SUBSCRIPTION_STATUS_REQUEST:
      return unlessFirst(state, { isPosting: true });
    case consumer.FETCH_SUBSCRIPTION_STATUS_SUCCESS:
      return subscriptionTold(state, data);
    case consumer.FETCH_SUBSCRIPTION_STATUS_FAILURE:
      return action.error?.error === 404 // there is none
        ? subscriptionTold(state)
        : unlessFirst(state, { isPosting: state.isSubscriptionAwaited });
    case consumer.TOGGLE_SUBSCRIPTION_REQUEST:
      return { isPosting: true, isSubscribed: action.isSubscribed, isSubscriptionAwaited: true };
    case consumer.TOGGLE_SUBSCRIPTION_SUCCESS: {
      const { isSubscribed = state.isSubscribed } = action;
      const isSubscriptionAwaited = state.isSubscribed !== isSubscribed;
      const channels = { emailOptin: isSubscribed, pushNotificationOptin: isSubscribed };
      const next = { ...state, isSubscriptionAwaited };
      return { ...noError, isSubscriptionAwaited, ...subscribed(next, channels) };
    }
    case consumer.TOGGLE_SUBSCRIPTION_FAILURE:
      return {
        ...failed(action),
        // Not after a sign-out, which lets the request go.
        isSubscriptionAwaited:
          state.isSubscriptionAwaited &&
          !action.error &&
          state.isSubscribed !== action.isSubscribed,
        ...(action.error && { isSubscribed: state.isSubscriptionConfirmed ?? false }),
      };
    case consumer.TOGGLE_SUBSCRIPTION_REQUEST_EMAIL_NEW:
    case consumer.TOGGLE_SUBSCRIPTION_REQUEST_PUSH_NEW:
      return { isPosting: true, marketingSubscription: optedIn(state, action) };
    case consumer.TOGGLE_SUBSCRIPTION_SUCCESS_EMAIL_NEW:
    case consumer.TOGGLE_SUBSCRIPTION_SUCCESS_PUSH_NEW:
      // Each press states both channels, so the next one waits for the reading.
      return { ...noError, ...subscribed(state, optedIn(state, action)), isPosting: true };
    case consumer.TOGGLE_SUBSCRIPTION_FAILURE_EMAIL_NEW:
    case consumer.TOGGLE_SUBSCRIPTION_FAILURE_PUSH_NEW:
      return {
        ...failed(action),
        ...(action.error && { marketingSubscription: optedIn(state, action) }),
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

const failed = (action: ConsumerAction) => ({
  ...consumerErrorFields(action),
  isPosting: action.outcome === 'unknown', // it is being looked up
});

function subscriptionTold(
  state: ConsumerState,
  data?: { email?: string; pushNotification?: string; status?: string },
): Partial<ConsumerState> {
  const isOn = (status?: string) => status === 'SUBSCRIBED';
  const channels = {
    emailOptin: isOn(data?.email),
    pushNotificationOptin: isOn(data?.pushNotification),
  };
  const { isPosting, ...told } = subscribed(state, channels, isOn(data?.status));
  return { ...told, ...unlessFirst(state, { isPosting }) };
}

/** The first reading of what marketing the consumer gets keeps no switch waiting: none is drawn before it. */
const unlessFirst = (state: ConsumerState, change: Pick<ConsumerState, 'isPosting'>) =>
  state.isSubscriptionConfirmed === null ? {} : change;

/** The answer belongs to a contact change that was given up for another one. */
const isOvertaken = ({ workflowId }: ConsumerState, action: ConsumerAction) =>
  action.workflowId !== undefined && action.workflowId !== workflowId;
