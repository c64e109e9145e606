/*
 * Tests the rewards screens through what a customer sees and presses. The replies come from a
 * local service, but each test dispatches them itself and so decides when they arrive, or whether
 * a failure comes instead. One helper prepares the service, flags and status, and a second one
 * also opens the hub and hands over the replies. The checks then look at the route, the shown
 * texts, the logged events and the number of dispatched actions. The event list is shared by the
 * tests, so it is emptied before each.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { rewardsFlags } from '../../phone/rewardsFlags';
import type { RewardsCase } from '../../server/rewards/rewardsControl';
import { testClient } from '../../server/testClient';
import { drawApp } from '../../tests/drawApp';
import { goTo } from '../../tests/goTo';
import { layOut } from '../../tests/layOut';
import { NavigationService } from '../base/navigation/NavigationService';
import { resetToTabRoot } from '../base/navigation/navigationActions';
import { phonePart } from '../platform/phonePart';
import { QUEUE_SNACK_BAR } from '../ui/snackBar/store/actions';
import { screens } from './screens';
import * as loyalty from './store/actions';

const { events } = phonePart('reports');
const FAILURE = { error: { json: { errorCode: 'provoked' } } };

beforeEach(() => events.set([]));
// Done after each test, so that one which fails halfway doesn't leave its fake timers to the next.
afterEach(() => {
  vi.useRealTimers();
});

/** The screens without their workflows: the test hands them the local service's replies. */
async function draw(cases: RewardsCase[] = [], switchedOff = '') {
  const { call, signIn, service } = testClient();
  await signIn('au@example.com');
  // Has to come before the requests below, as the cases shape what the service replies.
  await call('POST /control/rewards', { consumer: 'au@example.com', cases });
  // The first two results carry their data in `body`. The gift cards are parsed from a raw
  // response, which is why they are dispatched below without it.
  const [status, offers, giftCards] = await Promise.all([
    call('GET /au/loyalty/v2/loyalty-status-v2'),
    call('GET /au/loyalty/v2/offers'),
    (await service.request('http://127.0.0.1/api/v1/gift_cards')).json(),
  ]);
  const app = drawApp(screens);
  // The flag to switch off comes last, so that it overrides the same key among the rewards flags.
  app.turnOn({ ...rewardsFlags(), 'app-ia-v2-enabled': {}, [switchedOff]: { enabled: false } });
  const answerStatus = () =>
    app.dispatch({ type: loyalty.GET_LOYALTY_STATUS_SUCCESS, data: status.body });
  function answerAll() {
    answerStatus();
    app.dispatch({ type: loyalty.GET_OFFERS_SUCCESS, data: offers.body });
    app.dispatch({ type: loyalty.GET_GIFT_CARDS_SUCCESS, data: giftCards });
  }
  // Only the status is known from the start. Offers and gift cards wait for answerAll, so a test
  // can look at a screen before they have loaded.
  answerStatus();
  // `void` lets the callback return nothing, which keeps `act` synchronous whatever the dispatch
  // returns.
  act(() => void NavigationService.dispatch(resetToTabRoot()));
  return {
    ...app,
    call,
    answerAll,
    open: (...route: Parameters<typeof goTo>) => act(() => void goTo(...route)),
    count: (type: string) => app.types().filter((each) => each === type).length,
  };
}

/**
 * Opens the hub first and answers afterwards, so the hub is already drawn when the replies reach
 * it.
 */
async function drawHub(...given: Parameters<typeof draw>) {
  const app = await draw(...given);
  app.open('loyalty');
  app.answerAll();
  return app;
}

/**
 * getAllByText throws when there is no match, so a missing text fails right here. `nth` chooses
 * between equal texts, from 0.
 */
const press = (text: string, nth = 0) => fireEvent.click(screen.getAllByText(text)[nth] as Element);
/**
 * Takes the last match, where `press` takes the first.
 */
const pressLabel = (label: string) =>
  fireEvent.click(screen.getAllByLabelText(label).at(-1) as Element);
/**
 * Uses the query form, which gives an empty list for an absent text instead of throwing.
 */
const isShown = (text: string | RegExp) => screen.queryAllByText(text).length > 0;
const logged = (name: string) =>
  events.get().flatMap((event) => (event.name === name ? [event.properties] : []));

test.each([
  ['loyalty-v2-featured-offers', ['Featured offers', 'Your offers']],
  ['loyalty-v2-progress-bar', ['Platinum & Offer']],
  ['loyalty-v2-gift-cards', ['Exclusive gift cards']],
  ['loyalty-v2-benefits', ['Gold benefits']],
  ['loyalty-v2-bonus-points', ['More ways to earn points']],
])('without %s the hub lacks only its piece', async (flag, gone) => {
  await drawHub([], flag);
  const pieces = [
    'Featured offers',
    'Your offers',
    'Platinum & Offer',
    'Exclusive gift cards',
    'Gold benefits',
    'More ways to earn points',
  ];
  // Compares the whole list of absent pieces, so a piece that vanishes without reason fails as
  // well. The names in a row must be in the order of `pieces`.
  expect(pieces.filter((piece) => !isShown(piece))).toEqual(gone);
});

// The pair stands for the information button and then the switch. Each of the two flags takes away
// one and leaves the other.
test.each([
  ['', [true, true]],
  ['loyalty-v2-tier-info', [false, true]],
  ['loyalty-v2-npuf-opt-in', [true, false]],
])('without "%s" the information button and the switch are there: %j', async (flag, shown) => {
  const app = await drawHub([], flag);
  // Read before the press, which leads on to the benefit with the switch.
  const hasButton = screen.queryByLabelText('How Vimro Rewards works') !== null;
  press('Pay nothing up front');
  // The switch is drawn only once its state is known, so the test has to supply this reply.
  app.dispatch({ type: loyalty.GET_NPUF_ENROLLMENT_SUCCESS, data: { npufEnrollment: false } });
  expect([hasButton, isShown('Pay nothing up front:')]).toEqual(shown);
});

test('a locked member sees the late payments, and nothing to press or earn', async () => {
  const app = await drawHub(['platinum', 'locked']);
  expect(['3 / 2', 'Earn rewards again on', 'More ways to earn points'].map(isShown)).toEqual([
    true,
    true,
    false,
  ]);
  expect(screen.getAllByText('🔒')).toHaveLength(7);
  // Neither the benefit nor the gift card may react: the route stays the hub, and the gift card
  // press isn't logged.
  press('Exclusive offers');
  pressLabel('Big Gift Shop');
  expect(app.route().routeName).toBe('loyalty');
  expect(logged('Loyalty - Gift Card - Pressed')).toEqual([]);
});

test('who has not joined is invited by every control', async () => {
  const app = await drawHub(['notJoined']);
  // Each row holds the press, then the screen and the trigger that the opt-in sheet must receive.
  // The spellings are compared exactly, so 'hub' and 'Vimro Hub' are not interchangeable.
  const controls: [() => void, string, string][] = [
    [() => pressLabel('Featured offers'), 'hub', 'Available offers Show All button'],
    [() => press('Claim'), 'hub', 'Available offer card'],
    [() => pressLabel('Your offers'), 'Vimro Hub', 'Active offers Show All button'],
    [() => press('Use Offer'), 'hub', 'Active offers - Use Offer button'],
    [() => press('Online only'), 'hub', 'Active offers - Offer Card'],
    [() => pressLabel('Exclusive gift cards'), 'Vimro Hub', 'Open Gift Card Screen'],
    [() => pressLabel('gifted'), 'Vimro Hub', 'Gift Card'],
    [() => press('Exclusive offers'), 'loyaltyScreen', 'Benefit'],
    [() => press('Invite a friend'), 'Hub', 'Bonus Point'],
  ];
  // The sheet isn't closed between the rounds; the hub's controls remain in the document and can
  // still be pressed.
  for (const [use, currentScreen, triggerContext] of controls) {
    use();
    expect(app.route()).toMatchObject({
      routeName: 'loyaltyOptInBottomSheet',
      params: { logParams: { currentScreen, triggerContext } },
    });
  }
  // The press is logged although the invitation took the place of the list.
  expect(logged('Loyalty - Active offers Show All button - Pressed')).toEqual([
    { isEnrolled: false, screenContext: 'hub' },
  ]);
});

test('nothing is told of tier, points and offers before they are known', async () => {
  const app = await draw();
  // A status that succeeds but names no tier or points.
  app.dispatch({ type: loyalty.GET_LOYALTY_STATUS_SUCCESS, data: { cycleProgress: {} } });
  app.open('loyalty');
  // A failed request doesn't prove that there are no offers, so the headings stay but the text for
  // an empty list must not appear.
  app.dispatch({ type: loyalty.GET_OFFERS_FAILURE, ...FAILURE });
  expect(['Your offers', 'Benefits'].map(isShown)).toEqual([true, true]);
  expect(isShown(/You don.t have any offers/)).toBe(false);
  app.open('loyaltyAvailableOffers');
  expect(isShown(/Unlock an offer every/)).toBe(false);
  app.answerAll();
  expect(isShown(/Unlock an offer every/)).toBe(true);
});

// The failure is dispatched anew in each round because one press removes all four buttons.
// Counting from `before` leaves out the requests of earlier rounds.
test('after a failed status every "Try again" asks for the status', async () => {
  const app = await drawHub();
  for (const box of [0, 1, 2, 3]) {
    app.dispatch({ type: loyalty.GET_LOYALTY_STATUS_FAILURE, ...FAILURE });
    const before = app.count(loyalty.GET_LOYALTY_STATUS_REQUEST);
    press('Try again', box);
    expect(app.count(loyalty.GET_LOYALTY_STATUS_REQUEST)).toBe(before + 1);
    expect(isShown('Try again')).toBe(false);
  }
});

// Covers both ways out: the programme going off while the hub is open, and a rewards screen being
// opened when it is already off.
test('with the programme off the hub leaves for the shop, each time it is opened', async () => {
  const app = await drawHub();
  app.dispatch(loyalty.setLoyaltyUserAsHeldOut(true));
  expect(app.route().routeName).toBe('storeDirectory');
  app.open('loyaltyAvailableOffers');
  expect(app.route().routeName).toBe('storeDirectory');
});

test('the folded tiers open to the height that they have now', async () => {
  await drawHub();
  const contents = screen.getByTestId('foldingContents');
  // The heights are handed in by the test. The second one, 240, arrives after the press, and a
  // fold that kept the 100 measured first would fail.
  layOut(contents, { height: 100 });
  press('Show all benefits');
  layOut(contents, { height: 240 });
  await waitFor(() => expect(contents.parentElement?.style.height).toBe('240px'));
  press('Show less');
  // Exactly one event, so folding the tiers up again is not logged.
  expect(logged('Loyalty - Benefits Show All Button - Pressed')).toEqual([{ currentTierId: '1' }]);
});

test('a sheet claims once and opens the shop once, however often it is pressed and answered', async () => {
  const app = await drawHub();
  press('Claim');
  press('Claim offer');
  // The second press comes before the answer and must not send another request.
  press('Claim offer');
  const { body } = await app.call('POST /au/loyalty/v2/offers/activate', { offerIds: [1] });
  // Two successes with different counts, 1 and then 0, so the second really changes the store and
  // would show a shop opened twice.
  for (const availableOffersCount of [1, 0]) {
    app.dispatch({
      type: loyalty.ACTIVATE_OFFERS_SUCCESS,
      data: { ...body, availableOffersCount },
    });
  }
  await waitFor(() => expect(app.route().routeName).toBe('inAppBrowser'));
  expect(app.route().params).toMatchObject({
    url: 'https://www.otter-pine.example/?storeName=Otter%20%26%20Pine',
    storeId: body.offers[0].merchantShopId,
  });
  // One request for two presses, and one message for two answers.
  expect([loyalty.ACTIVATE_OFFERS_REQUEST, QUEUE_SNACK_BAR].map(app.count)).toEqual([1, 1]);
  expect(logged('Loyalty - Activate offer bottomSheet - Dismissed')).toHaveLength(1);
});

// The shop opens in both rows; only the message depends on the date. An offer that ended in 2001
// is not announced as applied.
test.each([
  ['2101-01-01', 1],
  ['2001-01-01', 0],
])('a claimed offer that ends on %s is promised %i times', async (expirationDate, times) => {
  const app = await drawHub();
  const { body } = await app.call('POST /au/loyalty/v2/offers/activate', { offerIds: [1] });
  const offers = body.offers.map((offer: object) => ({ ...offer, expirationDate }));
  app.dispatch({ type: loyalty.GET_OFFERS_SUCCESS, data: { ...body, offers } });
  press('Use Offer');
  await waitFor(() => expect(app.route().routeName).toBe('inAppBrowser'));
  expect(app.count(QUEUE_SNACK_BAR)).toBe(times);
});

test('an offer that has ended stays in the list, and can’t be claimed', async () => {
  const app = await drawHub();
  const { body } = await app.call('GET /au/loyalty/v2/offers');
  const [first, ...others] = body.offers;
  // Only the first offer gets a past date. The second stays as it was and shows that the claim
  // button is missing for that reason alone.
  const offers = [{ ...first, endDate: '2001-01-01' }, ...others];
  app.dispatch({ type: loyalty.GET_OFFERS_SUCCESS, data: { ...body, offers } });
  const [card, next] = screen.getAllByTestId('offerCard').map((each) => within(each));
  expect([card, next].map((each) => each?.queryByText('Claim') !== null)).toEqual([false, true]);
  // The ended card can still be pressed and opens its sheet, but the sheet has no claim button
  // either.
  fireEvent.click(card?.getByText(/^Expired/) as Element);
  expect(app.route().routeName).toBe('loyaltyOfferBottomSheet');
  expect(isShown('Claim offer')).toBe(false);
});

test('an offer’s words get smaller until there is room for all of them', async () => {
  await drawHub();
  press('Claim');
  // The last match is the one in the sheet, as the card on the hub shows the same words.
  const words = screen.getAllByText('$15 off your next order at Otter & Pine').at(-1);
  const needed = words?.parentElement as Element;
  const sizeAt = (height: number) => {
    layOut(needed, { height });
    return words?.style.fontSize;
  };
  // The room is set to 120 first. A need of 208 then gives 32px, 123 is still too much and gives
  // 24px, and 64 fits, so the size remains.
  layOut(needed.parentElement as Element, { height: 120 });
  expect([208, 123, 64].map(sizeAt)).toEqual(['32px', '24px', '24px']);
});

test('a sheet whose offer is gone from the reply closes', async () => {
  const app = await drawHub();
  press('Claim');
  // The reply no longer holds the offer that the sheet was showing. It must close without a
  // message and without opening the shop.
  app.dispatch({ type: loyalty.ACTIVATE_OFFERS_SUCCESS, data: { offers: [] } });
  expect(app.route().routeName).toBe('loyalty');
  expect(app.count(QUEUE_SNACK_BAR)).toBe(0);
});

// When the screen had to fetch the offers itself, Back leads to the hub. When they were loaded
// before, it returns to the screen that the customer came from.
test.each([
  [false, 1, 'loyalty'],
  [true, 0, 'storeDirectory'],
])(
  'offers loaded before: %s; their screen asks %i times and leads back to %s',
  async (isLoaded, requests, back) => {
    const app = await draw();
    if (isLoaded) app.answerAll();
    app.open('loyaltyAvailableOffers');
    // Two placeholders while the request is on its way, and 0 when the offers were there already.
    expect(screen.queryAllByTestId('offerCardLoading')).toHaveLength(2 * requests);
    app.answerAll();
    expect(screen.getAllByTestId('offerCard')).toHaveLength(7);
    expect(app.count(loyalty.GET_OFFERS_REQUEST)).toBe(requests);
    pressLabel('Back button');
    expect(app.route().routeName).toBe(back);
  },
);

// The hub is never opened here, so the screen itself must send the request. Until the reply comes
// it must not claim that nothing was found.
test('a link to the gift cards asks for them', async () => {
  const app = await draw(['platinum']);
  app.open('loyaltyGiftCards');
  expect(app.count(loyalty.GET_GIFT_CARDS_REQUEST)).toBe(1);
  expect(screen.queryByText(/^We couldn't find/)).toBeNull();
});

test('gift cards are found by any part of their names, and open without their bar', async () => {
  const app = await draw(['platinum']);
  app.answerAll();
  app.open('loyaltyGiftCards');
  const search = (value: string) =>
    fireEvent.change(screen.getByLabelText('Search'), { target: { value } });
  search('zzz');
  expect(screen.getByTestId('giftCards').textContent).toBe("We couldn't find any results for zzz");
  // Capitals don't matter, and the match may lie anywhere: "GIFT" finds the second word of one
  // name and the start of the other.
  search('GIFT');
  const tiles = within(screen.getByTestId('giftCards')).getAllByTestId('giftCard');
  expect(tiles.map(({ textContent }) => textContent)).toEqual(['Big Gift Shop', 'gifted']);
  pressLabel('gifted');
  await waitFor(() =>
    expect(app.route().params?.url).toMatch(/gift-cards\/.+\?hide_navigation=true$/),
  );
});

test('the switch is read until that works, and moves back when a change fails', async () => {
  const app = await draw();
  // Only the interval functions are faked, so other timers go on as usual.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  app.open('loyaltyBenefitDetail', { benefit: { title: 'Later', npufBenefit: true } });
  app.dispatch({ type: loyalty.GET_NPUF_ENROLLMENT_FAILURE, ...FAILURE });
  expect(isShown('Pay nothing up front:')).toBe(false);
  // Opening the screen sent the first request, which failed. These 3000 ms bring the second, and
  // after its success a further 9000 ms bring no more, so the count stays 2.
  act(() => vi.advanceTimersByTime(3000));
  app.dispatch({ type: loyalty.GET_NPUF_ENROLLMENT_SUCCESS, data: { npufEnrollment: false } });
  act(() => vi.advanceTimersByTime(9000));
  expect(app.count(loyalty.GET_NPUF_ENROLLMENT_REQUEST)).toBe(2);

  const toggle = screen.getByLabelText<HTMLInputElement>('Pay nothing up front:');
  fireEvent.click(toggle);
  // The switch moves at once and is blocked until the answer. The failure then puts it back to off
  // and frees it.
  expect([toggle.checked, toggle.disabled]).toEqual([true, true]);
  app.dispatch({ type: loyalty.CHANGE_NPUF_ENROLLMENT_FAILURE, ...FAILURE });
  expect([toggle.checked, toggle.disabled]).toEqual([false, false]);
});

// Skipping on the first page is logged as page 1 with the exit mode 'skip'. The flag in the store
// is cleared as well, so that the introduction is no longer due.
test('the introduction opens when it is due, and skipping it counts as seen', async () => {
  const app = await drawHub();
  app.dispatch(loyalty.updateShowHubTutorial(true));
  press('Skip');
  expect(logged('Loyalty - Hub Tutorial - Seen')).toEqual([
    { pageNumberReached: 1, exitMode: 'skip' },
  ]);
  expect(app.getState().loyalty.showHubTutorial).toBe(false);
  expect(app.route().routeName).toBe('loyalty');
});
