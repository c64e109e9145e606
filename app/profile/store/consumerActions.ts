import { DEFAULT_COUNTRY_CODES_BY_REGION } from '../../base/constants/regions';
import type { CountryCode, Region } from '../../base/settings';
import type { ConsumerAddress, DeliveryAddress } from './addresses';
import type { VerificationStep } from './verificationSteps';

export const FETCH_CONSUMER_REQUEST = 'consumer/FETCH_CONSUMER_REQUEST';
export const FETCH_CONSUMER_SUCCESS = 'consumer/FETCH_CONSUMER_SUCCESS';
export const FETCH_CONSUMER_FAILURE = 'consumer/FETCH_CONSUMER_FAILURE';
export const FETCH_CONSUMER_SESSIONS_REQUEST = 'consumer/FETCH_CONSUMER_SESSIONS_REQUEST';
export const FETCH_CONSUMER_SESSIONS_SUCCESS = 'consumer/FETCH_CONSUMER_SESSIONS_SUCCESS';
export const FETCH_CONSUMER_SESSIONS_FAILURE = 'consumer/FETCH_CONSUMER_SESSIONS_FAILURE';
export const LOG_OUT_CONSUMER_SESSIONS_REQUEST = 'consumer/LOG_OUT_CONSUMER_SESSIONS_REQUEST';
export const LOG_OUT_CONSUMER_SESSIONS_SUCCESS = 'consumer/LOG_OUT_CONSUMER_SESSIONS_SUCCESS';
export const LOG_OUT_CONSUMER_SESSIONS_FAILURE = 'consumer/LOG_OUT_CONSUMER_SESSIONS_FAILURE';

export const CREATE_PROFILE_REQUEST = 'consumer/CREATE_PROFILE_REQUEST';
export const CREATE_PROFILE_SUCCESS = 'consumer/CREATE_PROFILE_SUCCESS';
export const CREATE_PROFILE_FAILURE = 'consumer/CREATE_PROFILE_FAILURE';
export const UPDATE_PROFILE_REQUEST = 'consumer/UPDATE_PROFILE_REQUEST';
export const UPDATE_PROFILE_SUCCESS = 'consumer/UPDATE_PROFILE_SUCCESS';
export const UPDATE_PROFILE_FAILURE = 'consumer/UPDATE_PROFILE_FAILURE';
export const TERMS_APPROVED = 'consumer/TERMS_APPROVED';

export const FETCH_CONSUMER_DELIVERY_ADDRESSES = 'consumer/FETCH_CONSUMER_DELIVERY_ADDRESSES';
export const FETCH_CONSUMER_DELIVERY_ADDRESSES_SUCCESS =
  'consumer/FETCH_CONSUMER_DELIVERY_ADDRESSES_SUCCESS';
export const FETCH_CONSUMER_DELIVERY_ADDRESSES_FAILURE =
  'consumer/FETCH_CONSUMER_DELIVERY_ADDRESSES_FAILURE';
export const UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED =
  'consumer/UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED';
export const UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_SUCCES =
  'consumer/UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_SUCCES';
export const UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_FAILURE =
  'consumer/UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_FAILURE';
export const DELETE_CONSUMER_DELIVERY_ADDRESS = 'consumer/DELETE_CONSUMER_DELIVERY_ADDRESS';
export const DELETE_CONSUMER_DELIVERY_ADDRESS_SUCCESS =
  'consumer/DELETE_CONSUMER_DELIVERY_ADDRESS_SUCCESS';
export const DELETE_CONSUMER_DELIVERY_ADDRESS_FAILURE =
  'consumer/DELETE_CONSUMER_DELIVERY_ADDRESS_FAILURE';
export const CREATE_CONSUMER_DELIVERY_ADDRESS = 'consumer/CREATE_CONSUMER_DELIVERY_ADDRESS';
export const CREATE_CONSUMER_DELIVERY_ADDRESS_SUCCESS =
  'consumer/CREATE_CONSUMER_DELIVERY_ADDRESS_SUCCESS';
export const CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE =
  'consumer/CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE';
export const VALIDATE_DELIVERY_PHONE_FAILURE = 'consumer/VALIDATE_DELIVERY_PHONE_FAILURE';

export const UPDATE_CONSUMER_ADDRESS_REQUEST = 'consumer/UPDATE_CONSUMER_ADDRESS_REQUEST';
export const UPDATE_CONSUMER_ADDRESS_SUCCESS = 'consumer/UPDATE_CONSUMER_ADDRESS_SUCCESS';
export const UPDATE_CONSUMER_ADDRESS_FAILURE = 'consumer/UPDATE_CONSUMER_ADDRESS_FAILURE';
export const UPDATE_CONSUMER_ADDRESS_VALIDATION_FAILURE =
  'UPDATE_CONSUMER_ADDRESS_VALIDATION_FAILURE';
export const VERIFY_CONSUMER_ADDRESS_REQUEST = 'VERIFY_CONSUMER_ADDRESS_REQUEST';
export const VERIFY_CONSUMER_ADDRESS_SUCCESS = 'VERIFY_CONSUMER_ADDRESS_SUCCESS';
export const VERIFY_CONSUMER_ADDRESS_FAILURE = 'VERIFY_CONSUMER_ADDRESS_FAILURE';

export const START_UPDATE_EMAIL_REQUEST = 'consumer/START_UPDATE_EMAIL_REQUEST';
export const START_UPDATE_EMAIL_SUCCESS = 'consumer/START_UPDATE_EMAIL_SUCCESS';
export const START_UPDATE_EMAIL_FAILURE = 'consumer/START_UPDATE_EMAIL_FAILURE';
export const START_UPDATE_MOBILE_REQUEST = 'consumer/START_UPDATE_MOBILE_REQUEST';
export const START_UPDATE_MOBILE_SUCCESS = 'consumer/START_UPDATE_MOBILE_SUCCESS';
export const START_UPDATE_MOBILE_FAILURE = 'consumer/START_UPDATE_MOBILE_FAILURE';
export const VERIFICATION_STEP_REQUEST = 'consumer/VERIFICATION_STEP_REQUEST';
export const VERIFICATION_STEP_SUCCESS = 'consumer/VERIFICATION_STEP_SUCCESS';
export const VERIFICATION_STEP_FAILURE = 'consumer/VERIFICATION_STEP_FAILURE';
export const NEXT_VERIFICATION_STEP = 'consumer/NEXT_VERIFICATION_STEP';
export const RESEND_VERIFICATION_CODE = 'consumer/RESEND_VERIFICATION_CODE';
export const FINISH_VERIFICATION = 'consumer/FINISH_VERIFICATION';
export const CLEAR_UPDATE_FINISHED = 'consumer/CLEAR_UPDATE_FINISHED';

export const TOGGLE_SUBSCRIPTION_REQUEST = 'consumer/TOGGLE_SUBSCRIPTION_REQUEST';
export const TOGGLE_SUBSCRIPTION_SUCCESS = 'consumer/TOGGLE_SUBSCRIPTION_SUCCESS';
export const TOGGLE_SUBSCRIPTION_FAILURE = 'consumer/TOGGLE_SUBSCRIPTION_FAILURE';
export const FETCH_SUBSCRIPTION_STATUS_REQUEST = 'consumer/FETCH_SUBSCRIPTION_STATUS_REQUEST';
export const FETCH_SUBSCRIPTION_STATUS_SUCCESS = 'consumer/FETCH_SUBSCRIPTION_STATUS_SUCCESS';
export const FETCH_SUBSCRIPTION_STATUS_FAILURE = 'consumer/FETCH_SUBSCRIPTION_STATUS_FAILURE';
export const TOGGLE_SUBSCRIPTION_REQUEST_EMAIL_NEW =
  'consumer/TOGGLE_SUBSCRIPTION_REQUEST_EMAIL_NEW';
export const TOGGLE_SUBSCRIPTION_SUCCESS_EMAIL_NEW =
  'consumer/TOGGLE_SUBSCRIPTION_SUCCESS_EMAIL_NEW';
export const TOGGLE_SUBSCRIPTION_FAILURE_EMAIL_NEW =
  'consumer/TOGGLE_SUBSCRIPTION_FAILURE_EMAIL_NEW';
export const TOGGLE_SUBSCRIPTION_REQUEST_PUSH_NEW = 'consumer/TOGGLE_SUBSCRIPTION_REQUEST_PUSH_NEW';
export const TOGGLE_SUBSCRIPTION_SUCCESS_PUSH_NEW = 'consumer/TOGGLE_SUBSCRIPTION_SUCCESS_PUSH_NEW';
export const TOGGLE_SUBSCRIPTION_FAILURE_PUSH_NEW = 'consumer/TOGGLE_SUBSCRIPTION_FAILURE_PUSH_NEW';

export const SET_REGION_DATA = 'consumer/SET_REGION_DATA';
export const CLEAR_REGISTER_EMAIL = 'consumer/CLEAR_REGISTER_EMAIL';

export const fetchConsumer = () => ({ type: FETCH_CONSUMER_REQUEST }) as const;
export const fetchConsumerSession = () => ({ type: FETCH_CONSUMER_SESSIONS_REQUEST }) as const;
export const logoutConsumerSession = (sessionType: string, id: string) =>
  ({ type: LOG_OUT_CONSUMER_SESSIONS_REQUEST, sessionType, id }) as const;

export const createConsumerProfile = (address: ConsumerAddress) =>
  ({ type: CREATE_PROFILE_REQUEST, address }) as const;
export const updateConsumerProfile = (address: ConsumerAddress) =>
  ({ type: UPDATE_PROFILE_REQUEST, address }) as const;
export const termsApproved = () => ({ type: TERMS_APPROVED }) as const;

export const fetchConsumerDeliveryAddresses = () =>
  ({ type: FETCH_CONSUMER_DELIVERY_ADDRESSES }) as const;
export const updateConsumerDeliveryPreferred = (id: DeliveryAddress['id']) =>
  ({ type: UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED, id }) as const;
export const deleteConsumerDeliveryAddress = (id: DeliveryAddress['id']) =>
  ({ type: DELETE_CONSUMER_DELIVERY_ADDRESS, id }) as const;
export const createNewConsumerDeliveryAddress = (
  deliveryAddress: Pick<DeliveryAddress, 'name' | 'phoneNumber' | 'preferred'> & {
    address: ConsumerAddress;
  },
) => ({ type: CREATE_CONSUMER_DELIVERY_ADDRESS, deliveryAddress }) as const;

export const updateConsumerAddress = (address: ConsumerAddress) =>
  ({ type: UPDATE_CONSUMER_ADDRESS_REQUEST, address }) as const;
export const verifyConsumerAddress = (address: ConsumerAddress) =>
  ({ type: VERIFY_CONSUMER_ADDRESS_REQUEST, address }) as const;

export const startUpdateConsumerEmail = (newEmail: string) =>
  ({ type: START_UPDATE_EMAIL_REQUEST, newEmail }) as const;
export const startUpdateConsumerMobile = (newMobile: string) =>
  ({ type: START_UPDATE_MOBILE_REQUEST, newMobile }) as const;
export const doVerificationStep = (verificationCode: string) =>
  ({ type: VERIFICATION_STEP_REQUEST, verificationCode }) as const;
export const stepForward = (verificationStep: VerificationStep | null) =>
  ({ type: NEXT_VERIFICATION_STEP, verificationStep }) as const;
export const resendVerificationCode = (verificationStep: VerificationStep | null) =>
  ({ type: RESEND_VERIFICATION_CODE, verificationStep }) as const;
/** The values that are proved now. `updateFinished`: the form of this change is still the one that shows it. */
export const finishVerification = (
  newEmail?: string | null,
  newMobile?: string | null,
  updateFinished = true,
) => ({ type: FINISH_VERIFICATION, newEmail, newMobile, updateFinished }) as const;
export const clearUpdateFinished = () => ({ type: CLEAR_UPDATE_FINISHED }) as const;

export const toggleSubscription = (isSubscribed: boolean) =>
  ({ type: TOGGLE_SUBSCRIPTION_REQUEST, isSubscribed }) as const;
export const fetchSubscriptionStatus = () => ({ type: FETCH_SUBSCRIPTION_STATUS_REQUEST }) as const;
export const toggleSubscriptionEmailNew = (emailOptin: boolean) =>
  ({ type: TOGGLE_SUBSCRIPTION_REQUEST_EMAIL_NEW, emailOptin }) as const;
export const toggleSubscriptionPushNew = (pushNotificationOptin: boolean) =>
  ({ type: TOGGLE_SUBSCRIPTION_REQUEST_PUSH_NEW, pushNotificationOptin }) as const;

export const setRegionData = (region: Region, countryCode?: CountryCode | '' | null) =>
  ({
    type: SET_REGION_DATA,
    region,
    countryCode: countryCode || DEFAULT_COUNTRY_CODES_BY_REGION[region],
  }) as const;
