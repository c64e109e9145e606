/*
 * Exercises the consumer workflows from dispatched action to result, which is read from the slice,
 * the active route, the phone's storage and the requests that the service received. It goes from
 * the fetch at login through changes of contact data, addresses and sessions to the marketing
 * switches. Answers are held back, refused or made to fail in order to reach the late and the
 * unhappy cases. Sagas go on after a dispatch, so results are mostly awaited; where an assertion
 * follows a dispatch directly, the change has to happen within that dispatch.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { SEEDED_PASSWORD } from '../../../server/seeds';
import { appUnderTest, arrivalAt, pass, route, until } from '../../../tests/appUnderTest';
import { goTo } from '../../../tests/goTo';
import { LAST_USER_EMAIL } from '../../base/constants/storageKeys';
import { NavigationService } from '../../base/navigation/NavigationService';
import {
  login,
  PIN_CODE_SET,
  PIN_SETUP_COMPLETED,
  setPinCode,
  signOut,
  TOUCH_ID_SET,
} from '../../login/store/actions';
import { getPinCodeEnabledForUser } from '../../login/store/selectors';
import { phonePart } from '../../platform/phonePart';
import { QUEUE_TOAST } from '../../ui/toast/store/actions';
import * as consumer from '../store/consumerActions';
import {
  getConsumerDeliveryAddresses,
  getIsVerifyingOrResending,
} from '../store/consumerSelectors';
import { getCreditLimit } from '../store/creditLimitSelectors';

const app = appUnderTest();
/**
 * Reads app.store at each call, since no hook has run yet when this line is evaluated.
 */
const dispatch = (action: { type: string }) => app.store.dispatch(action);
const rememberedEmail = () => phonePart('storage').items.get()[LAST_USER_EMAIL];
const home = { line1: '1 Finch Lane', suburb: 'Perth', state: 'WA', postcode: '6000' };

beforeEach(() => app.startIn('AU'));

test.each([
  ['AU', 'Penrose', 'AUD'],
  ['NZ', 'Ridley', 'NZD'],
  ['US', 'Hartwell', 'USD'],
  ['CA', 'Bellerose', 'CAD'],
  ['GB', 'Thorncroft', 'GBP'],
] as const)('%s: a login fetches the consumer once', async (countryCode, surname, currency) => {
  await app.startIn(countryCode);
  const email = `${countryCode.toLowerCase()}@example.com`;
  await app.logIn(email);
  expect(await app.asked('GET consumers')).toHaveLength(1);
  expect(app.consumer).toMatchObject({ email, countryCode, profile: { name: { surname } } });
  expect(getCreditLimit(app.store.getState())).toEqual({ amount: 0, currency });
});

test('each fetch tells the phone whom to expect at the next login', async () => {
  await app.logIn();
  // Storage is emptied after the login, so an address found there later can only come from the
  // second fetch.
  phonePart('storage').items.set({});
  dispatch(consumer.fetchConsumer());
  await until(() => expect(rememberedEmail()).toBe('au@example.com'));
});

// A full change takes two codes. For an address the steps waiting for them are
// ChangeEmail-VerifySms and ChangeEmail-VerifyNewEmail, for a number ChangeMobile-VerifyEmail and
// ChangeMobile-VerifyNewMobile. That is why a test that completes a change calls enter twice, and
// waits for the second step in between.
describe('a change of e-mail address or mobile number', () => {
  const codeIsAsked = () => arrivalAt('updateVerificationStep');
  // Opens the form before the change begins, because the tests expect to be led back to it at the
  // end.
  async function start(change: { type: string }, screen: string) {
    goTo(screen);
    dispatch(change);
    await codeIsAsked();
  }
  const startEmail = (email = 'isla@example.com') =>
    start(consumer.startUpdateConsumerEmail(email), 'updateEmail');
  const startMobile = () => start(consumer.startUpdateConsumerMobile('0491579455'), 'updateMobile');
  // The default is evaluated at each call, so the second enter picks up the code of the second
  // step. A test that wants another code wraps it in a promise.
  const enter = async (code = app.service.lastCode()) =>
    dispatch(consumer.doVerificationStep(await code));
  const stepIs = (step: string) => until(() => expect(app.consumer.verificationStep).toBe(step));

  test('of the address: the service, this phone and the next login know the new one', async () => {
    await app.logIn();
    await startMobile(); // given up
    NavigationService.goBack();

    await startEmail();
    await enter();
    await stepIs('ChangeEmail-VerifyNewEmail');
    // Nobody types anything for this middle step: once the first code is accepted the app sends
    // the new address by itself, hence the null code.
    const [newValue] = await app.asked(
      `POST consumers/change-email/${app.consumer.workflowId}/new-email`,
    );
    expect(newValue?.body).toMatchObject({ code: null, newEmail: 'isla@example.com' });
    // The number typed in the abandoned change may still be in the slice, and must not be taken
    // over when the address change ends.
    const before = app.consumer.mobileNumber;
    await enter();
    await arrivalAt('updateEmail');
    expect(app.consumer).toMatchObject({ email: 'isla@example.com', updateFinished: true });
    expect(app.consumer.mobileNumber).toBe(before);

    dispatch(signOut());
    await arrivalAt('launchRoot');
    expect(app.store.getState().auth.userEmail).toBe('isla@example.com');
    // The old address has to be refused, which shows that the service has made the change and not
    // only the app.
    dispatch(login('au@example.com', SEEDED_PASSWORD));
    await until(() => expect(app.store.getState().auth.errorMessage).toBeTruthy());
    await app.logIn('isla@example.com');
  });

  test('of the address: its quick logins end, those of another consumer stay', async () => {
    await app.logIn();
    // Touch ID belongs to the address that is about to change, the PIN to another consumer on the
    // same phone. Only the first may be cleared.
    app.store.dispatch({ type: TOUCH_ID_SET, touchIDEnabledFor: 'au@example.com' });
    app.store.dispatch({ type: PIN_CODE_SET, pinCodeEnabledFor: 'nz@example.com' });
    await startEmail();
    await enter();
    await stepIs('ChangeEmail-VerifyNewEmail');
    await enter();
    await until(() => expect(app.store.getState().auth.touchIDEnabledFor).toBeNull());
    expect(app.store.getState().auth.pinCodeEnabledFor).toBe('nz@example.com');
  });

  test('of the address, as a keyboard writes it: a PIN set afterwards still shows as on', async () => {
    await app.logIn();
    await startEmail('Isla@example.com ');
    await enter();
    await stepIs('ChangeEmail-VerifyNewEmail');
    await enter();
    await arrivalAt('updateEmail');
    dispatch(setPinCode('2580'));
    await app.store.seen(PIN_SETUP_COMPLETED);
    // The fetch brings the address as the service writes it, without the capital and the trailing
    // space. The PIN, set before this fetch, must still be recognised as this consumer's.
    dispatch(consumer.fetchConsumer());
    await until(() => expect(app.consumer.email).toBe('isla@example.com'));
    expect(getPinCodeEnabledForUser(app.store.getState())).toBe(true);
  });

  test('of the number: the consumer is fetched again at its end', async () => {
    await app.logIn();
    await startMobile();
    await enter();
    await stepIs('ChangeMobile-VerifyNewMobile');
    // Counted just before the last code, because the login has fetched the consumer already; what
    // matters is one fetch more than this.
    const fetched = app.count(consumer.FETCH_CONSUMER_SUCCESS);
    await enter();
    await arrivalAt('updateMobile');
    await until(() => expect(app.count(consumer.FETCH_CONSUMER_SUCCESS)).toBe(fetched + 1));
    expect(app.consumer.mobileNumber).toBe('0491579455');
  });

  test('ends with a wrong code, and can be begun anew until there were too many', async () => {
    await app.logIn();
    // Tries 1 to 4 give invalid_code, the fifth max_attempts_reached. A wrong code ends the whole
    // change and leads back to the form, so each round has to start a new one.
    for (let tries = 1; tries <= 5; tries++) {
      await startEmail();
      await enter(Promise.resolve('wrong!'));
      await arrivalAt('updateEmail');
      const errorKey = tries < 5 ? 'invalid_code' : 'max_attempts_reached';
      expect(app.consumer.errorKey).toBe(errorKey);
    }
    // After the fifth wrong code another change still goes through, given the right codes.
    await startEmail();
    await enter();
    await stepIs('ChangeEmail-VerifyNewEmail');
    await enter();
    await until(() => expect(rememberedEmail()).toBe('isla@example.com'));
  });

  test('another code takes the place of the first', async () => {
    await app.logIn();
    await startEmail();
    // Must be read before the resend, after which lastCode would give the newer code.
    const first = await app.service.lastCode();
    dispatch(consumer.resendVerificationCode(app.consumer.verificationStep));
    // The step turns to the resend within the dispatch, and back to waiting for a code when the
    // service has answered. The busy flag follows it both ways.
    expect(app.consumer.verificationStep).toBe('ChangeEmail-ResendSms');
    expect(getIsVerifyingOrResending(app.store.getState())).toBe(true);
    await stepIs('ChangeEmail-VerifySms');
    expect(getIsVerifyingOrResending(app.store.getState())).toBe(false);
    await enter(Promise.resolve(first));
    await arrivalAt('updateEmail');
    expect(app.consumer.errorKey).toBe('invalid_code');
  });

  test('a code that comes late does not disturb the next change', async () => {
    await app.logIn();
    await startEmail();
    // The star stands for the workflow id. The answer is kept back until release, so that the next
    // change can begin before it.
    await app.service.hold('POST consumers/change-email/*/verify-sms-resend');
    dispatch(consumer.resendVerificationCode(app.consumer.verificationStep));
    // Built now, because the next change puts its own workflowId into the slice.
    const call = `POST consumers/change-email/${app.consumer.workflowId}/verify-sms-resend`;
    await until(async () => expect(await app.asked(call)).toHaveLength(1));
    NavigationService.goBack();
    await startMobile();
    await app.service.release();
    // The late answer carries the workflowId of the first change, so the second one has to stay at
    // its first step.
    await app.store.seen(consumer.VERIFICATION_STEP_SUCCESS);
    expect(app.consumer.verificationStep).toBe('ChangeMobile-VerifyEmail');
  });

  test('an address that is taken leads back, and who has left already has given the change up', async () => {
    await app.logIn();
    await startEmail('nz@example.com');
    await enter();
    await arrivalAt('updateEmail');
    expect(app.consumer.errorKey).toBe('duplicate_email');

    await startEmail('nz@example.com');
    // This time the screen is left while the first code is still being checked. The service
    // accepts the code, but the new address must not be sent after it.
    await app.service.hold('POST consumers/change-email/*/verify-sms');
    await enter();
    const call = `POST consumers/change-email/${app.consumer.workflowId}/verify-sms`;
    await until(async () => expect(await app.asked(call)).toHaveLength(1));
    NavigationService.goBack();
    await app.service.release();
    // Two successes: the first code of the earlier attempt, whose address was refused only
    // afterwards, and the one released just now.
    await until(() => expect(app.count(consumer.VERIFICATION_STEP_SUCCESS)).toBe(2));
    expect(route()).toBe('updateEmail');
    // The path holds the id of the second attempt, so the request that the first one made is not
    // counted.
    const newValue = `POST consumers/change-email/${app.consumer.workflowId}/new-email`;
    expect(await app.asked(newValue)).toEqual([]);
  });
});

describe('addresses', () => {
  test('a post-office box is no home, a street is', async () => {
    await app.logIn();
    goTo('updateAddress');
    dispatch(consumer.updateConsumerAddress({ ...home, line1: 'PO Box 12' }));
    // Nothing is awaited here: the app refuses the box within the dispatch, and errorKey names the
    // line at fault.
    expect(app.store.getState().address.errorKey).toBe('line1');
    expect(app.consumer.isPosting).toBe(false);

    dispatch(consumer.updateConsumerAddress(home));
    await arrivalAt('profile');
    await until(() => expect(app.consumer.profile?.address).toMatchObject(home));
    // One request for two updates, so the box never reached the service.
    expect(await app.asked('PUT consumers/profile/address')).toHaveLength(1);
  });

  // Each row pairs an address with the action that ends its check. Either way isPosting has to be
  // false again, or the form would stay blocked.
  test.each([
    [{ ...home, line1: 'Parcel Locker 1' }, consumer.VERIFY_CONSUMER_ADDRESS_FAILURE],
    [{ ...home, postcode: '1' }, consumer.VERIFY_CONSUMER_ADDRESS_FAILURE],
    [home, consumer.VERIFY_CONSUMER_ADDRESS_SUCCESS],
  ])('looking at %j again ends with %s', async (address, outcome) => {
    await app.logIn();
    dispatch(consumer.verifyConsumerAddress(address));
    await app.store.seen(outcome);
    expect(app.consumer.isPosting).toBe(false);
  });

  const parcels = {
    name: 'Sam Oakley',
    phoneNumber: '0491570006',
    preferred: true,
    address: home,
  };
  const listed = () => getConsumerDeliveryAddresses(app.store.getState());

  test('a new one for parcels is saved once, and is the only preferred one', async () => {
    await app.logIn();
    goTo('addDeliveryAddress');
    // Sent twice, as by a double press; a single address may come of it.
    dispatch(consumer.createNewConsumerDeliveryAddress(parcels));
    dispatch(consumer.createNewConsumerDeliveryAddress(parcels));
    await arrivalAt('updateDeliveryAddress');
    // The new address comes first among four and takes the preference for itself.
    await until(() =>
      expect(listed().map(({ preferred }) => preferred)).toEqual([true, false, false, false]),
    );
    expect(listed()[0]).toMatchObject({ name: 'Sam Oakley', address1: '1 Finch Lane' });
    // The new address has the id 4. One call for it shows that the second press did nothing.
    expect(await app.asked('PUT consumers/shipping-addresses/4/preferred')).toHaveLength(1);

    dispatch(consumer.deleteConsumerDeliveryAddress(listed()[0]?.id ?? 0));
    await until(() => expect(listed()).toHaveLength(3));
  });

  test('a phone number with a plus sign is not sent', async () => {
    await app.logIn();
    const phoneNumber = '+61491570006';
    dispatch(consumer.createNewConsumerDeliveryAddress({ ...parcels, phoneNumber }));
    // Refused within the dispatch, so the list of requests can be checked without waiting for an
    // answer.
    expect(app.consumer.errorKey).toBe('invalid_object');
    expect(await app.asked('POST consumers/shipping-addresses')).toEqual([]);
  });
});

// Each row gives the form, the call to hold back, the action that causes it, and the action to
// await after the release. Without the last one the route could be checked before the workflow has
// dealt with the answer.
test.each([
  [
    'updateEmail',
    'change-email/start',
    consumer.startUpdateConsumerEmail('isla@example.com'),
    consumer.START_UPDATE_EMAIL_SUCCESS,
  ],
  [
    'addDeliveryAddress',
    'shipping-addresses',
    consumer.createNewConsumerDeliveryAddress({
      name: 'Sam Oakley',
      phoneNumber: '0491570006',
      preferred: false,
      address: home,
    }),
    QUEUE_TOAST,
  ],
])(
  'who has gone from %s to another tab is not called back by the late answer',
  async (form, call, save, end) => {
    await app.logIn();
    goTo(form);
    await app.service.hold(`POST consumers/${call}`);
    dispatch(save);
    await until(async () => expect(await app.asked(`POST consumers/${call}`)).toHaveLength(1));
    // The tab is changed while the request is still open. It shows ordersManagement, which has to
    // stay in front after the answer.
    NavigationService.navigate('orders');
    await app.service.release();
    await app.store.seen(end);
    expect(route()).toBe('ordersManagement');
  },
);

test('a login elsewhere is ended, and the list read again', async () => {
  await app.logIn();
  dispatch(consumer.fetchConsumerSession());
  await until(() => expect(app.consumer.sessions).toHaveLength(3));
  // Both ids are taken before the first logout, because the list is read again after it. Three
  // sessions less two leave one.
  const [first, second] = app.consumer.sessions;
  dispatch(consumer.logoutConsumerSession('PORTAL', first?.id ?? ''));
  dispatch(consumer.logoutConsumerSession('PORTAL', second?.id ?? ''));
  await until(() => expect(app.consumer.sessions).toHaveLength(1));
});

describe('marketing', () => {
  const call = 'consumers/subscriptions/marketing';

  test('is asked for until the service has told', async () => {
    await app.service.failNext(`GET ${call}`, 503);
    await app.logIn();
    await app.store.seen(consumer.FETCH_SUBSCRIPTION_STATUS_FAILURE);
    // Null means not known yet, which differs from false. After the 503 it has to stay null, until
    // time has passed and the app has asked again.
    expect(app.consumer.isSubscriptionConfirmed).toBeNull();
    await pass(3);
    await until(() => expect(app.consumer.isSubscriptionConfirmed).toBe(false));
  });

  test('that nobody has set yet is off, and can be switched on', async () => {
    await app.service.failNext(`GET ${call}`, 404);
    await app.logIn();
    await until(() => expect(app.consumer.isSubscriptionConfirmed).toBe(false));
    // The false comes from the 404 itself, which is read as "no choice stored", and not from a
    // successful answer.
    expect(app.count(consumer.FETCH_SUBSCRIPTION_STATUS_SUCCESS)).toBe(0);
  });

  test('of three presses within a second the last is sent', async () => {
    await app.logIn();
    // The presses end at true, so one PUT is expected and no DELETE: the first two are dropped
    // before anything is sent.
    for (const isSubscribed of [true, false, true]) {
      dispatch(consumer.toggleSubscription(isSubscribed));
    }
    await pass(1);
    await app.store.seen(consumer.TOGGLE_SUBSCRIPTION_SUCCESS);
    expect(await app.asked(`PUT ${call}`)).toHaveLength(1);
    expect(await app.asked(`DELETE ${call}`)).toHaveLength(0);
    await until(() => expect(app.consumer).toMatchObject({ isSubscribed: true, isPosting: false }));
  });

  test('a switch that the service refuses stands as before', async () => {
    await app.logIn();
    await app.service.failNext(`PUT ${call}`, 422, 'consumer_subscription_failure');
    dispatch(consumer.toggleSubscription(true));
    await pass(1);
    await app.store.seen(consumer.TOGGLE_SUBSCRIPTION_FAILURE);
    expect(app.consumer.isSubscribed).toBe(false);
    // Asks for some text with a word character in it, not for a certain wording.
    expect(app.consumer.errorMessage).toMatch(/\w/);
  });

  test('pressed twice and refused, it stands as the service holds it', async () => {
    await app.logIn();
    dispatch(consumer.toggleSubscription(true));
    await pass(1);
    await app.store.seen(consumer.TOGGLE_SUBSCRIPTION_SUCCESS);
    await app.service.failNext(`PUT ${call}`, 422);
    // The service holds true at this point. The presses go to false and back to true, and the PUT
    // is refused. Undoing only the last press would leave false, so the workflow has to return to
    // what the service last confirmed.
    for (const isSubscribed of [false, true]) dispatch(consumer.toggleSubscription(isSubscribed));
    await pass(1);
    await app.store.seen(consumer.TOGGLE_SUBSCRIPTION_FAILURE);
    expect(app.consumer.isSubscribed).toBe(true);
  });

  test('one channel changes, the other is sent as it stands', async () => {
    await app.logIn();
    dispatch(consumer.toggleSubscriptionPushNew(true));
    await app.store.seen(consumer.TOGGLE_SUBSCRIPTION_SUCCESS_PUSH_NEW);
    dispatch(consumer.toggleSubscriptionEmailNew(true));
    await app.store.seen(consumer.TOGGLE_SUBSCRIPTION_SUCCESS_EMAIL_NEW);
    // Each request carries both channels. The first switches push on while e-mail is still off;
    // the second switches e-mail on and repeats push as subscribed, since leaving it out or
    // sending an old value could undo it.
    const bodies = (await app.asked(`POST ${call}`)).map(({ body }) => body);
    expect(bodies).toEqual([
      { email: 'unsubscribe', pushNotification: 'subscribe' },
      { email: 'subscribe', pushNotification: 'subscribe' },
    ]);
    await app.service.failNext(`POST ${call}`, 422);
    dispatch(consumer.toggleSubscriptionEmailNew(false));
    await app.store.seen(consumer.TOGGLE_SUBSCRIPTION_FAILURE_EMAIL_NEW);
    // The refused switch-off leaves e-mail opted in, and push is untouched.
    const both = { emailOptin: true, pushNotificationOptin: true };
    expect(app.consumer.marketingSubscription).toEqual(both);
  });
});
