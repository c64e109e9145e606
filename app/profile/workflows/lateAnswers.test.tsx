import { beforeEach, expect, test } from 'vitest';
import { appUnderTest, arrivalAt, pass, until } from '../../../tests/appUnderTest';
import { goTo } from '../../../tests/goTo';
import { NavigationService } from '../../base/navigation/NavigationService';
import { startIdCheckFromProfile } from '../../id-check/store/actions';
import { TOUCH_ID_SET } from '../../login/store/actions';
import { QUEUE_TOAST } from '../../ui/toast/store/actions';
import * as consumer from '../store/consumerActions';

const app = appUnderTest();
const dispatch = (action: { type: string }) => app.store.dispatch(action);
const home = { line1: '1 Finch Lane', suburb: 'Perth', state: 'WA', postcode: '6000' };
const marketing = 'consumers/subscriptions/marketing';

beforeEach(async () => {
  await app.startIn('AU');
  await app.logIn();
});

/** A new e-mail address whose last code is on its way. The service knows it, the app doesn't. */
async function sendLastCode() {
  const enter = async () => dispatch(consumer.doVerificationStep(await app.service.lastCode()));
  app.store.dispatch({ type: TOUCH_ID_SET, touchIDEnabledFor: 'au@example.com' });
  goTo('updateEmail');
  dispatch(consumer.startUpdateConsumerEmail('isla@example.com'));
  await arrivalAt('updateVerificationStep');
  await enter();
  await until(() => expect(app.consumer.verificationStep).toBe('ChangeEmail-VerifyNewEmail'));
  await app.service.hold('POST consumers/change-email/*/verify-new-email');
  await enter();
  const call = `POST consumers/change-email/${app.consumer.workflowId}/verify-new-email`;
  await until(async () => expect(await app.asked(call)).toHaveLength(1));
}
const isNewEverywhere = () =>
  until(() => {
    expect(app.consumer.email).toBe('isla@example.com');
    const login = { userEmail: 'isla@example.com', touchIDEnabledFor: null };
    expect(app.store.getState().auth).toMatchObject(login);
  });

test('a new e-mail address whose last answer was lost counts as changed', async () => {
  await sendLastCode();
  await pass(17);
  await arrivalAt('updateEmail');
  await isNewEverywhere();
  expect(app.consumer).toMatchObject({ updateFinished: true, errorMessage: null });
});

test('a first code whose answer was lost changes nothing, and asks for another try', async () => {
  goTo('updateEmail');
  dispatch(consumer.startUpdateConsumerEmail('isla@example.com'));
  await arrivalAt('updateVerificationStep');
  await app.service.drop('POST consumers/change-email/*/verify-sms');
  dispatch(consumer.doVerificationStep(await app.service.lastCode()));
  await arrivalAt('updateEmail');
  expect(app.store.toasts()).toMatchObject([{ message: 'Please try again' }]);
});

test('it counts as soon as any reading has it', async () => {
  await sendLastCode();
  await app.service.failNext('GET consumers', 500);
  await pass(17);
  await arrivalAt('updateEmail');
  expect(app.consumer).toMatchObject({ email: 'au@example.com', errorMessage: null });
  dispatch(consumer.fetchConsumer());
  await isNewEverywhere();
});

test.each([
  ['late', () => app.service.release()],
  ['lost', () => pass(17)],
])('an answer that is %s leaves the next change alone', async (_, end) => {
  await sendLastCode();
  NavigationService.goBack();
  goTo('updateMobile');
  dispatch(consumer.startUpdateConsumerMobile('0491579455'));
  await arrivalAt('updateVerificationStep');
  await end();
  await isNewEverywhere();
  expect(app.consumer).toMatchObject({
    verificationStep: 'ChangeMobile-VerifyEmail',
    updateFinished: false,
    errorMessage: null,
  });
  await arrivalAt('updateVerificationStep');
});

test('who gave up marketing with one switch is not signed up again by another', async () => {
  const isAnswered = () => until(() => expect(app.consumer.isPosting).toBe(false));
  dispatch(consumer.toggleSubscriptionPushNew(true));
  await isAnswered();
  dispatch(consumer.toggleSubscriptionEmailNew(true));
  await isAnswered();
  expect(app.consumer.isSubscribed).toBe(true);

  dispatch(consumer.toggleSubscription(false));
  await pass(1);
  await isAnswered();
  dispatch(consumer.toggleSubscriptionPushNew(false));
  await isAnswered();
  const [last] = (await app.asked(`POST ${marketing}`)).slice(-1);
  expect(last?.body).toEqual({ email: 'unsubscribe', pushNotification: 'unsubscribe' });
});

test('a press during the request before it goes out after that one, and nothing jumps back', async () => {
  await app.service.hold(`PUT ${marketing}`);
  dispatch(consumer.toggleSubscription(true));
  await pass(1);
  await until(async () => expect(await app.asked(`PUT ${marketing}`)).toHaveLength(1));
  dispatch(consumer.toggleSubscription(false));
  await pass(1);
  expect(await app.asked(`DELETE ${marketing}`)).toEqual([]);
  await app.service.release();
  await until(() => expect(app.count(consumer.FETCH_SUBSCRIPTION_STATUS_SUCCESS)).toBe(2));
  expect(app.consumer.isSubscribed).toBe(false);
  await pass(1);
  await until(async () => expect(await app.asked(`DELETE ${marketing}`)).toHaveLength(1));
});

test('an address shows as it was sent, also when the reading after it fails', async () => {
  goTo('updateAddress');
  await app.service.failNext('GET consumers', 500);
  dispatch(consumer.updateConsumerAddress(home));
  await arrivalAt('profile');
  expect(app.consumer.profile?.address).toEqual(home);

  goTo('addDeliveryAddress');
  await app.service.failNext('GET consumers/shipping-addresses', 500);
  const parcels = { name: 'Ruth', phoneNumber: '0491570006', preferred: false, address: home };
  dispatch(consumer.createNewConsumerDeliveryAddress(parcels));
  await arrivalAt('updateDeliveryAddress');
  expect(app.consumer.deliveryAddresses).toMatchObject([{ name: 'Ruth', address1: home.line1 }]);
});

test('an identity check that cannot begin asks for another try', async () => {
  goTo('updateProfile');
  await app.service.drop('GET consumers/identities');
  dispatch(startIdCheckFromProfile());
  expect(await app.store.seen(QUEUE_TOAST)).toMatchObject({ message: 'Please try again' });
  const asked = async () => (await app.asked('GET consumers/identities')).length;
  const before = await asked();
  dispatch(startIdCheckFromProfile());
  await until(async () => expect(await asked()).toBe(before + 1));
  expect(app.count(QUEUE_TOAST)).toBe(1);
});
