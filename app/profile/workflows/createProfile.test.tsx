/*
 * Follows a sign-up from the typed address to the tabs, in its older and its redesigned form, and
 * the correction of a profile during the identity check. The helpers bring the app to the address
 * step or leave the profile request unanswered; the tests then check the route, the consumer
 * slice, the requests and the reported outcomes. Much of it concerns timing: answers that are
 * lost, come late or arrive after the consumer has left.
 */
import dayjs from 'dayjs';
import { beforeEach, expect, test } from 'vitest';
import { appUnderTest, arrivalAt, pass, route, until } from '../../../tests/appUnderTest';
import { HAS_BEEN_PROMPTED_FOR_PUSH } from '../../base/constants/storageKeys';
import { POST_AUTH_FLOW, postAuthNext } from '../../base/launch/actions';
import { getIsFetching } from '../../base/launch/selectors';
import { NavigationService } from '../../base/navigation/NavigationService';
import { BACK } from '../../base/navigation/records';
import { VERIFY_CONSUMER_PROFILE_REQUEST } from '../../id-check/store/actions';
import { phonePart } from '../../platform/phonePart';
import { registerStep1Success } from '../../register/store/actions';
import { setFlagDebugOverrideEnabled } from '../../services/flags/store/actions';
import {
  createConsumerProfile,
  FETCH_CONSUMER_SUCCESS,
  fetchConsumer,
  termsApproved,
  updateConsumerProfile,
} from '../store/consumerActions';

const app = appUnderTest();
const { items } = phonePart('storage');
beforeEach(() => app.startIn('AU'));

const address = { line1: '1 Finch Lane', suburb: 'Perth', state: 'WA', postcode: '6000' };

/**
 * Puts the names into the store as the first form would. The birth date is a dayjs object here and
 * goes out as the text 1990-03-07.
 */
function typeNames() {
  const names = {
    givenNames: 'Ada',
    otherGivenNames: '',
    surname: 'Lark',
    dob: dayjs('1990-03-07'),
  };
  app.store.dispatch(registerStep1Success(names));
}

/** Up to the address: the mobile number is proved, names and birth date are typed. */
async function signUp({ isRedesigned = false } = {}) {
  typeNames();
  // Set before the login, because the flag decides where an unfinished sign-up is led.
  app.store.dispatch(setFlagDebugOverrideEnabled('registration-redesign-v1', isRedesigned));
  await app.logIn(
    'unfinished@example.com',
    isRedesigned ? 'registrationContainer' : 'registerName',
  );
}

/** What product analytics hears of the profile. */
const outcomes = () =>
  phonePart('reports')
    .events.get()
    .filter(({ name }) => name === 'Onboarding - ConsumerProfile - Create')
    .map(({ properties }) => (properties as { success: boolean }).success);

/**
 * The data makes this a saved card. The same action type also occurs without it, and must then not
 * lead on.
 */
const saveCard = () => app.store.dispatch({ type: 'TOKENIZE_CARD_SUCCESS', data: { id: 'card' } });

test('older sign-up: terms, profile, card, tabs', async () => {
  await signUp();
  app.store.dispatch(createConsumerProfile(address));
  // The terms open within the dispatch, and approving them closes them over the form again; the
  // card screen comes only after the service has answered.
  expect(route()).toBe('termsModal');
  app.store.dispatch(termsApproved());
  expect(route()).toBe('registerName');
  await arrivalAt('registerAddCard');
  expect(app.consumer.isPosting).toBe(false);

  const [request] = await app.asked('POST consumers/profile');
  // The comparison is exact, so a further field in the body would fail the test.
  expect(request?.body).toEqual({
    name: { givenNames: 'Ada', otherGivenNames: '', surname: 'Lark' },
    dob: '1990-03-07',
    address,
    creditPolicyAgree: false,
    preferredLocale: 'en-AU',
    shouldDoDuplicateIdentityCheck: true,
  });
  const events = phonePart('reports').events.get();
  expect(events).toContainEqual({ channel: 'attribution', name: 'COMPLETE_REGISTRATION' });
  expect(outcomes()).toEqual([true]);

  // With 3-D Secure this comes while the card is not saved yet.
  app.store.dispatch({ type: 'TOKENIZE_CARD_SUCCESS', tokeniseCardResult: {} });
  expect(route()).toBe('registerAddCard');
  // Going back from the card skips it: the launch route shows its spinner while the app goes on to
  // the tabs.
  NavigationService.dispatch({ type: BACK, key: 'registerAddCard' });
  expect(route()).toBe('launchRoot');
  expect(getIsFetching(app.store.getState())).toBe(true); // it shows its spinner
  await arrivalAt('storeDirectory');
  expect(app.consumer.profileConfirmed).toBe(true);
});

test.each([
  ['VERIFIED', ['registerForPushNotificationsV2', 'preApprovedSpendPrompt']],
  ['FAILED', ['registerForPushNotificationsV2']],
])('redesigned sign-up, identity %s: card, then %j', async (identityCheckStatus, prompts) => {
  // Takes out the mark that the push prompt has been shown, which would otherwise keep it from
  // coming up after the card.
  const { [HAS_BEEN_PROMPTED_FOR_PUSH]: _, ...others } = items.get();
  items.set(others);
  await signUp({ isRedesigned: true });
  const isFailed = identityCheckStatus === 'FAILED';
  if (isFailed) {
    const body = { identityCheckStatus, identityDocuments: [{ type: 'PROFILE' }] };
    // Has to be in place before the profile is created, since the identity is asked for after
    // that.
    await app.service.replyNext('GET consumers/identities', { status: 200, body });
  }
  app.store.dispatch(createConsumerProfile(address));
  if (isFailed) {
    await arrivalAt('auIdCheck');
    // Leaving the identity check does not end the sign-up; the card comes next all the same.
    NavigationService.goBack();
  }
  await arrivalAt('registerAddCardV2');
  saveCard();
  // Each prompt waits for postAuthNext, and after the last one the tabs open. A failed identity
  // gets no spending prompt.
  for (const prompt of prompts) {
    await arrivalAt(prompt);
    app.store.dispatch(postAuthNext());
  }
  await arrivalAt('storeDirectory');
});

test('a postcode that the service refuses is corrected in the form for typed addresses', async () => {
  await signUp();
  // The app lets the three-digit postcode pass, so the refusal comes from the service.
  app.store.dispatch(createConsumerProfile({ ...address, postcode: '600' }));
  app.store.dispatch(termsApproved());
  await arrivalAt('registerAddressManual');
  expect(app.consumer).toMatchObject({ errorKey: 'postcode_invalid', isPosting: false });
  expect(app.consumer.errorMessage).toMatch(/postcode/i);
  expect(outcomes()).toEqual([false]);

  // The form has to work again after the refusal, terms included.
  app.store.dispatch(createConsumerProfile(address));
  app.store.dispatch(termsApproved());
  await arrivalAt('registerAddCard');
});

test('a post-office box goes nowhere', async () => {
  await signUp();
  app.store.dispatch(createConsumerProfile({ ...address, line2: 'PO Box 12' }));
  // No terms are shown and the form stays in front; errorKey names the second line, where the box
  // was typed.
  expect(route()).toBe('registerName');
  expect(app.store.getState().address.errorKey).toBe('line2');
});

test('a sign-up that waits at a sign-out does not go on with the next consumer', async () => {
  await signUp({ isRedesigned: true });
  app.store.dispatch(createConsumerProfile(address));
  await arrivalAt('registerAddCardV2');
  // 61 × 60,000 ms is 3,660,000 ms, one minute more than the hour.
  phonePart('clock').ahead.set(61 * 60_000); // the idle hour
  await pass(1);
  await arrivalAt('launchRoot');

  await app.logIn('nz@example.com');
  // Counted after the second login, so its own flow is included and any further one would come
  // from the sign-up left behind.
  const flows = app.count(POST_AUTH_FLOW);
  const fetches = app.count(FETCH_CONSUMER_SUCCESS);
  saveCard();
  app.store.dispatch(fetchConsumer());
  // The fetch marks the point at which a leftover sign-up would have gone on, since nothing else
  // would show that it did not.
  await until(() => expect(app.count(FETCH_CONSUMER_SUCCESS)).toBe(fetches + 1));
  expect(app.count(POST_AUTH_FLOW)).toBe(flows);
  expect(route()).toBe('storeDirectory');
});

test.each([
  ['AU', address, 'biometricContainer'],
  ['GB', { ...address, state: '', postcode: 'LS1 4DY' }, 'storeDirectory'],
] as const)('%s: a corrected profile is checked again', async (country, home, destination) => {
  await app.startIn(country);
  await app.logIn(`${country.toLowerCase()}@example.com`);
  typeNames();
  NavigationService.navigate('idCheckBiometric');
  // The box is refused before anything is posted, so the second update starts from a free form.
  app.store.dispatch(updateConsumerProfile({ ...home, line1: 'PO Box 12' }));
  expect(app.consumer.isPosting).toBe(false);

  app.store.dispatch(updateConsumerProfile(home));
  expect(await app.store.seen(VERIFY_CONSUMER_PROFILE_REQUEST)).toMatchObject({
    toHard: true,
  });
  expect(app.consumer.profile?.name?.givenNames).toBe('Ada');
  expect(route()).toBe(destination);
});

/** The service makes the profile, the app doesn't hear of it yet. */
async function sendProfile(options?: { isRedesigned: boolean }) {
  await signUp(options);
  await app.service.hold('POST consumers/profile');
  app.store.dispatch(createConsumerProfile(address));
  // Only the older sign-up waits for the terms; the redesigned one sends the profile at once.
  if (!options?.isRedesigned) app.store.dispatch(termsApproved());
  await until(async () => expect(await app.asked('POST consumers/profile')).toHaveLength(1));
}

test.each([false, true])(
  'a profile whose answer was lost is looked up, behind the spinner (redesign: %s)',
  async (isRedesigned) => {
    await sendProfile({ isRedesigned });
    await app.service.hold('GET consumers');
    await pass(17);
    // The first of the two is the login's own fetch, the second the lookup that follows when no
    // answer to the profile has come. While it is held, isPosting stays true and keeps the
    // spinner.
    await until(async () => expect((await app.asked('GET consumers')).length).toBe(2));
    expect(app.consumer.isPosting).toBe(true);
    await app.service.release();
    await arrivalAt(isRedesigned ? 'registerAddCardV2' : 'registerAddCard');
    expect(app.consumer.errorMessage).toBeNull();
    // The lookup found the profile, so it was not sent a second time.
    expect(await app.asked('POST consumers/profile')).toHaveLength(1);
  },
);

test('when nobody can tell, the form is free again', async () => {
  await sendProfile();
  // The profile's answer is still held and the lookup fails too, so the app cannot know whether
  // the profile exists. It frees the form and shows no error.
  await app.service.failNext('GET consumers', 500);
  await pass(17);
  await until(() => expect(app.consumer.isPosting).toBe(false));
  expect(app.consumer.errorMessage).toBeNull();
  expect(route()).toBe('registerName');
});

test('a late answer leads on from any step of the sign-up, but not who has left it', async () => {
  await signUp();
  NavigationService.navigate('registerAddressSearch');
  await app.service.hold('POST consumers/profile');
  app.store.dispatch(createConsumerProfile(address));
  app.store.dispatch(termsApproved());
  await until(async () => expect(await app.asked('POST consumers/profile')).toHaveLength(1));
  // Goes back one step within the sign-up while the request is open, which must not count as
  // having left it.
  NavigationService.goBack();
  expect(route()).toBe('registerName');
  await app.service.release();
  await arrivalAt('registerAddCard');
});

test('who has left the sign-up is led nowhere by the late answer, and can log in', async () => {
  await sendProfile();
  NavigationService.goBack();
  expect(route()).toBe('launchRoot');
  await app.service.release();
  // The answer is still taken into the slice, although it moves nobody. The login afterwards
  // therefore reaches the tabs and not the sign-up.
  await until(() => expect(app.consumer.profileConfirmed).toBe(true));
  expect(route()).toBe('launchRoot');
  expect(app.consumer.isPosting).toBe(false);
  await app.logIn('unfinished@example.com');
});
