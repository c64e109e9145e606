import { expect, test } from 'vitest';
import { callsOf, fetch } from './callsOf';
import * as paymentMethods from './paymentMethods';

const calls = callsOf(paymentMethods);

const europe = { to: 'http://europe/v1/consumers', token: true };

calls(['token', 'EUROPE'], europe, [
  ['doListCardsRequest', [], 'GET /cards'],
  ['doGetPreferredCard', [], 'GET /cards/preferred'],
  ['doUpdatePreferredCard', ['a/b'], 'POST /cards/a%2Fb/preferred'],
  ['doDeleteCard', ['a/b'], 'DELETE /cards/a%2Fb'],
  ['doFetchCardConfiguration', [], 'GET /card-configuration'],
  ['doStartSchemeCardAddition', [], 'POST /cards/start'],
  [
    'doCompleteSchemeCardAddition',
    ['trace'],
    'POST /cards/complete',
    { traceId: 'trace', preferred: true },
  ],
  ['doCardScanCheckRequest', [{ traceId: 'trace' }], 'POST /card-scan/check', { traceId: 'trace' }],
  [
    'do3DSAuthInit',
    ['trace', false, 'ADD_CARD'],
    'POST /threeDS/initiate',
    { traceId: 'trace', saveCard: false, workflow: 'ADD_CARD' },
  ],
  [
    'do3DSAuthFinalise',
    ['trace', '3ds', 'ADD_CARD'],
    'POST /threeDS/finalise',
    { traceId: 'trace', threeDSId: '3ds', workflow: 'ADD_CARD' },
  ],
  ['doFetchApplePayPaymentRouting', ['merchant&1'], 'GET /payment-routing?merchantId=merchant%261'],
  ['doChangePreferredPaymentMethodAsApplePay', [], 'POST /applepay/preferred'],
  ['doGetBankAccountEligibility', [], 'GET /bank-accounts/eligible'],
  ['doGetPlaidLinkToken', [], 'POST /bank-accounts/create-link-token', {}],
  [
    'doGetPlaidLinkToken',
    ['com.example'],
    'POST /bank-accounts/create-link-token',
    { androidPackageName: 'com.example' },
  ],
  [
    'doGetBankAccounts',
    ['public'],
    'POST /bank-accounts/add-public-token',
    { publicToken: 'public' },
  ],
  ['doGetBankAccountsSaved', [], 'GET /bank-accounts'],
  ['doSaveBankAccount', ['print'], 'POST /bank-accounts/link-account', { fingerprint: 'print' }],
]);

calls(undefined, { to: 'https://cards.example/' }, [
  [
    'doTokenizeCardRequest',
    ['https://cards.example/tokenise?a=1', 'trace', { cardNumber: '4242' }],
    'POST tokenise?a=1',
    { traceId: 'trace', cardNumber: '4242' },
  ],
]);

calls(['token', 'EUROPE'], { to: 'https://routing.example/', token: true }, [
  [
    'doExchangeAppleTokenForPaymentToken',
    ['user', 'transaction', { a: 1 }, 'key', 'https://routing.example/pay'],
    'POST pay',
    {
      user_id: 'user',
      transaction_reference: 'transaction',
      source: { a: 1 },
      payment_routing_key: 'key',
    },
  ],
]);

test('no card token leads elsewhere', async () => {
  await expect(paymentMethods.doDeleteCard('token')('..')).rejects.toThrow('No segment');
  expect(fetch).not.toHaveBeenCalled();
});

test.each(['TOLVENAR', 'PREPAID'])('a %s card cannot pay instalments', async (card_type) => {
  const exchange = paymentMethods.doExchangeAppleTokenForPaymentToken('token');
  const pay = () => exchange('user', { id: 'transaction' }, {}, 'key', 'https://routing.example/');
  fetch.mockResolvedValueOnce(Response.json({ data: { card_type } }));
  await expect(pay()).rejects.toEqual({ error: 200, json: { data: { card_type } } });
  fetch.mockResolvedValueOnce(Response.json({ data: { card_type: 'CREDIT' } }));
  expect(await pay()).toEqual({ data: { card_type: 'CREDIT' } });
});
