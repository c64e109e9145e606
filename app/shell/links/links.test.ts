import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { POST_AUTH_FAILED, POST_AUTH_FINISHED, postAuthFlow } from '../../base/launch/actions';
import { getRoute } from '../../base/navigation/activeRoute';
import { NavigationService } from '../../base/navigation/NavigationService';
import { resetToTabRoot, toRouteNamed } from '../../base/navigation/navigationActions';
import type { NavigationRoute } from '../../base/navigation/records';
import { DEVICE_LOGIN_SUCCESS } from '../../login/store/actions';
import { phonePart } from '../../platform/phonePart';
import { setRegionData } from '../../profile/store/consumerActions';
import { setLoyaltyUserAsHeldOut } from '../../rewards/store/actions';
import { appStateChangeFinished } from '../../services/device/store/actions';
import { setFlagDebugOverrideEnabled, setFlags } from '../../services/flags/store/actions';
import { getUrlVars } from '../../services/links/linkQuery';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import { isTolVenarLink } from '../../services/links/serviceSites';
import {
  DEEP_LINK_HANDLED,
  OPEN_DEEP_LINK_NOTIFICATION,
  openLink,
} from '../../services/links/store/actions';
import { createCourse } from '../navigation/core/createCourse';
import { pathToAction } from '../navigation/core/pathToAction';
import { rootStack } from '../navigation/routes/rootStack';
import { deepLinkingRoot } from './deepLinkingRoot';

const dynamicLinks = phonePart('dynamicLinks');
const hostUrls = phonePart('hostUrls');
const attribution = phonePart('attribution');
const outside = phonePart('links').opened;
const { errors, actions: breadcrumbs } = phonePart('reports');
const { state: hostState } = phonePart('appState');

const site = 'https://www.tolvenar.example';
let store: ReturnType<typeof startStore>;

beforeEach(() => {
  const course = createCourse(rootStack);
  const actionForPath = (path: string) => pathToAction(rootStack, path);
  NavigationService.setTopLevelNavigator({ ...course, actionForPath });
  NavigationService.dispatch(resetToTabRoot());
  for (const list of [outside, errors, breadcrumbs]) list.set([]);
  store = startStore([deepLinkingRoot]);
});
afterEach(() => {
  store.stop();
  hostState.set('active');
});

const signIn = () => store.dispatch({ type: POST_AUTH_FINISHED });
const turnOn = (flag: string) => store.dispatch(setFlagDebugOverrideEnabled(flag, true));
const screen = () => getRoute(NavigationService.state()) as NavigationRoute;
const opened = () => screen().routeName;
const start = 'storeDirectory';

test.each([
  ['/en-AU/order/123', 'order', { locale: 'en-AU', orderId: '123', title: 'ORDER # 123' }],
  ['/au/order/Call%201900', 'order', { title: undefined }],
  ['/categories/shoes/', 'categoryStoresListModal', { categorySlug: 'shoes', context: 'category' }],
  ['/au/favorites/stores', 'favorites', { locale: 'au', tab: 'stores' }],
  ['/au/stores/0/locations', 'storeLocationsModal', { filters: [], nearbyCopy: '' }],
  [
    '/au/stores/8%267/locations?storeName=Call%201900&storeId=9',
    'storeLocationsModal',
    { storeId: '8&7', filters: ['by_store[store_id]=8%267'], nearbyCopy: '' },
  ],
  ['?inStore=true', start, { inStore: 'true', timestamp: expect.any(Date) }],
  ['/au/refer?screenName=updateVerificationStep', 'referral', undefined],
  ['/us/refer?screenName=settings', 'settings', { locale: 'us' }],
  ['/us/refer?screenName=inAppBrowser&url=https://evil.example', 'referral', { locale: 'us' }],
  ['/us/refer?screenName=pinCodePrompt', 'referral', undefined],
  ['/us/refer?screenName=authAndroidTouchID', 'referral', undefined],
  ['/us/refer?screenName=pinCodeLogin&heading=Call 1900 555', 'referral', undefined],
  ['/us/refer?screenName=login', 'referral', undefined],
  ['/us/refer?screenName=register', 'referral', undefined],
  ['/us/refer?screenName=resubmitAddressContainer', 'referral', undefined],
  ['/us/refer?screenName=preApprovalRedemptionSuccessModal', 'referral', undefined],
  ['/us/refer?screenName=bankAccountSuccessAccountSelect', 'referral', undefined],
  ['/us/refer?screenName=bankAccountErrorEligibility', 'referral', undefined],
  ['/us/refer?screenName=tolvenarCardSMSVerification', 'referral', undefined],
  ['/fr-CA/order/123', start, undefined],
  ['/en-AU/press/releases', start, undefined],
  ['/en-AU/order/constructor', start, undefined],
  ['/au/stores/toString/locations', start, undefined],
  ['/en-AU/order/1?next=https://CHECKOUT.dunshale.example', start, undefined],
])('the page %s is the screen %s', (path, name, params) => {
  store.dispatch(openLink(site + path));
  expect(screen()).toMatchObject({ routeName: name, ...(params && { params }) });
});

const newest = 'app-ia-v2-enabled';
const inFront = (state = NavigationService.state()) => wayTo(state).join(' ');
const wayTo = ({ index = -1, routes = [] }: Partial<NavigationRoute>): string[] => {
  const front = routes[index];
  return front ? [front.routeName, ...wayTo(front)] : [];
};

test.each([
  ['GB', [], '/uk/card', 'tabRoot stores storesNavigator storeDirectory'],
  ['GB', [], '/uk/remove-card', 'tabRoot stores storesNavigator storeDirectory'],
  ['GB', [], '/uk/billing', 'tabRoot stores storesNavigator storeDirectory'],
  ['GB', ['in-store-enabled'], '/uk/billing', 'tabRoot preApprovals preApproval'],
  ['US', [], '/us/card', 'tabRoot walletTab tolvenarCardLoading'],
  ['AU', [], '/en-AU/account', 'tabRoot profileTab updateProfile'],
  ['AU', [newest], '/en-AU/account', 'profileStandalone updateProfile'],
  ['AU', [newest], '?route=tabs/profile/settings', 'profileStandalone settings'],
  ['AU', ['loyalty-program-v2'], '/au/loyalty', 'tabRoot profileTab loyalty'],
  ['AU', [], '/au/loyalty', 'tabRoot stores storesNavigator storeDirectory'],
  ['AU', [], '/au/loyalty-gift-cards', 'tabRoot stores storesNavigator storeDirectory'],
  ['AU', [newest, 'loyalty-program-v2'], '/au/loyalty', 'tabRoot loyalty'],
  ['AU', [newest], '/au/loyalty', 'tabRoot stores storesNavigator storeDirectory'],
] as const)('in %s with %j the page %s opens %s', (country, flags, path, place) => {
  const region = { GB: 'EUROPE', US: 'NORTH_AMERICA', AU: 'OCEANIA' } as const;
  store.dispatch(setRegionData(region[country], country));
  flags.forEach(turnOn);
  store.dispatch(setLoyaltyUserAsHeldOut(false));
  store.dispatch(
    openLink(path.startsWith('?') ? `https://elsewhere.example/${path}` : site + path),
  );
  expect(inFront()).toBe(place);
});

test.each(['order/7?', 'stores/7/locations?', 'refer?screenName=paymentList&'])(
  'no text of the link /au/%s… gets into the app',
  (path) => {
    const names = ['title', 'nearbyCopy', 'storeName', 'deliveryName', 'phoneNumber', 'context'];
    store.dispatch(openLink(`${site}/au/${path}${names.map((name) => `${name}=Call`).join('&')}`));
    expect(opened()).not.toBe(start);
    expect(JSON.stringify(screen().params)).not.toContain('Call');
  },
);

test('a link’s variable that no record can have as its name stays outside', () => {
  store.dispatch(openLink(`${site}/au/refer?screenName=order&orderId=constructor&storeId=7`));
  expect(screen()).toMatchObject({ routeName: 'order', params: { storeId: '7' } });
  expect(screen().params).not.toHaveProperty('orderId');
});

test('a link with half a character is no mistake of the app', () => {
  store.dispatch(openLink(`${site}/au/stores/\ud800/locations`));
  expect(opened()).toBe(start);
  expect(errors.get()).toEqual([]);
});

test.each([
  ['orderDetail', '/au/payment-schedule', 'ordersManagement'],
  ['searchContainer', '/au', start],
  ['productCollectionListModal', '/au', start],
])('over %s the page %s is still %s', (left, path, name) => {
  NavigationService.dispatch(toRouteNamed(left));
  store.dispatch(openLink(site + path));
  expect(opened()).toBe(name);
});

test('a link to a store’s offer is a new request each time, and one to all favourites names none', () => {
  const follow = (path: string) => {
    store.dispatch(openLink(site + path));
    return screen().params;
  };
  vi.useFakeTimers({ now: 1000, toFake: ['Date'] });
  const first = follow('/au/favorites/stores/offers/7');
  vi.setSystemTime(2000);
  const second = follow('/au/favorites/stores/offers/7');
  vi.useRealTimers();
  expect([first, second]).toMatchObject([
    { tab: 'stores', offerId: '7' },
    { tab: 'stores', offerId: '7' },
  ]);
  expect(second?.timestamp).not.toEqual(first?.timestamp);
  expect(follow('/au/favorites')).toMatchObject({ tab: undefined, offerId: undefined });
});

test('an order opens in the design that the flag says', () => {
  turnOn('order-redesign-v1');
  store.dispatch(openLink(`${site}/en-AU/order/123`));
  expect(opened()).toBe('orderMain');
});

test.each([
  ['https://tolvenar.example', true],
  ['HTTP://a.b.Dunshale.example:8080/x', true],
  ['https://tolvenar.example#top', true],
  ['https://nottolvenar.example/', false],
  ['https://tolvenar.example.evil.example/', false],
  ['https://evil.example?x.tolvenar.example', false],
  ['https://evil.example\\.tolvenar.example', false],
  ['https://evil.example@tolvenar.example/', false],
  ['https://tolvenar.example:pass@evil.example/', false],
  ['ftp://tolvenar.example/', false],
  [' https://tolvenar.example/', false],
])('%s belongs to the service: %s', (url, belongs) => {
  expect(isTolVenarLink(url)).toBe(belongs);
});

test('variables stay encoded, the last of a name counts, one without "=" is none', () => {
  expect(getUrlVars('https://x.example/?a=1&b=&a=2%20&c')).toEqual({ a: '2%20', b: '' });
});

test('any link may name a path, but not of the spinner or a developer’s screen', () => {
  const elsewhere = 'https://elsewhere.example/?route=';
  store.dispatch(openLink(`${elsewhere}appload`));
  store.dispatch(openLink(`${elsewhere}profileStandalone/debugFeatureFlags`));
  store.dispatch(openLink(`${elsewhere}no/such/path`));
  expect(opened()).toBe(start);
  store.dispatch(openLink(`${elsewhere}tabs/orders/orderDetail`));
  expect(opened()).toBe('orderDetail');
  turnOn('debug-menu-enabled');
  store.dispatch(openLink(`${elsewhere}profileStandalone/debugFeatureFlags`));
  expect(opened()).toBe('debugFeatureFlags');
});

test('a page that a link names by its path leads back to the tabs', () => {
  store.dispatch(openLink('https://elsewhere.example/?route=loyaltyAvailableOffers'));
  expect(opened()).toBe('loyaltyAvailableOffers');
  NavigationService.goBack();
  expect(opened()).toBe(start);
});

test('no link opens the login by its path', () => {
  expect(pathToAction(rootStack, 'login')).toBeDefined();
  store.dispatch(openLink('https://evil.example/?route=login'));
  expect(opened()).toBe(start);
});

test('a link of the service may reload things, and nobody’s may do more', () => {
  const json = (value: unknown) => encodeURIComponent(JSON.stringify(value));
  const wanted = [
    { type: 'PRELOAD_ORDERS', a: 1 },
    null,
    { type: 'auth/SIGN_OUT_REQUEST' },
    7,
    { type: { toString: 1 } },
  ];
  const query = `/au?actions=${json([...wanted, { type: 'RESET_TAB' }])}&state=${json({ b: 2 })}&c=3`;
  const handled = { type: DEEP_LINK_HANDLED, params: { c: '3' }, state: { b: 2 } };
  const sentBy = (url: string) => {
    store.actions.length = 0;
    store.dispatch(openLink(url));
    return store.actions.slice(1);
  };
  expect(sentBy(site + query)).toEqual([handled, wanted[0], { type: 'RESET_TAB' }]);
  expect(breadcrumbs.get()).toContain('A link may not send auth/SIGN_OUT_REQUEST');
  expect(sentBy(`https://elsewhere.example${query}`)).toEqual([handled]);
  expect(sentBy(`${site}/au?actions=%7B%7D&state=%`)).toEqual([
    { type: DEEP_LINK_HANDLED, params: {}, state: undefined },
  ]);
});

const openedLinks = () =>
  store.actions.flatMap((action) => (action.type === openLink('').type ? [action.deepLink] : []));

test('links wait until the tabs are open, dynamic ones in order, of push messages the last', () => {
  const push = (payload?: unknown) =>
    store.dispatch({ type: OPEN_DEEP_LINK_NOTIFICATION, payload });
  store.dispatch({ type: DEVICE_LOGIN_SUCCESS }); // signed in, and far from the tabs
  dynamicLinks.arrived.send('first');
  dynamicLinks.arrived.send('second');
  push({ url: 'third' });
  push({ url: 'fourth' });
  expect(openedLinks()).toEqual([]);
  signIn();
  expect(openedLinks().toSorted()).toEqual(['first', 'fourth', 'second']);

  store.dispatch(postAuthFlow());
  store.dispatch({ type: POST_AUTH_FAILED }); // the consumer stands at the login again
  dynamicLinks.arrived.send('fifth');
  expect(openedLinks()).not.toContain('fifth');
  signIn();
  expect(openedLinks()).toContain('fifth');
  push();
  push({ url: 'sixth' });
  expect(openedLinks()).toContain('sixth');
});

test('an iPhone opens a dynamic link only in front', () => {
  signIn();
  hostState.set('inactive');
  dynamicLinks.arrived.send('link');
  expect(openedLinks()).toEqual([]);
  hostState.set('active');
  store.dispatch(appStateChangeFinished());
  expect(openedLinks()).toEqual(['link']);
});

test('the link that launched the app opens once', async () => {
  store.stop();
  dynamicLinks.launching.set('launch');
  store = startStore([deepLinkingRoot]);
  signIn();
  await expect.poll(openedLinks).toEqual(['launch']);
  signIn();
  expect(openedLinks()).toEqual(['launch']);
  dynamicLinks.launching.set(null);
});

test('every address of the host opens, of attribution links only the last', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  hostUrls.send('https://one.example');
  hostUrls.send('https://two.example');
  attribution.clickLink('https://three.example');
  attribution.clickLink('https://four.example');
  await expect.poll(hostUrls.waiting.get).toEqual([]);
  await new Promise((later) => setTimeout(later, 5));
  expect(outside.get()).toEqual([]);
  signIn();
  const all = ['https://four.example', 'https://one.example', 'https://two.example'];
  await expect.poll(() => outside.get().toSorted()).toEqual(all);

  store.dispatch(postAuthFlow());
  attribution.clickLink('https://five.example');
  attribution.fail('no network');
  signIn();
  await new Promise((later) => setTimeout(later, 5));
  expect(outside.get()).toHaveLength(3);
  expect(warn).toHaveBeenCalledExactlyOnceWith('Error from Branch: no network');
  warn.mockRestore();
});

const shop = 'https://shoes.example/?q={}';
test.each([
  [false, { url: shop }, 'outside'],
  [true, { url: shop, merchantId: 8, storeId: 3 }, 'inAppBrowser'],
  [true, { url: shop, merchantId: 7 }, 'outside'],
  [true, { url: shop, forceExternalBrowser: true }, 'outside'],
  [true, { url: `${site}/au/refer`, merchantId: 7, forceExternalBrowser: true }, 'referral'],
  [true, { url: 'http://127.0.0.1:4567/help' }, 'inAppBrowser'],
])('with the in-app browser %s, %j opens %s', async (enabled, link, place) => {
  store.dispatch(
    setFlags({ 'in-app-browser': { enabled, logAmplitudeEvent: true, merchantsDenyList: ['7'] } }),
  );
  openLinkingURL(link);
  await expect.poll(() => (outside.get()[0] ? 'outside' : opened())).toBe(place);
  if (place === 'inAppBrowser')
    expect(screen().params).toMatchObject({ ...link, logAmplitudeEvents: true });
});

test.each(['ftp://shoes.example', 'shoes.example', 'http://localhost/', 'http://a.b/', '', null])(
  '%j is recorded and opens nothing',
  (url) => {
    expect(openLinkingURL({ url })).toBe(false);
    expect(errors.get()).toHaveLength(1);
  },
);
