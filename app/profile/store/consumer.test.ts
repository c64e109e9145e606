import { beforeEach, expect, test } from 'vitest';
import { setSettings } from '../../base/settings';
import { setLocale } from '../../i18n/translator';
import { appSettings } from '../../platform/host';
import { mapToBillingAddress } from './addresses';
import * as actions from './consumerActions';
import { consumerReducer } from './consumerReducer';
import * as select from './consumerSelectors';
import { initialState } from './consumerState';

beforeEach(() => {
  setSettings(appSettings());
  setLocale('en-AU');
});

const stateWith = (consumer: object) =>
  ({ consumer: { ...initialState, ...consumer } }) as StoreState;

const reply = {
  id: 7,
  email: 'mara@example.com',
  profileConfirmed: true,
  countryCode: 'GB',
  posCardEligible: true,
  profile: {
    name: { givenNames: '-', surname: 'Mara' },
    dob: '1990-12-25',
    address: { line1: '1 Low Road', line2: '', suburb: 'Ely', postcode: 'CB7 4AA' },
  },
};

test('a fetched consumer is kept with a type and a default for every field', () => {
  const data = { type: actions.FETCH_CONSUMER_SUCCESS, data: reply };
  const consumer = consumerReducer({ ...initialState, region: 'EUROPE', isFetching: true }, data);
  expect(consumer).toMatchObject({
    id: 7,
    region: 'EUROPE',
    isFetching: false,
    tolvenarCardEligible: true,
    isBarcodeEligible: true,
    orderHistoryPresent: false,
  });
  const state = stateWith(consumer);
  expect(consumer.profile?.dob?.format('D/M/YYYY')).toBe('25/12/1990');
  expect(select.getProfileName(state)).toBe('Mara');
  expect(select.getFormattedAddress(state)).toBe('1 Low Road, , Ely, CB7 4AA');
});

test.each([
  [actions.CREATE_PROFILE_FAILURE, 'address_suburb_required', 'GB', 'your town or city'],
  [actions.CREATE_PROFILE_FAILURE, 'address_suburb_required', 'AU', 'your suburb'],
  [actions.VERIFICATION_STEP_FAILURE, 'invalid_code', 'GB', 'That code is incorrect'],
  [actions.UPDATE_PROFILE_FAILURE, 'something_new', 'AU', 'Sorry, something went wrong.'],
] as const)('%s with %s in %s: "%s"', (type, errorCode, countryCode, text) => {
  const failure = { type, error: { json: { errorCode } } };
  const state = consumerReducer({ ...initialState, countryCode, isPosting: true }, failure);
  expect(state).toMatchObject({ errorKey: errorCode, isPosting: false });
  expect(state.errorMessage).toContain(text);
});

test('lists that come without a body are empty', () => {
  const data = {};
  const addresses = { type: actions.FETCH_CONSUMER_DELIVERY_ADDRESSES_SUCCESS, data };
  const sessions = { type: actions.FETCH_CONSUMER_SESSIONS_SUCCESS, data };
  const state = [addresses, sessions].reduce(consumerReducer, initialState);
  expect(state).toEqual(initialState);
});

test('a failure without a word from the service is the default one, a request that was let go is none', () => {
  const failure = { type: actions.START_UPDATE_EMAIL_FAILURE };
  expect(consumerReducer(initialState, { ...failure, error: {} }).errorKey).toBe('defaultError');
  expect(consumerReducer(initialState, failure).errorKey).toBeNull();
});

test('a new e-mail address is proved in order, and ends as the address', () => {
  const after = (changes: object, ...steps: Parameters<typeof consumerReducer>[1][]) =>
    steps.reduce(consumerReducer, { ...initialState, ...changes });
  const begun = after(
    { email: 'old@example.com', mobileNumber: '0400000000' },
    actions.startUpdateConsumerEmail('new@example.com'),
    { type: actions.START_UPDATE_EMAIL_SUCCESS, data: { id: 'w1' } },
  );
  const resent = after(begun, actions.resendVerificationCode(begun.verificationStep));
  expect(resent.verificationStep).toBe('ChangeEmail-ResendSms');
  let state = after(resent, actions.stepForward(resent.verificationStep));
  const steps = [state.verificationStep];
  while (state.verificationStep) {
    state = after(state, actions.stepForward(state.verificationStep));
    steps.push(state.verificationStep);
  }
  expect(steps).toEqual([
    'ChangeEmail-VerifySms',
    'ChangeEmail-SetNewEmail',
    'ChangeEmail-VerifyNewEmail',
    null,
  ]);
  expect(after(state, actions.finishVerification(state.newEmail))).toMatchObject({
    email: 'new@example.com',
    mobileNumber: '0400000000',
    updateFinished: true,
  });
});

test.each([
  ['ChangeEmail-VerifySms', 'Enter the SMS code', 'Resend SMS', 'Renvoyer le texto'],
  ['ChangeEmail-ResendSms', 'Enter the SMS code', 'Sending SMS...', 'Envoi du texto...'],
  ['ChangeEmail-VerifyNewEmail', 'Enter the email code', undefined, undefined],
  ['ChangeMobile-VerifyEmail', 'Enter the email code', 'Resend email', 'Renvoyer le courriel'],
  ['ChangeMobile-VerifyNewMobile', 'Enter the SMS code', undefined, undefined],
  [null, ' ', undefined, undefined],
])('at %s the consumer reads "%s"', (verificationStep, header, resend, inFrench) => {
  const read = () => select.getVerificationStepLabels(stateWith({ verificationStep }));
  expect([read().header, read().resend]).toEqual([header, resend]);
  setLocale('fr-CA'); // of the next consumer
  expect(read().resend).toBe(inFrench);
});

test('a switch that the service refuses goes back', () => {
  const asked = consumerReducer(initialState, actions.toggleSubscriptionPushNew(true));
  expect(asked.marketingSubscription.pushNotificationOptin).toBe(true);
  const refused = consumerReducer(asked, {
    type: actions.TOGGLE_SUBSCRIPTION_FAILURE_PUSH_NEW,
    error: {},
    pushNotificationOptin: false,
  });
  expect(refused.marketingSubscription).toEqual(initialState.marketingSubscription);
});

test.each([
  [
    { line1: '', street1: 'Other', suburb: 'Ely' },
    { street1: '', city: 'Ely', country: 'GB' },
  ],
  [
    { street1: 'Typed', city: 'Bath' },
    { street1: 'Typed', city: 'Bath' },
  ],
  [
    { line1: 'A', state: 'Kent', countryCode: 'US' },
    { city: 'Kent', country: 'US' },
  ],
])('billing address of %o', (address, billing) => {
  expect(mapToBillingAddress(address, 'GB')).toMatchObject(billing);
});
