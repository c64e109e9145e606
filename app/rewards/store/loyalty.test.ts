import { expect, test } from 'vitest';
import { sentStatus } from '../../../tests/sentStatus';
import { setFlags } from '../../services/flags/store/actions';
import { rootReducer } from '../../shell/store/rootReducer';
import * as actions from './actions';
import * as selectors from './selectors';
import { initialState } from './state';

const after = (...all: ({ type: string } & Record<string, unknown>)[]) =>
  all.reduce<StoreState>(rootReducer, rootReducer(undefined, { type: 'start' }));
const status = (membership?: object, period?: object) => ({
  type: actions.GET_LOYALTY_STATUS_SUCCESS,
  data: sentStatus(membership, period),
});

test('what a status lacks, or has in another form, gets its default', () => {
  const data = { cycleProgress: { nextTier: 2, currentPoints: '5', endDate: '2024-03-01' } };
  expect(after({ type: actions.GET_LOYALTY_STATUS_SUCCESS, data }).loyalty).toMatchObject({
    isHeldOut: false,
    status: { isEnrolled: false, currentTier: '0', statusExpirationDate: '' },
    cycleProgress: { nextTier: null, currentPoints: 0, startDate: '', endDate: 'Mar 01, 2024' },
    tiers: [],
  });
});

test('odd tiers, benefits and tasks are given a shape that the screens can draw', () => {
  const benefits = [null, { title: {}, contents: '<b>One</b>' }, { contents: [] }];
  const data = { cycleProgress: { bonusPoints: [null] }, tiers: [null, { tierId: '1', benefits }] };
  const { tiers, cycleProgress } = after({
    type: actions.GET_LOYALTY_STATUS_SUCCESS,
    data,
  }).loyalty;
  expect(tiers.map((tier) => tier.benefits)).toEqual([
    [],
    [{}, { contents: ['<b>One</b>'] }, { contents: [] }],
  ]);
  expect(cycleProgress.bonusPoints).toEqual([{ points: 0, acquired: false, title: '' }]);
});

test.each([
  ['2', '3', 'Diamond', ['Platinum', 'Gold'], ['Diamond'], false],
  ['3', null, 'Diamond', ['Diamond', 'Platinum', 'Gold'], [], true],
  ['0', null, undefined, [], ['Gold', 'Platinum', 'Diamond'], false],
])('in tier %s, towards %s', (currentTier, nextTier, next, benefits, above, isAtTop) => {
  const state = after(status({ currentTier }, { nextTier, earnedTier: currentTier }));
  expect(selectors.getNextTier(state)?.tierName).toBe(next);
  expect(selectors.getCurrentBenefits(state)).toEqual(
    benefits.map((tier) => ({ title: `${tier} benefit` })),
  );
  expect(selectors.getNextTiers(state).map(({ tierName }) => tierName)).toEqual(above);
  expect(selectors.getCurrentAndEarnedTierIsLastTier(state)).toBe(isAtTop);
});

test('offers carry the member’s figures and are listed by their dates, those without one last', () => {
  const offers = ['', '2024-03-01', '2024-05-01'].map((activatedDate, offerId) => ({
    offerId,
    activatedDate,
    status: 'ACTIVATED',
  }));
  const odd = { offerId: 3, status: 'PAUSED', merchantShopLogoUrl: '//cdn.example/a.png' };
  const state = after({
    type: actions.GET_OFFERS_SUCCESS,
    data: { offers: [...offers, odd], availableOffersCount: 2 },
  });
  expect(selectors.getActivatedOffers(state).map(({ offerId }) => offerId)).toEqual([2, 1, 0]);
  expect(
    selectors
      .getOffersByType(state)('ACTIVATED', 'activatedDate', 'asc')
      .map(({ offerId }) => offerId),
  ).toEqual([1, 2, 0]);
  expect(selectors.getOfferById(3)(state)).toMatchObject({
    status: null,
    availableOffersCount: 2,
    merchantShopLogoUrl: 'https://cdn.example/a.png',
  });
});

test('the banner invites only those who have not joined, on its categories', () => {
  const banner = { enabled: true, categories: ['home'], url: 'https://hub.example', imageUrl: '' };
  const flags = setFlags({
    'loyalty-program-v2': { enabled: true },
    'loyalty-in-promo-banner': banner,
  });
  const on = (category: string, ...more: { type: string }[]) =>
    selectors.getLoyaltyEventByCategory(after(flags, ...more))(category);
  expect(on('home', status({ isEnrolled: false }))).toMatchObject({
    id: '-1',
    type: 'loyalty',
    url: banner.url,
  });
  expect([on('home'), on('home', status()), on('102', status({ isEnrolled: false }))]).toEqual([
    null,
    null,
    null,
  ]);
});

test('the switch moves at once, and back when the change is refused', () => {
  const moved = [
    { type: actions.GET_NPUF_ENROLLMENT_SUCCESS, data: { npufEnrollment: false } },
    actions.changeNPUFEnrollment(true),
  ];
  expect(after(...moved).loyalty.NPUFEnrollment.isEnrolled).toBe(true);
  const refused = { type: actions.CHANGE_NPUF_ENROLLMENT_FAILURE, error: {} };
  expect(after(...moved, refused).loyalty.NPUFEnrollment).toEqual({
    isEnrolled: false,
    isFetching: false,
    error: false,
  });
});

test('requests that a sign-out lets go leave the emptied slice as it is', () => {
  const failures = Object.values(actions).flatMap((type) =>
    typeof type === 'string' && type.endsWith('_FAILURE') ? { type } : [],
  );
  expect(after(...failures).loyalty).toEqual(initialState);
});
