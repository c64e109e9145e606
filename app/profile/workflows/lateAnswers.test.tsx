import { beforeEach, expect, test } from 'vitest';
import { appUnderTest, arrivalAt, pass, until } from '../../../tests/appUnderTest';
import { goTo } from '../../../tests/goTo';
import { NavigationService } from '../../base/navigation/NavigationService';
import { startIdCheckFromProfile } from '../../id-check/store/actions';
import { signOut, TOUCH_ID_SET } from '../../login/store/actions';
import { registerStep1 } from '../../register/store/actions';
import { appDidEnterBackground } from '../../services/device/store/actions';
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

async function changeEmail(prepareLastAnswer?: () => Promise<unknown>) {
  const enter = async () => dispatch(consumer.doVerificationStep(await app.service.lastCode()));
  goTo('updateEmail');
  dispatch(consumer.startUpdateConsumerEmail('isla@example.com'));
  await arrivalAt('updateVerificationStep');
  await enter();
  await until(() => expect(app.consumer.verificationStep).toBe('ChangeEmail-VerifyNewEmail'));
  await prepareLastAnswer?.();
  await enter();
}

/** A new e-mail address whose last code is on its way. The service knows it, the app doesn't. */
async function sendLastCode() {
  app.store.dispatch({ type: TOUCH_ID_SET, touchIDEnabledFor: 'au@example.com' });
  await changeEmail(() => app.service.hold('POST consumers/change-email/*/verify-new-email'));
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

test.each([
  ['its own form says so', 'updateEmail', true],
  ['the form of the number says nothing', 'updateMobile', false],
])('it counts as soon as any reading has it, and %s', async (_, form, isSaid) => {
  await sendLastCode();
  await app.service.failNext('GET consumers', 500);
  await pass(17);
  await arrivalAt('updateEmail');
  expect(app.consumer).toMatchObject({ email: 'au@example.com', errorMessage: null });
  goTo(form);
  dispatch(consumer.fetchConsumer());
  await isNewEverywhere();
  expect(app.consumer.updateFinished).toBe(isSaid);
});

test('a new number that only a later reading shows is said to be changed', async () => {
  const enter = async () => dispatch(consumer.doVerificationStep(await app.service.lastCode()));
  goTo('updateMobile');
  dispatch(consumer.startUpdateConsumerMobile('0491579455'));
  await arrivalAt('updateVerificationStep');
  await enter();
  await until(() => expect(app.consumer.verificationStep).toBe('ChangeMobile-VerifyNewMobile'));
  await app.service.hold('POST consumers/change-mobile/*/verify-new-mobile');
  await app.service.failNext('GET consumers', 500);
  await enter();
  await until(async () => {
    await pass(1);
    expect(app.consumer.updateFinished).toBe(true);
  });
});

test('after one that nobody could confirm the next change says that it is made', async () => {
  await changeEmail(() =>
    app.service.failNext('POST consumers/change-email/*/verify-new-email', 503),
  );
  await arrivalAt('updateEmail');
  expect(app.consumer).toMatchObject({ email: 'au@example.com', updateFinished: false });
  await changeEmail();
  await isNewEverywhere();
  await until(() => expect(app.consumer.isFetching).toBe(false));
  expect(app.consumer.updateFinished).toBe(true);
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

test('an address that arrived late takes no preference from the one chosen since', async () => {
  const readings = 'GET consumers/shipping-addresses';
  dispatch(consumer.fetchConsumerDeliveryAddresses());
  await until(() => expect(app.consumer.deliveryAddresses).toHaveLength(3));
  goTo('addDeliveryAddress');
  await app.service.hold('POST consumers/shipping-addresses');
  await app.service.failNext(readings, 503);
  const parcels = { name: 'Ruth', phoneNumber: '0491570006', preferred: true, address: home };
  dispatch(consumer.createNewConsumerDeliveryAddress(parcels));
  await until(async () =>
    expect(await app.asked('POST consumers/shipping-addresses')).toHaveLength(1),
  );
  await pass(17);
  await until(() => expect(app.store.toasts()).toHaveLength(1));

  NavigationService.goBack();
  const other = app.consumer.deliveryAddresses.find(({ preferred }) => !preferred)?.id ?? 0;
  dispatch(consumer.updateConsumerDeliveryPreferred(other));
  await until(async () => {
    await pass(1);
    expect(app.consumer.deliveryAddresses).toHaveLength(4);
  });
  await pass(1);
  expect(app.count(consumer.UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED)).toBe(1);
  expect(app.consumer.deliveryAddresses.find(({ preferred }) => preferred)?.id).toBe(other);
});

test.each([
  ['comes late', 'the one chosen meanwhile', () => app.service.release(), [2]],
  ['is lost', 'the one chosen meanwhile', () => pass(17), [2]],
  ['comes late', 'itself where nothing was chosen', () => app.service.release(), []],
])(
  'of an address to prefer whose answer %s after its form was left, the preference goes to %s',
  async (_, __, end, chosen) => {
    const made = 'POST consumers/shipping-addresses';
    dispatch(consumer.fetchConsumerDeliveryAddresses());
    await until(() => expect(app.consumer.deliveryAddresses).toHaveLength(3));
    goTo('addDeliveryAddress');
    await app.service.hold(made);
    const parcels = { name: 'Ruth', phoneNumber: '0491570006', preferred: true, address: home };
    dispatch(consumer.createNewConsumerDeliveryAddress(parcels));
    await until(async () => expect(await app.asked(made)).toHaveLength(1));
    NavigationService.goBack();
    for (const id of chosen) dispatch(consumer.updateConsumerDeliveryPreferred(id));
    await end();
    await until(() =>
      expect(app.store.toasts()).toMatchObject([{ message: 'Delivery address added' }]),
    );
    const added = app.consumer.deliveryAddresses.find(({ name }) => name === 'Ruth')?.id;
    const sent = app.store.actions.flatMap((action) =>
      action.type === consumer.UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED ? [action.id] : [],
    );
    expect(sent).toEqual(chosen.length ? chosen : [added]);
  },
);

test('of two new addresses to prefer the second is preferred, though the first is found meanwhile', async () => {
  const made = 'POST consumers/shipping-addresses';
  const add = async (name: string) => {
    await app.service.hold(made);
    const before = (await app.asked(made)).length;
    const parcels = { name, phoneNumber: '0491570006', preferred: true, address: home };
    dispatch(consumer.createNewConsumerDeliveryAddress(parcels));
    await until(async () => expect(await app.asked(made)).toHaveLength(before + 1));
  };
  goTo('addDeliveryAddress');
  await app.service.failNext('GET consumers/shipping-addresses', 503);
  await add('Ruth');
  await pass(17);
  await until(() => expect(app.store.toasts()).toHaveLength(1));
  await add('Boas');
  await until(async () => {
    await pass(1);
    expect(app.count(consumer.UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED)).toBe(1);
  });
  await app.service.release();
  await until(() =>
    expect(app.consumer.deliveryAddresses.find(({ preferred }) => preferred)?.name).toBe('Boas'),
  );
});

test('a marketing switch that is on its way at a sign-out is not awaited after it', async () => {
  await app.service.hold(`PUT ${marketing}`);
  dispatch(consumer.toggleSubscription(true));
  await pass(1);
  await until(async () => expect(await app.asked(`PUT ${marketing}`)).toHaveLength(1));
  dispatch(signOut());
  await app.store.seen(consumer.TOGGLE_SUBSCRIPTION_FAILURE);
  expect(app.consumer.isSubscriptionAwaited).toBe(false);
});

test.each([
  [
    'a unit that is added to the residential address',
    'PUT consumers/profile/address',
    consumer.UPDATE_CONSUMER_ADDRESS_SUCCESS,
    () => consumer.updateConsumerAddress({ ...app.consumer.profile?.address, line2: 'Unit 9' }),
  ],
  [
    'a corrected name',
    'PUT consumers/profile',
    consumer.UPDATE_PROFILE_SUCCESS,
    () => {
      dispatch(registerStep1('Isla', 'Pen-Rose', '07/03/1990', '', true));
      return consumer.updateConsumerProfile(app.consumer.profile?.address ?? {});
    },
  ],
  [
    'another floor of an address for parcels that the app has not read yet',
    'POST consumers/shipping-addresses',
    consumer.CREATE_CONSUMER_DELIVERY_ADDRESS_SUCCESS,
    () => {
      const { name, address } = app.consumer.profile ?? {};
      return consumer.createNewConsumerDeliveryAddress({
        name: `${name?.givenNames} ${name?.surname}`,
        phoneNumber: app.consumer.mobileNumber ?? '',
        preferred: false,
        address: { ...address, line1: '88 Foundry Square', line2: 'Level 5' },
      });
    },
  ],
] as const)('%s that did not arrive counts as not made', async (_, call, success, change) => {
  await app.service.failNext(call, 503);
  dispatch(change());
  await until(() =>
    expect(app.store.toasts().at(-1)?.message).toMatch(/^We didn’t get an answer. This is how/),
  );
  expect(app.count(success)).toBe(0);
  expect(await app.asked('POST consumers/identities/profile')).toEqual([]);
});

test.each([
  ['PUT consumers/shipping-addresses/*/preferred', consumer.updateConsumerDeliveryPreferred(2)],
  ['DELETE consumers/shipping-addresses/*', consumer.deleteConsumerDeliveryAddress(1)],
  ['DELETE consumers/sessions/*/*', consumer.logoutConsumerSession('WEB', '1')],
] as const)('a refused %s is told also to who stays', async (call, change) => {
  await app.service.failNext(call, 422);
  dispatch(change);
  await until(() => expect(app.store.toasts()).toMatchObject([{ toastStatus: 'FAILURE' }]));
});

test.each([
  [
    'DELETE consumers/shipping-addresses/1',
    consumer.fetchConsumerDeliveryAddresses(),
    consumer.deleteConsumerDeliveryAddress(1),
    () => app.consumer.deliveryAddresses.length,
  ],
  [
    'DELETE consumers/sessions/PORTAL/301',
    consumer.fetchConsumerSession(),
    consumer.logoutConsumerSession('PORTAL', '301'),
    () => app.consumer.sessions.length,
  ],
] as const)(
  'the second tap that sends %s is not told as failed',
  async (call, load, tap, count) => {
    dispatch(load);
    await until(() => expect(count()).toBe(3));
    await app.service.hold(call);
    dispatch(tap);
    await until(async () => expect(await app.asked(call)).toHaveLength(1));
    dispatch(tap);
    await until(async () => expect(await app.asked(call)).toHaveLength(2));
    await app.service.release();
    await until(() => expect(count()).toBe(2));
    await pass(2);
    expect(app.store.toasts()).toEqual([]);
  },
);

test.each([
  [
    'lost',
    'POST consumers/shipping-addresses',
    'GET consumers/shipping-addresses',
    consumer.createNewConsumerDeliveryAddress({
      name: 'Ruth',
      phoneNumber: '0491570006',
      preferred: false,
      address: home,
    }),
  ],
  ['lost', 'PUT consumers/profile/address', 'GET consumers', consumer.updateConsumerAddress(home)],
  ['lost', `POST ${marketing}`, `GET ${marketing}`, consumer.toggleSubscriptionPushNew(true)],
  ['answered', `POST ${marketing}`, `GET ${marketing}`, consumer.toggleSubscriptionPushNew(true)],
] as const)('after a %s %s the next press waits for %s', async (how, call, reading, change) => {
  const readings = async () => (await app.asked(reading)).length;
  await until(() => expect(app.consumer.isSubscriptionConfirmed).not.toBeNull());
  const before = await readings();
  if (how === 'lost') await app.service.drop(call);
  await app.service.hold(reading);
  dispatch(change);
  await until(async () => expect(await readings()).toBe(before + 1));
  expect(app.consumer.isPosting).toBe(true);
  await app.service.release();
  await until(() => expect(app.consumer.isPosting).toBe(false));
});

test('marketing that is switched off is off, though the app is closed at once', async () => {
  dispatch(consumer.toggleSubscription(false));
  dispatch(appDidEnterBackground());
  await until(async () => expect(await app.asked(`DELETE ${marketing}`)).toHaveLength(1));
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
