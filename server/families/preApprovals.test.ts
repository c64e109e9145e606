import { expect, test } from 'vitest';
import { testClient } from '../testClient';

async function shopper(consumer = 'au@example.com', client = testClient()) {
  await client.signIn(consumer);
  const { call } = client;
  const summary = async () => (await call('POST consumers/pre-approval-summary', {})).body;
  async function preApprove(orderChannel = 'POS') {
    const { id, cardSetup } = await summary();
    await call('POST tokenize', { traceId: cardSetup.traceId, token: 'card-amex-3456' });
    return (await call(`POST consumers/pre-approvals/${id}`, { orderChannel })).body;
  }
  const shop = async (what: string, sale = {}) =>
    (await call(`POST /control/shop/${what}`, { consumer, ...sale })).body;
  const status = async () => (await call('GET consumers/pre-approvals?limit=1')).body[0].status;
  return { ...client, summary, preApprove, shop, status };
}

test('a pre-approval needs a tokenised source, and ends the one before', async () => {
  const { summary, preApprove, outcome } = await shopper();
  expect(
    await outcome(`POST consumers/pre-approvals/${(await summary()).id}`, { orderChannel: 'POS' }),
  ).toBe('precondition_failed');
  const first = await preApprove();
  expect(await preApprove('POS_CARD')).not.toHaveProperty('barCode');
  expect(await outcome(`POST consumers/pre-approvals/${first.id}/cancelled`)).toBe(
    'invalid_pre_approval_status',
  );
});

test('it pays once, from its own source, and never more than was approved', async () => {
  const { call, preApprove, shop, status, summary } = await shopper();
  const { amount } = await preApprove();
  expect(await shop('barcode', { cents: Math.round(amount.amount * 100) + 1 })).toEqual({
    refusal: 'AMOUNT_GT_OTB',
  });
  expect(await status()).toBe('CANCELLED');

  await call('POST /control/shop', { isFirstPaymentLater: true });
  await shop('promotion', { promoDiscount: '10' });
  await preApprove();
  const { orderId } = await shop('barcode');
  expect(await shop('barcode')).toEqual({ refusal: 'NO_SUCH_CODE' });
  expect((await call(`GET consumers/orders/${orderId}`)).body).toMatchObject({
    channel: 'IN_STORE',
    orderPayment: { brand: 'AMEX' },
    orderSummary: { owed: { amount: '110.00' } },
  });
  expect(amount.amount - (await summary()).amount.amount).toBeCloseTo(110);
});

test('a terminal takes no barcode’s pre-approval', async () => {
  const { preApprove, shop, status } = await shopper();
  await preApprove();
  expect(await shop('terminal')).toEqual({ refusal: 'OPEN_TO_BUY_NOT_FOUND' });
  expect(await status()).toBe('ACTIVATED');
});

test('a till’s code is scanned once, and paid by nobody else', async () => {
  const { call, outcome, preApprove, shop, service } = await shopper();
  const { id: preApprovalId } = await preApprove();
  const acquire = (scan: object) =>
    outcome('POST consumers/qr/acquire', { preApprovalId, ...scan });
  expect(await acquire({ qrCode: 'menu' })).toBe('not_found');
  expect(await acquire(await shop('qr-code', { cents: 500_000 }))).toBe('exceed_preapproval');
  const { qrCode } = await shop('qr-code');
  expect(await acquire({ qrCode, preApprovalId: 'other' })).toBe('conflict');
  const { token } = (await call('POST consumers/qr/acquire', { qrCode, preApprovalId })).body.order;
  expect(await acquire({ qrCode })).toBe('already_scanned');

  const stranger = await shopper('regular@example.com', testClient(service));
  await stranger.preApprove();
  expect(await stranger.outcome(`POST consumers/qr/authorise/${token}`)).toBe('not_found');
  await call(`POST consumers/qr/cancel/${token}`);
  expect(await outcome(`POST consumers/qr/authorise/${token}`)).toBe('invalid_code');
});
