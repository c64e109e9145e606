/*
 * Pins down the request that each account call sends: method, address, body and token. Most calls
 * are rows for the table runner from callsOf, which binds the token and region, makes the call and
 * compares what reached the mocked fetch. The steps of an email or mobile change get a shorter
 * table for their addresses, and a last test covers a step that has no endpoint.
 */
import { expect, test } from 'vitest';
import * as account from './account';
import { callsOf, fetch } from './callsOf';

/**
 * Also registers a test that fails when an exported function of the module has no row. The rows of
 * both tables below count towards it.
 */
const calls = callsOf(account);

const europe = { to: 'http://europe/v1/consumers', token: true };

calls(['token', 'EUROPE'], europe, [
  ['doFetchConsumerRequest', [], 'GET '],
  [
    'doCreateConsumerProfileRequest',
    [{ surname: 'Lee' }],
    'POST /profile',
    { surname: 'Lee', shouldDoDuplicateIdentityCheck: true },
  ],
  ['doUpdateConsumerProfileRequest', [{ surname: 'Lee' }], 'PUT /profile', { surname: 'Lee' }],
  ['doUpdateConsumerAddressRequest', [{ city: 'Hay' }], 'PUT /profile/address', { city: 'Hay' }],
  ['doGetCreditLimit', [], 'GET /limit'],
  ['doFetchConsumerDeliveryAddressRequest', [], 'GET /shipping-addresses'],
  [
    'doCreateConsumerDeliveryAddressRequest',
    [{ city: 'Hay' }],
    'POST /shipping-addresses',
    { city: 'Hay' },
  ],
  ['doUpdateConsumerDeliveryAddressRequest', [7], 'PUT /shipping-addresses/7/preferred'],
  ['doDeleteConsumerDeliveryAddressRequest', [7], 'DELETE /shipping-addresses/7'],
  ['doFetchConsumerSessionsRequest', [], 'GET /sessions'],
  ['doDeleteConsumerSessionRequest', ['DEVICE', 'a/b'], 'DELETE /sessions/DEVICE/a%2Fb'],
  ['doUpdateConsumerEmailStart', [], 'POST /change-email/start'],
  ['doUpdateConsumerMobileStart', [], 'POST /change-mobile/start'],
  ['doFetchConsumerSubscriptionStatus', [], 'GET /subscriptions/marketing'],
  ['doToggleConsumerSubscription', [true], 'PUT /subscriptions/marketing'],
  ['doToggleConsumerSubscription', [false], 'DELETE /subscriptions/marketing'],
  [
    'doToggleConsumerSubscriptionNew',
    ['subscribe', 'unsubscribe'],
    'POST /subscriptions/marketing',
    { email: 'subscribe', pushNotification: 'unsubscribe' },
  ],
  [
    'doAddFlyerDetails',
    [{ flyerDetails: { memberId: '12', surname: 'Lee' } }],
    'POST /linked-accounts/qantas-frequent-flyer',
    { memberId: '12', surname: 'Lee' },
  ],
  [
    'doRemoveFlyerDetails',
    [{ flyerDetails: { memberId: '12' } }],
    'DELETE /linked-accounts/qantas-frequent-flyer/12',
  ],
  [
    'doRemoveFlyerDetails',
    [{ flyerDetails: {} }],
    'DELETE /linked-accounts/qantas-frequent-flyer/',
  ],
]);

/**
 * Binding the token and region sends nothing yet. The address is built when nextStep is called,
 * after the setup before each test has put the hosts in place.
 */
const nextStep = account.doUpdateConsumerVerificationStep('token', 'EUROPE');
const change = { workflowId: 'w', verificationCode: '123456', newMobile: '0255' };

// This row checks the method and body for the verification steps. No newEmail is given, so the
// body holds just the code and the new mobile.
calls(['token', 'EUROPE'], europe, [
  [
    'doUpdateConsumerVerificationStep',
    [{ ...change, verificationStep: 'ChangeMobile-SetNewMobile' }],
    'POST /change-mobile/w/new-mobile',
    { code: '123456', newMobile: '0255' },
  ],
]);

// Only the address is compared here, because every step goes through the same post and differs in
// its path alone.
test.each([
  ['ChangeEmail-VerifySms', 'change-email/w/verify-sms'],
  ['ChangeEmail-ResendSms', 'change-email/w/verify-sms-resend'],
  ['ChangeEmail-SetNewEmail', 'change-email/w/new-email'],
  ['ChangeEmail-VerifyNewEmail', 'change-email/w/verify-new-email'],
  ['ChangeMobile-VerifyEmail', 'change-mobile/w/verify-email'],
  ['ChangeMobile-ResendEmail', 'change-mobile/w/verify-email-resend'],
  ['ChangeMobile-VerifyNewMobile', 'change-mobile/w/verify-new-mobile'],
])('%s is at %s', async (verificationStep, path) => {
  await nextStep({ ...change, verificationStep });
  expect(fetch.mock.calls[0]?.[0]).toBe(`http://europe/v1/consumers/${path}`);
});

test('an unknown step of a change sends nothing', async () => {
  // The error comes as a rejected promise, not as a synchronous throw, since consumerApi runs the
  // row inside an async function.
  await expect(nextStep({ ...change, verificationStep: 'Other' })).rejects.toThrow('No endpoint');
  expect(fetch).not.toHaveBeenCalled();
});
