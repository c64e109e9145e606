import type { Action } from 'redux';
import { beforeEach, describe, expect, test } from 'vitest';
import { testCards } from '../../server/cards/testCards';
import type { CallName } from '../../server/controlClient';
import { appUnderTest, arrivalAt, pass, route, until } from '../../tests/appUnderTest';
import { goTo } from '../../tests/goTo';
import { typedCard } from '../../tests/typedCard';
import { NavigationService } from '../base/navigation/NavigationService';
import { navigateToShop } from '../base/navigation/navigationActions';
import { addFavoriteRequest } from '../favourites/store/actions';
import { signOut } from '../login/store/actions';
import {
  doPaymentRescheduleRequest,
  listOwingPaymentSchedules,
  orderChangePreferredCard,
  PAYMENT_RESCHEDULE_DATE_REQUEST_SUCCESS,
} from '../orders/store/actions';
import { getOrderItemById } from '../orders/store/selectors';
import {
  COMPLETE_CARD_ADD_SUCCESS,
  DELETE_CARD_SUCCESS,
  deleteCard,
  listCards,
  paymentAddCard,
  updatePreferredCard,
} from '../payment-methods/store/actions';
import * as profile from '../profile/store/consumerActions';
import { addLinkedAccountsFlyerDetails } from '../profile/store/linkedAccountsActions';
import {
  activateOffers,
  changeEnrollment,
  changeNPUFEnrollment,
  getLoyaltyStatus,
  getNPUFEnrollment,
  getOffers,
} from '../rewards/store/actions';

const app = appUnderTest();
const state = () => app.store.getState();
const dispatch = (action: Action) => app.store.dispatch(action);
const home = { line1: '1 Finch Lane', suburb: 'Perth', state: 'WA', postcode: '6000' };

interface Change {
  call: CallName;
  /** What must be there first. */
  load?: () => Action[];
  press: () => Action;
  /** What the consumer sees of it: another text once it is made. */
  shown: () => unknown;
}

const cards = () => state().cards;
const otherCard = () =>
  cards().fetchedIds.find((token) => token !== cards().preferredCardToken) ?? '';
const addresses = () => state().consumer.deliveryAddresses;
const owing = () => Object.values(state().order.owingPaymentSchedules);
const flyer = { memberId: '1234567890', surname: 'Penrose' };
/** A payment that is neither its order's first nor its last may go half way to the next one. */
function movedPayment() {
  for (const { id, orderId, installmentOrder, dueDate, overdue } of owing()) {
    const next = owing().find(
      (each) => each.orderId === orderId && each.installmentOrder === installmentOrder + 1,
    );
    if (overdue || installmentOrder < 2 || !dueDate || !next?.dueDate) continue;
    const halfWay = Math.floor(next.dueDate.diff(dueDate, 'day') / 2);
    return { id, day: dueDate.add(halfWay, 'day').format('YYYY-MM-DD') };
  }
  return expect.unreachable();
}

/** Every change that one press makes. A new one joins by a row; payments have tests of their own. */
const changes: Record<string, Change> = {
  'a card is deleted': {
    call: 'DELETE consumers/cards/*',
    load: () => [listCards()],
    press: () => deleteCard(otherCard()),
    shown: () => cards().fetchedIds,
  },
  'a card is preferred': {
    call: 'POST consumers/cards/*/preferred',
    load: () => [listCards()],
    press: () => updatePreferredCard(otherCard()),
    shown: () => cards().preferredCardToken,
  },
  'a card is added': {
    call: 'POST consumers/cards/complete',
    load: () => [listCards()],
    press: () => paymentAddCard(typedCard(testCards.visa.number), 'PROFILE'),
    shown: () => cards().fetchedIds,
  },
  'an address is added': {
    call: 'POST consumers/shipping-addresses',
    load: () => [profile.fetchConsumerDeliveryAddresses()],
    press: () =>
      profile.createNewConsumerDeliveryAddress({
        name: 'Isla Penrose',
        phoneNumber: '0491570006',
        preferred: false,
        address: home,
      }),
    shown: () => addresses().length,
  },
  'an address is preferred': {
    call: 'PUT consumers/shipping-addresses/*/preferred',
    load: () => [profile.fetchConsumerDeliveryAddresses()],
    press: () =>
      profile.updateConsumerDeliveryPreferred(addresses().find((each) => !each.preferred)?.id ?? 0),
    shown: () => addresses().find((each) => each.preferred)?.id,
  },
  'an address is deleted': {
    call: 'DELETE consumers/shipping-addresses/*',
    load: () => [profile.fetchConsumerDeliveryAddresses()],
    press: () => profile.deleteConsumerDeliveryAddress(addresses()[0]?.id ?? 0),
    shown: () => addresses().length,
  },
  'the residential address is changed': {
    call: 'PUT consumers/profile/address',
    press: () => profile.updateConsumerAddress(home),
    shown: () => state().consumer.profile?.address?.line1,
  },
  'a browser is signed out': {
    call: 'DELETE consumers/sessions/*/*',
    load: () => [profile.fetchConsumerSession()],
    press: () => {
      const [session] = state().consumer.sessions;
      return profile.logoutConsumerSession(session?.type ?? '', session?.id ?? '');
    },
    shown: () => state().consumer.sessions.length,
  },
  'marketing is switched on': {
    call: 'PUT consumers/subscriptions/marketing',
    load: () => [profile.fetchSubscriptionStatus()],
    press: () => profile.toggleSubscription(true),
    shown: () => state().consumer.isSubscribed,
  },
  'push messages are switched on': {
    call: 'POST consumers/subscriptions/marketing',
    load: () => [profile.fetchSubscriptionStatus()],
    press: () => profile.toggleSubscriptionPushNew(true),
    shown: () => state().consumer.marketingSubscription.pushNotificationOptin,
  },
  'a frequent flyer account is linked': {
    call: 'POST consumers/linked-accounts/qantas-frequent-flyer',
    press: () => addLinkedAccountsFlyerDetails(flyer),
    shown: () => state().linkedAccounts.qantasFrequentFlyer.memberId,
  },
  'a payment is moved': {
    call: 'POST consumers/payment-schedules/*/change',
    load: () => [listOwingPaymentSchedules()],
    press() {
      const { id, day } = movedPayment();
      return doPaymentRescheduleRequest(id, day);
    },
    shown: () => owing().map(({ dueDate }) => dueDate?.format()),
  },
  'an order is paid by another card': {
    call: 'POST consumers/orders/*/payment-method/*',
    load: () => [listCards(), listOwingPaymentSchedules()],
    press: () =>
      orderChangePreferredCard(owing()[0]?.orderId ?? '', { token: otherCard() }, false, false, []),
    shown: () => getOrderItemById(owing()[0]?.orderId ?? '')(state())?.orderPayment?.token,
  },
  'an offer is activated': {
    call: 'POST loyalty/v2/offers/activate',
    load: () => [getOffers(true)],
    press: () => activateOffers([1]),
    shown: () => state().loyalty.offers.offers,
  },
  'the rewards are joined': {
    call: 'PUT loyalty/v2/change-enrollment',
    load: () => [getLoyaltyStatus()],
    press: () => changeEnrollment(!state().loyalty.status.isEnrolled),
    shown: () => state().loyalty.status.isEnrolled,
  },
  'nothing is paid up front': {
    call: 'PUT loyalty/v2/change-npuf-enrollment',
    load: () => [getNPUFEnrollment()],
    press: () => changeNPUFEnrollment(!state().loyalty.NPUFEnrollment.isEnrolled),
    shown: () => state().loyalty.NPUFEnrollment.isEnrolled,
  },
  'a shop gets a heart': {
    call: 'POST favorite/v1/favorite',
    press: () => addFavoriteRequest({ id: '10100' }, 'SHOP'),
    shown: () => Object.keys(state().favorites.favorites),
  },
};

const toasts = () => app.store.toasts();
async function isAsked(call: CallName) {
  await pass(1); // a switch waits for a second press
  await until(async () => expect(await sent(call)).toBe(1));
}
async function sent(call: CallName) {
  const [method, path = ''] = call.split(' ');
  const wanted = new RegExp(`/${path.replaceAll('*', '[^/]+')}$`);
  const requests = await app.service.requests();
  return requests.filter((each) => each.method === method && wanted.test(each.path)).length;
}

async function start(load?: () => Action[]) {
  await app.startIn('AU');
  await app.logIn();
  for (const action of load?.() ?? []) {
    dispatch(action);
    await app.store.seen(`${String(action.type).replace(/_REQUEST$/, '')}_SUCCESS`);
  }
}

/** Until the phone has given the press up. The service has made the change. */
async function loseLineAfter(action: Action, call: CallName) {
  await app.service.hold(call);
  dispatch(action);
  await isAsked(call);
  app.connect('offline');
  await pass(17);
  await until(() => expect(toasts()).toMatchObject([{ toastStatus: 'INFO' }]));
  app.connect('wifi');
}

describe.each(Object.entries(changes))('%s', (_, { call, load, press, shown }) => {
  let before: unknown;

  beforeEach(async () => {
    await start(load);
    goTo('updateProfile');
    before = shown();
  });

  test('a late answer moves nobody', async () => {
    await app.service.hold(call);
    dispatch(press());
    await isAsked(call);
    NavigationService.dispatch(navigateToShop());
    await app.service.release();
    await until(() => expect(shown()).not.toEqual(before));
    await pass(1);
    expect(route()).toBe('storeDirectory');
  });

  test('a lost answer is looked up, and no spinner takes the place of what stands there', async () => {
    await app.service.hold(call);
    dispatch(press());
    await isAsked(call);
    const ownSpinners = spinners();
    const seen = new Set(ownSpinners);
    const stop = app.store.subscribe(() => {
      for (const spinner of spinners()) seen.add(spinner);
    });
    await pass(17);
    await until(() => expect(shown()).not.toEqual(before));
    await pass(1);
    stop();
    expect([...seen]).toEqual(ownSpinners);
    expect(toasts().filter(({ toastStatus }) => toastStatus === 'FAILURE')).toEqual([]);
    expect(failureTexts()).toEqual([]);
  });

  test('a connection that breaks off right after the press: once it is back, the truth shows', async () => {
    await loseLineAfter(press(), call);
    await until(async () => {
      await pass(1);
      expect(shown()).not.toEqual(before);
    });
    const after = shown();
    dispatch(signOut());
    await arrivalAt('launchRoot');
    await start(load);
    await until(() => expect(shown()).toEqual(after));
  });

  test('a refusal reaches who has left, once', async () => {
    await app.service.replyNext(call, { status: 422, body: { errorCode: 'x' }, delay: 60_000 });
    dispatch(press());
    await isAsked(call);
    NavigationService.dispatch(navigateToShop());
    await app.service.release();
    await until(() => expect(toasts()).toMatchObject([{ toastStatus: 'FAILURE' }]));
    await pass(1);
    expect(toasts()).toHaveLength(1);
    await until(() => expect(shown()).toEqual(before));
    expect(route()).toBe('storeDirectory');
  });
});

describe.each([
  ['a card is deleted', DELETE_CARD_SUCCESS],
  ['a card is added', COMPLETE_CARD_ADD_SUCCESS],
  ['an address is added', profile.CREATE_CONSUMER_DELIVERY_ADDRESS_SUCCESS],
  ['an address is deleted', profile.DELETE_CONSUMER_DELIVERY_ADDRESS_SUCCESS],
  ['a browser is signed out', profile.LOG_OUT_CONSUMER_SESSIONS_SUCCESS],
  ['a payment is moved', PAYMENT_RESCHEDULE_DATE_REQUEST_SUCCESS],
] as const)('%s, nobody knows it yet, and the consumer presses again', (name, success) => {
  const { call, load, press, shown } = changes[name] as Change;

  test.each([
    ['at once', 0],
    ['once it shows', 5],
  ])('%s: it is made once, and not refused', async (_, seconds) => {
    await start(load);
    const action = press();
    await loseLineAfter(action, call);
    await pass(seconds);
    if (seconds) await until(() => expect(app.count(success)).toBe(1));
    const after = shown();
    const ends = app.count(success);
    dispatch(action);
    await until(() => expect(app.count(success)).toBeGreaterThan(ends));
    if (seconds) expect(shown()).toEqual(after);
    expect(await sent(call)).toBe(1);
    expect(toasts().filter(({ toastStatus }) => toastStatus === 'FAILURE')).toEqual([]);
    expect(failureTexts()).toEqual([]);
  });
});

describe.each<[name: string, form: string, end: string, pressThere?: () => Action]>([
  ['a card is preferred', 'paymentList', 'profile', () => updatePreferredCard(otherCard(), true)],
  ['an address is added', 'addDeliveryAddress', 'updateDeliveryAddress'],
  ['the residential address is changed', 'updateAddress', 'profile'],
  ['a frequent flyer account is linked', 'updateFrequentFlyer', 'updateProfile'],
  ['a payment is moved', 'paymentRescheduler', 'storeDirectory'],
  ['an order is paid by another card', 'orderChangePreferredCard', 'ordersManagement'],
])('%s, and only a later reading shows it', (name, form, end, pressThere) => {
  const { call, load, press, shown } = changes[name] as Change;

  test.each([
    ['still stands in the form is led on', false],
    ['has left it is led nowhere', true],
  ])('who %s', async (_, hasLeft) => {
    await start(load);
    goTo(form);
    const before = shown();
    await loseLineAfter((pressThere ?? press)(), call);
    expect(route()).toBe(form);
    if (hasLeft) NavigationService.dispatch(navigateToShop());
    await until(async () => {
      await pass(1);
      expect(shown()).not.toEqual(before);
    });
    await pass(1);
    await arrivalAt(hasLeft ? 'storeDirectory' : end);
  });
});

/** What any screen would show as being loaded. */
const spinners = () => [
  ...Object.entries(state().loading).flatMap(([name, how]) => (how === 'PENDING' ? [name] : [])),
  ...fetchingIn(state()),
];
const fetchingIn = (part: object): string[] =>
  Object.entries(part).flatMap(([name, value]) => {
    if (value?.isFetching === true) return [name];
    return value && typeof value === 'object' ? fetchingIn(value) : [];
  });

/** The texts of failures that any screen would show. */
const failureTexts = () =>
  Object.entries(state()).flatMap(([slice, fields]) =>
    ['error', 'errorMessage', 'failureMessage'].flatMap((name) => {
      const text = (fields as Record<string, unknown>)[name];
      return text ? [`${slice}.${name}: ${JSON.stringify(text)}`] : [];
    }),
  );
