import { afterEach, expect, test, vi } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { setFlags } from '../../services/flags/store/actions';
import * as actions from './actions';
import * as promoEvents from './promoEventsActions';
import { getInStorePromo, getPromoEventsByCategory } from './promoEventsSelectors';
import {
  getAmountToSpend,
  getCurrentPreApproval,
  getCurrentPreApprovalSummary,
  getUncancelledId,
} from './selectors';

function after(...happened: { type: string; [field: string]: unknown }[]) {
  const store = startStore([]);
  for (const action of happened) store.dispatch(action);
  return store.getState();
}
const summary = (data: object) => ({ type: actions.CREATE_PRE_APPROVAL_SUMMARY_SUCCESS, data });
const current = (...data: object[]) => ({ type: actions.GET_CURRENT_PRE_APPROVAL_SUCCESS, data });
const repaymentContract = { paymentUpFront: true };
const active = { id: 'p1', status: 'ACTIVATED', repaymentContract };

afterEach(() => void vi.useRealTimers());

test('a summary without an end lasts 15 minutes, also when it comes again', () => {
  vi.useFakeTimers({ now: new Date('2024-05-01T10:00:00.400Z'), toFake: ['Date'] });
  const store = startStore([]);
  const reply = summary({ id: 's1', amount: { amount: '250.50' } });
  store.dispatch(reply);
  vi.setSystemTime('2024-05-01T10:15:00.000Z');
  store.dispatch(reply);
  expect(getCurrentPreApprovalSummary(store.getState())?.expiresAt).toBe('2024-05-01T10:15:00Z');
  vi.setSystemTime('2024-05-01T10:15:00.001Z');
  expect(getCurrentPreApprovalSummary(store.getState())).toBeNull();
  expect(getAmountToSpend(store.getState())).toEqual({ amount: '250.50' });
});

test('a code past its end, by a clock that runs ahead, lasts 15 minutes from when it came, once', () => {
  vi.useFakeTimers({ now: new Date('2024-05-01T10:00:00Z'), toFake: ['Date'] });
  const store = startStore([]);
  const end = { expiresAt: '2024-05-01T09:58:00Z' };
  const code = { ...active, ...end, barCode: { code: '1', ...end } };
  store.dispatch({ type: actions.CREATE_PRE_APPROVAL_SUCCESS, data: code });
  vi.setSystemTime('2024-05-01T10:10:00Z');
  store.dispatch(current(code));
  const expiresAt = '2024-05-01T10:15:00Z';
  expect(getCurrentPreApproval(store.getState())).toMatchObject({
    expiresAt,
    barCode: { expiresAt },
  });
  vi.setSystemTime('2024-05-01T10:16:00Z');
  store.dispatch(actions.preApprovalExpired());
  store.dispatch(current(code));
  expect(getCurrentPreApproval(store.getState())).toBeNull();
});

test('a code that ends in days, by a clock that was put back, lasts 15 minutes from when it came', () => {
  vi.useFakeTimers({ now: new Date('2024-05-01T10:00:00Z'), toFake: ['Date'] });
  const store = startStore([]);
  const endsIn = (expiresAt: string) => ({
    ...active,
    expiresAt,
    barCode: { code: '1', expiresAt },
  });
  const end = () => getCurrentPreApproval(store.getState())?.barCode?.expiresAt;
  store.dispatch({
    type: actions.CREATE_PRE_APPROVAL_SUCCESS,
    data: endsIn('2024-05-04T10:15:00Z'),
  });
  expect(end()).toBe('2024-05-01T10:15:00Z');
  // Set right meanwhile but for three minutes.
  vi.setSystemTime('2024-05-01T10:05:00Z');
  store.dispatch(current(endsIn('2024-05-01T10:18:00Z')));
  expect(end()).toBe('2024-05-01T10:15:00Z');
});

test.each([
  ['an order was paid', [], 'p1'],
  ['the purchase was approved', [summary({ id: 's1' })], null],
])(
  'after a change of card and since %s, the pre-approval that is found is to be cancelled: %s',
  (_, happened, id) => {
    const state = after(
      { type: 'UPDATE_PREFERRED_CARD_SUCCESS' },
      ...happened,
      { type: 'TOKENIZE_CARD_SUCCESS' },
      current(active),
    );
    expect([getUncancelledId(state), getCurrentPreApproval(state)?.id]).toEqual([
      id,
      id ? undefined : 'p1',
    ]);
  },
);

test.each([
  [503, undefined, 'p1'],
  [404, 'not_found', null],
  [412, 'invalid_pre_approval_status', null],
])('a cancel answered with %s %s keeps in mind: %s', (error, errorCode, kept) => {
  const answer = { type: actions.CANCEL_PRE_APPROVAL_FAILURE, preApprovalId: 'p1' };
  const state = after(current(active), actions.preApprovalGivenUp(), {
    ...answer,
    error: { error, json: { errorCode } },
  });
  expect(getUncancelledId(state)).toBe(kept);
});

test.each([
  [
    'one without barcode is the card’s',
    [current(active)],
    { channelType: 'CARD', repaymentContract },
  ],
  [
    'one with a barcode',
    [actions.setChannelType('QRCODE'), current({ ...active, barCode: { code: '1' } })],
    { channelType: 'BARCODE' },
  ],
  [
    'a used one',
    [current(active), current({ ...active, status: 'USED' })],
    { channelType: 'CARD', preApproval: null, repaymentContract: null },
  ],
  [
    'one that a reading brings has used up the summary',
    [summary({ id: 's1', renderedHtml: 'the agreement' }), current(active)],
    { preApprovalSummary: null, arrival: { renderedHtml: 'the agreement' } },
  ],
  [
    'a summary ends with the choice of another card, answered or not',
    [summary({ id: 's1' }), { type: 'UPDATE_PREFERRED_CARD_REQUEST' }],
    { preApprovalSummary: null },
  ],
  [
    'a cleared one leaves its contract',
    [current(active), actions.clearPreApproval()],
    { preApproval: null, repaymentContract },
  ],
  [
    'a failed cancel',
    [
      current(active),
      { type: actions.CANCEL_PRE_APPROVAL_FAILURE, error: { json: { errorCode: 'not_found' } } },
    ],
    { preApproval: null, error: { message: "Sorry, we couldn't cancel this pre-approval" } },
  ],
  ['a request that was let go', [{ type: actions.CREATE_PRE_APPROVAL_FAILURE }], { error: null }],
  [
    'no in-store card',
    [{ type: 'GET_TOLVENAR_CARD_FAILURE', error: { error: 404 } }],
    { error: null },
  ],
  [
    'a failed request for the card',
    [{ type: 'GET_TOLVENAR_CARD_FAILURE', error: { error: 500, json: { errorCode: 'x' } } }],
    { error: { key: 'x' } },
  ],
  [
    'a card without funds',
    [{ type: 'TOKENIZE_CARD_FAILURE', resultCode: 41 }],
    { error: { key: 'TOKENIZATION', message: expect.stringMatching(/enough money/) } },
  ],
])('pre-approvals: %s', (_, happened, expected) => {
  expect(after(...happened).preApprovals).toMatchObject(expected);
});

test.each([
  [true, 'in-store', '5', true],
  [true, 'in-store', '0', false],
  [true, 'in-store', 'abc', false],
  [true, 'online', '5', false],
  [false, 'in-store', '5', false],
])('flag %s, a promotion %s of %s is shown: %s', (enabled, promoType, promoDiscount, isShown) => {
  const state = after(setFlags({ 'in-store-promo': { enabled } }), {
    type: promoEvents.CHECK_ACTIVE_PROMOTIONS_SUCCESS,
    data: { latestAssignedPromotion: { promoType, promoDiscount } },
  });
  expect(getInStorePromo(state) !== null).toBe(isShown);
});

test('banners stand on each of their pages in the order they came', () => {
  const data = [
    {
      id: '9',
      attributes: {
        display_category_ids: ['12', '15'],
        display_on_home_page: true,
        mobile_image_url: '//pictures.example/9',
      },
    },
    { id: '2', attributes: { display_category_ids: { 0: 12 } } },
    { id: '3', attributes: null },
  ];
  const banner = { id: '9', imageUrl: 'https://pictures.example/9' };
  const pages = getPromoEventsByCategory(
    after({ type: promoEvents.LIST_PROMO_EVENTS_SUCCESS, data: { data } }),
  );
  expect(pages).toEqual({ 12: [banner, { id: '2' }], 15: [banner], home: [banner] });
});
