/*
 * Drives the rewards programme through a test client, from sign-in over loyalty status, offers and
 * claims to a shop's checkout and the gift cards. Control calls put the member into a given state,
 * and the replies of the loyalty routes show what came of it. Expected figures are counted from
 * the seeded Australian account, which starts with 250 points and two claims to spend. Two tests
 * move a faked clock, so the real one has to be put back after each test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { findAccount } from '../accounts';
import { Data } from '../Data';
import { orderBooks } from '../orders/orderBooks';
import { purchaseNow } from '../orders/purchaseNow';
import { claimAt } from '../rewards/members';
import type { RewardsCase } from '../rewards/rewardsControl';
import { standingOf } from '../rewards/standing';
import { testClient } from '../testClient';

const LOYALTY = '/au/loyalty/v2';

// Without this a faked Date would carry over into the tests that follow.
afterEach(() => {
  vi.useRealTimers();
});

/**
 * The helpers ask the server afresh on each use, so a test sees the state after its latest call.
 */
async function signedIn(consumer = 'au@example.com') {
  const client = testClient();
  await client.signIn(consumer);
  const offers = async (query = '') => (await client.call(`GET ${LOYALTY}/offers${query}`)).body;
  return {
    ...client,
    offers,
    status: async () => (await client.call(`GET ${LOYALTY}/loyalty-status-v2`)).body,
    // A claim comes back as 200 or as the error code, so one value tells success from each kind of
    // refusal.
    claim: (...offerIds: number[]) =>
      client.outcome(`POST ${LOYALTY}/offers/activate`, { offerIds }),
    make: (...cases: RewardsCase[]) => client.call('POST /control/rewards', { consumer, cases }),
    // Offer ids count from 1 in the order of the list, so offer 8 stands at index 7.
    statusOf: async (offerId: number) => (await offers()).offers[offerId - 1].status,
  };
}

// Each row holds the cases to apply in order, then the fields to expect in the two halves of the
// status; fields that are not named are not compared. The first row is the untouched account, 50
// points short of its next offer. The last shows that a new period clears the points and the lock
// but keeps the tier.
test.each<[RewardsCase[], object, object]>([
  [[], { currentTier: '1', isEnrolled: true }, { currentPoints: 250, pointsToNextOffer: 50 }],
  [['addPoints'], { currentTier: '2', eligibleForGiftCard: true }, { pointsToNextTier: 300 }],
  [
    ['diamond'],
    { currentTier: '3' },
    { earnedTier: '1', pointsToKeepCurrTier: 350, nextTier: null },
  ],
  [['addPoints', 'gold'], { currentTier: '1' }, { currentPoints: 0 }],
  [['locked'], { isLocked: true }, { numOfLatePayments: 3, maximumLatePayments: 2 }],
  [
    ['addPoints', 'locked', 'newPeriod'],
    { currentTier: '2', isLocked: false },
    { currentPoints: 0 },
  ],
])('the status after %j', async (cases, vimroStatus, cycleProgress) => {
  const { make, status } = await signedIn();
  await make(...cases);
  expect(await status()).toMatchObject({ vimroStatus, cycleProgress });
});

test('a consumer whom the programme does not know is not found; one who has not joined claims nothing', async () => {
  const { make, status, claim } = await signedIn();
  await make('unknown');
  expect((await status()).errorCode).toBe('NOT_FOUND');
  // This case also makes the consumer known again. Otherwise the claim would end in NOT_FOUND
  // before enrolment is looked at.
  await make('notJoined');
  expect(await claim(1)).toBe('NOT_ENROLLED');
});

test('a claim costs one of the offers earned, once', async () => {
  const { claim, offers, statusOf } = await signedIn();
  // Three available offers ask for more than the two claims earned, so none of the three is
  // claimed.
  expect(await claim(1, 2, 4)).toBe('NO_CLAIM_LEFT');
  expect(await claim(7)).toBe('OFFER_ENDED');
  // The second claim of offer 1 succeeds without a cost, because the offer is no longer AVAILABLE.
  // One claim is left after both, as the count below shows.
  expect([await claim(1), await claim(1)]).toEqual([200, 200]);
  expect(await offers('?limit=2')).toMatchObject({
    availableOffersCount: 1,
    offers: [{ status: 'ACTIVATED' }, { status: 'AVAILABLE' }],
  });
  // Offer 2 takes the last claim, and the refused offer 4 must keep its status.
  expect([await claim(2), await claim(4)]).toEqual([200, 'NO_CLAIM_LEFT']);
  expect(await statusOf(4)).toBe('AVAILABLE');
});

test('a claimed offer can be used or run out', async () => {
  const { make, statusOf, offers } = await signedIn();
  await make('useOffer', 'expireOffer');
  // Nothing is claimed in this test, so offer 10 shows that these offers start out claimed. map
  // also passes an index, which statusOf ignores.
  expect(await Promise.all([8, 9, 10].map(statusOf))).toEqual(['REDEEMED', 'EXPIRED', 'ACTIVATED']);
  expect((await offers()).totalDiscountFromAllOffersHtml).toContain('$35.00');
});

test('only a purchase at its shop, after the claim, uses an offer', () => {
  // Faking Date alone makes time stand still until it is moved on by hand, while other timers stay
  // real.
  vi.useFakeTimers({ toFake: ['Date'] });
  const data = new Data();
  const account = findAccount(data, 'au@example.com') ?? expect.unreachable();
  // The clock moves on a second after each purchase, so a claim made next is later than the
  // purchase before it and cannot be used by it.
  function statusAfterBuyingAt(store: 'Otter & Pine' | 'Lumen Home') {
    purchaseNow(data, account, { store, cents: 4000 });
    vi.advanceTimersByTime(1000);
    return standingOf(data, account).offers[0]?.status;
  }
  expect(statusAfterBuyingAt('Otter & Pine')).toBe('AVAILABLE');
  // The claim is set on the member directly, past the route's checks. Offer 1 belongs to Otter &
  // Pine, so the purchase at Lumen Home must leave it ACTIVATED.
  standingOf(data, account).member.claims.set(1, claimAt(Date.now()));
  expect(statusAfterBuyingAt('Lumen Home')).toBe('ACTIVATED');
  expect(statusAfterBuyingAt('Otter & Pine')).toBe('REDEEMED');
});

test('a shop’s checkout takes a claimed offer off one order, also at a shop without seeded orders', async () => {
  const { service, offers, statusOf } = await signedIn();
  const { merchantShopUrl } = (await offers()).offers[7];
  // Shops are served under local host names: https becomes http, and shop.example becomes
  // shop.example.localhost:4567. The lazy match ends at the first "example", so the path after it
  // is kept.
  const site = merchantShopUrl.replace(/^https(.*?example)/, 'http$1.localhost:4567');
  const post = (path: string, body = new URLSearchParams()) =>
    service.request(site + path, { method: 'POST', body });
  // Returns whether the checkout page shows the discount, and where the payment with the offer
  // leads.
  async function buy() {
    await post('cart', new URLSearchParams({ ware: 'starter-set' }));
    const page = await (await service.request(`${site}checkout`)).text();
    return [
      page.includes('<b>$10.00</b> off'),
      (await post('checkout/offer')).headers.get('location'),
    ];
  }
  expect(await buy()).toEqual([true, '/thanks']);
  expect(await statusOf(8)).toBe('REDEEMED');
  // The offer went with the first order, so the page no longer shows it, and posting to the
  // offer's checkout all the same is declined.
  expect(await buy()).toEqual([false, '/checkout?refused=declined']);
});

test('payments of the rewarded order earn points while they are on time, also before the first status', async () => {
  const { call, status, signIn, useToken: setToken } = await signedIn();
  // This separate data is read just to learn the order's id, which relies on the seeds giving the
  // same ids to the client's own data.
  const orders = orderBooks()(findAccount(new Data(), 'au@example.com') ?? expect.unreachable());
  const orderId = orders.find(({ details }) => 'vimroOrderTabMessage' in details)?.id;
  // Paying before any status is asked for covers a payment made ahead of the first look at the
  // standing: 250 points become 255.
  await call('POST /control/pay', { orderId });
  expect((await status()).cycleProgress).toMatchObject({
    currentPoints: 255,
    numOfLatePayments: 0,
  });

  // Twenty days on, in milliseconds, the next payment is late: the points stay at 255 and one late
  // payment is counted.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 20 * 86_400_000 });
  // A new session is opened at the moved time, so the calls do not rest on one from twenty days
  // before.
  setToken(undefined);
  await signIn('au@example.com');
  await call('POST /control/pay', { orderId });
  expect((await status()).cycleProgress).toMatchObject({
    currentPoints: 255,
    numOfLatePayments: 1,
  });
});

test('gift cards come without a token, each with a picture and a page that can hide its bar', async () => {
  const { call, service } = testClient();
  const { data } = (await call('GET /api/v1/gift_cards?locale=en-GB')).body;
  expect(data).toHaveLength(12);
  for (const { attributes } of data)
    expect((await service.request(attributes.imageUrl)).ok).toBe(true);
  // The query can simply be appended, because the card's own link carries none.
  const read = async (query: string) => (await service.request(data[0].links.self + query)).text();
  expect(await read('')).toContain('<header>');
  expect(await read('?hide_navigation=true')).not.toContain('<header>');
});
