/*
 * Describes the requests about a consumer's own account: profile, addresses, sessions,
 * subscriptions and linked flyer membership. Each export takes the token and region first and the
 * call's own arguments second; its row only builds the method, path and body, and consumerApi
 * sends them. Changing an email or mobile takes several requests: a start call, then
 * doUpdateConsumerVerificationStep with the workflow id and step name until the change is through.
 */
import { consumerApi, get, type Id, path, post, put, remove, unseen } from './call';

export const doFetchConsumerRequest = consumerApi(() => get('consumers'));
/**
 * The flag comes after the spread, so it is true even if the profile holds a key of the same name.
 */
export const doCreateConsumerProfileRequest = consumerApi((profile: object) =>
  post('consumers/profile', { ...profile, shouldDoDuplicateIdentityCheck: true }),
);
export const doUpdateConsumerProfileRequest = consumerApi((profile: object) =>
  put('consumers/profile', profile),
);
export const doUpdateConsumerAddressRequest = consumerApi((address: object) =>
  put('consumers/profile/address', address),
);
export const doGetCreditLimit = consumerApi(() => get('consumers/limit'));

export const doFetchConsumerDeliveryAddressRequest = consumerApi(() =>
  get('consumers/shipping-addresses'),
);
export const doCreateConsumerDeliveryAddressRequest = consumerApi((address: object) =>
  post('consumers/shipping-addresses', address),
);
/** Makes it the preferred one. */
export const doUpdateConsumerDeliveryAddressRequest = consumerApi((id: Id) =>
  put(path`consumers/shipping-addresses/${id}/preferred`),
);
export const doDeleteConsumerDeliveryAddressRequest = consumerApi((id: Id) =>
  remove(path`consumers/shipping-addresses/${id}`),
);

export const doFetchConsumerSessionsRequest = consumerApi(() => get('consumers/sessions'));
/**
 * Both parts are encoded by the path tag, so an id of 'a/b' goes out as sessions/DEVICE/a%2Fb and
 * stays one segment.
 */
export const doDeleteConsumerSessionRequest = consumerApi((sessionType: string, id: Id) =>
  remove(path`consumers/sessions/${sessionType}/${id}`),
);

/**
 * The request is the same with or without unseen. It only widens the type from a change to a plain
 * call, so the reply does not carry the mark that asks for errand.
 */
export const doUpdateConsumerEmailStart = consumerApi(() =>
  unseen(post('consumers/change-email/start')),
);
export const doUpdateConsumerMobileStart = consumerApi(() =>
  unseen(post('consumers/change-mobile/start')),
);

/** The kind of change and the step in it, by the service's name for the step. */
const verificationSteps = new Map<string, readonly [change: string, step: string]>([
  ['ChangeEmail-VerifySms', ['change-email', 'verify-sms']],
  ['ChangeEmail-ResendSms', ['change-email', 'verify-sms-resend']],
  ['ChangeEmail-SetNewEmail', ['change-email', 'new-email']],
  ['ChangeEmail-VerifyNewEmail', ['change-email', 'verify-new-email']],
  ['ChangeMobile-VerifyEmail', ['change-mobile', 'verify-email']],
  ['ChangeMobile-ResendEmail', ['change-mobile', 'verify-email-resend']],
  ['ChangeMobile-SetNewMobile', ['change-mobile', 'new-mobile']],
  ['ChangeMobile-VerifyNewMobile', ['change-mobile', 'verify-new-mobile']],
]);

/** Where the step goes to; nowhere when there is no such step. */
function verificationStepUrl(verificationStep: string, workflowId: string) {
  // An unknown step falls back to an empty list, which leaves both names undefined. The check
  // below then returns undefined instead of a path with the word "undefined" in it.
  const [change, step] = verificationSteps.get(verificationStep) ?? [];
  // For 'ChangeEmail-VerifySms' and workflow 'w' this gives consumers/change-email/w/verify-sms.
  return change && step && path`consumers/${change}/${workflowId}/${step}`;
}

interface VerificationStep {
  workflowId: string | null;
  /** As the service's last reply named it. */
  verificationStep: string | null;
  /**
   * Which of these three are filled depends on the step. The ones left undefined drop out of the
   * JSON body.
   */
  verificationCode?: string | null;
  newEmail?: string | null;
  newMobile?: string | null;
}

/** The next step of a change that one of the two calls above began. */
export const doUpdateConsumerVerificationStep = consumerApi(
  ({ workflowId, verificationStep, verificationCode, newEmail, newMobile }: VerificationStep) => {
    // A null or empty step or workflow id, like an unknown step, leaves url without a value, so
    // the call rejects before anything is sent.
    const url = verificationStep && workflowId && verificationStepUrl(verificationStep, workflowId);
    if (!url) throw new Error('No endpoint');
    return post(url, { code: verificationCode, newEmail, newMobile });
  },
);

export const doFetchConsumerSubscriptionStatus = consumerApi(() =>
  get('consumers/subscriptions/marketing'),
);
/**
 * One path serves both directions and the method tells them apart: true sends PUT, false sends
 * DELETE, both without a body.
 */
export const doToggleConsumerSubscription = consumerApi((isSubscribed: boolean) =>
  (isSubscribed ? put : remove)('consumers/subscriptions/marketing'),
);
type Subscription = 'subscribe' | 'unsubscribe';
/**
 * Sets both channels in one request, so the caller must give the wanted state of each, not just
 * the one that changed.
 */
export const doToggleConsumerSubscriptionNew = consumerApi(
  (email: Subscription, pushNotification: Subscription) =>
    post('consumers/subscriptions/marketing', { email, pushNotification }),
);

/**
 * Picks out the two fields, so anything else in flyerDetails stays on the phone.
 */
export const doAddFlyerDetails = consumerApi(
  ({ flyerDetails: { memberId, surname } }: FlyerDetails) =>
    post('consumers/linked-accounts/qantas-frequent-flyer', { memberId, surname }),
);
/**
 * The empty fallback keeps the text "undefined" out of the address. Without a member id the path
 * ends in the slash.
 */
export const doRemoveFlyerDetails = consumerApi(({ flyerDetails: { memberId } }: FlyerDetails) =>
  remove(path`consumers/linked-accounts/qantas-frequent-flyer/${memberId ?? ''}`),
);
interface FlyerDetails {
  flyerDetails: { memberId?: string; surname?: string };
}
