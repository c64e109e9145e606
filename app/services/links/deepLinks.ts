import { VALID_LOCALE_CODES } from '../../base/constants/regions';
import type { RouteName } from '../../base/navigation/routes';
import { getState } from '../../base/workflows/dispatch';
import { orderParams, orderRoute } from '../../orders/openOrder';
import { now } from '../../platform/clock';
import { getStoreItems } from '../../shop/store/selectors';
import { isOpenToLinks } from './isOpenToLinks';
import { decode, getUrlVars } from './linkQuery';
import { openWhereItIs } from './openWhereItIs';
import { isTolVenarLink, mentionsCheckout } from './serviceSites';

type Options = Record<string, unknown>;
type Variables = Record<string, string>;

interface Screen {
  /** Of its route. */
  name: string;
  options: Options;
}

const orderOptions = ({ orderId = '' }: Variables) => ({
  ...orderParams(orderId),
  // Anything but a number would be a text of the link's own.
  title: /^\d+$/.test(orderId) ? `ORDER # ${orderId}` : undefined,
});
// On a page that is open already the link's category takes the place of the chosen one.
const inCategory = () => ({ context: 'category', selectedCategory: undefined });
const thisTime = () => ({ timestamp: new Date(now()) });
// What the link doesn't name takes back what an earlier one asked for.
const inDirectory = ({ inStore }: Variables) => ({ inStore, ...thisTime() });
const inFavourites = () => ({ tab: undefined, offerId: undefined, ...thisTime() });
const onStores = ({ offerId }: Variables) => ({ tab: 'stores', offerId, ...thisTime() });
// On a map that is open already the store takes the place of the category.
const nearStore = ({ storeId = '0', categorySlug }: Variables) => ({
  filters: storeId === '0' ? [] : [`by_store[store_id]=${encodeURIComponent(storeId)}`],
  nearbyCopy: getStoreItems(getState())[storeId]?.name ?? '',
  categorySlug,
});

type Row = [
  path: string,
  route: RouteName | (() => RouteName),
  more?: (options: Variables) => Options,
];

/** Pages of the web site and the screens that show the same. The first row that fits counts. */
const linkTable: Row[] = [
  ['/', 'storeDirectory', inDirectory],
  ['/:locale', 'storeDirectory', inDirectory],
  ['/:locale/order/:orderId', orderRoute, orderOptions],
  ['/:locale/payment-schedule', 'ordersManagement'],
  ['/:locale/categories/:categorySlug', 'categoryStoresListModal', inCategory],
  ['/categories/:categorySlug', 'categoryStoresListModal', inCategory],
  ['/:locale/account', 'updateProfile'],
  ['/:locale/remove-card', 'tolvenarCardRemoveCardModal'],
  ['/:locale/billing', 'preApproval'],
  ['/:locale/card', 'walletTab'],
  ['/:locale/refer', 'referral'],
  ['/:locale/loyalty-opt-in', 'loyalty'],
  ['/:locale/loyalty', 'loyalty'],
  ['/:locale/refunds-orphan', 'refundsOrphanRefund'],
  ['/:locale/favorites', 'favorites', inFavourites],
  ['/:locale/loyalty-available-offers', 'loyaltyAvailableOffers'],
  ['/:locale/loyalty-gift-cards', 'loyaltyGiftCards'],
  ['/:locale/favorites/stores', 'favorites', onStores],
  ['/:locale/favorites/stores/offers/:offerId', 'favorites', onStores],
  ['/:locale/stores/:storeId/locations', 'storeLocationsModal', nearStore],
];

const pages = linkTable.map(([path, route, more]) => ({
  pattern: new RegExp(`^${path.replace(/\/$/, '').replace(/:(\w+)/g, '(?<$1>[^/]+)')}/?$`),
  route,
  more,
}));

/** The screen that shows what the page shows. `screenName` in the query names another one. */
export function deepLinkLookup(url: string): Screen | undefined {
  const [path = ''] = url.replace(/^https?:\/\/[^/?#\\]*/i, '').split(/[?#]/);
  for (const { pattern, route, more } of pages) {
    const match = pattern.exec(path);
    if (!match) continue;
    const captured = Object.entries(match.groups ?? {}).map(([name, text]) => [name, decode(text)]);
    if (!captured.every(([, text = '']) => canName(text))) return undefined;
    const options: Variables = { ...carriedBy(url), ...Object.fromEntries(captured) };
    const { screenName } = getUrlVars(url);
    if (screenName && isOpenToLinks(screenName)) return { name: screenName, options };
    const name = typeof route === 'string' ? route : route();
    return { name, options: { ...options, ...more?.(options) } };
  }
  return undefined;
}

/** Only what names or chooses something: a text of the link's own would stand in the app as if the app said it. */
const carriedBy = (url: string) =>
  Object.fromEntries(
    Object.entries(getUrlVars(url)).filter(
      ([name, text]) => /(Id|Slug)$|^(tab|inStore)$/.test(name) && canName(text),
    ),
  );

/** "constructor" would find something in every table, and half a character can't be sent. */
const canName = (text: string) => !(text in {}) && !/[\ud800-\udfff]/u.test(text);

/** A page of the web site for which the app has a screen. */
export function isDeepLink(url: string): boolean {
  if (!isTolVenarLink(url) || mentionsCheckout(url)) return false;
  const screen = deepLinkLookup(url);
  const locale = screen?.options.locale;
  return Boolean(screen) && (!locale || VALID_LOCALE_CODES.includes(String(locale)));
}

/** Only for links that `isDeepLink` knows. */
export function openDeepLink(url: string) {
  const screen = deepLinkLookup(url);
  if (screen) openWhereItIs(screen.name, screen.options);
}
