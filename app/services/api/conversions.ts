/*
 * Builds advertising pings whose whole message is in the address, and sends them as bare GET
 * requests. The URL builders fill in the parameters for an account event or a purchase, urlOf
 * joins them behind the configured host, and pingTo turns a builder into a function that sends
 * with a time limit.
 */
import { settings } from '../../base/settings';
import { bareGetConfig } from '../request/buildConfig';
import { parseResponse } from '../request/parseResponse';
import { sendRequest } from '../request/sendRequest';
import { withTimeout } from '../request/withTimeout';

// Tells the advertising service what its advertisements led to. Callers ask in countries with a code only.

export const floodlightAppSignUpCountryCode: Readonly<Record<string, string>> = {
  AU: 'auuyk0',
  NZ: 'nzcl00',
};
/**
 * Purchases have codes of their own, apart from those for sign-up and login. A country outside the
 * table yields an empty type parameter.
 */
export const floodlightPurchaseCountryCode: Readonly<Record<string, string>> = {
  AU: 'au-sa0',
  NZ: 'nz-sa0',
};

type AdvertisingId = string | null | undefined;

/** What it reads of an order. */
interface Purchase {
  id?: string | number;
  orderAmount?: { amount?: number | string; currency?: string };
  merchantInfo?: { name?: string };
  orderItems?: readonly unknown[];
}

/**
 * Parameters keep the order in which they are written, with src in front. Values are encoded and
 * names are not: "Shoe & Co" becomes Shoe%20%26%20Co, and an undefined value leaves "name=" with
 * nothing behind it.
 */
function urlOf(parameters: Record<string, string | number | undefined>) {
  const { host, advertiserId } = settings.conversions;
  const pairs = Object.entries({ src: advertiserId, ...parameters }).map(
    ([name, value]) => `${name}=${encodeURIComponent(value ?? '')}`,
  );
  return `${host}ddm/activity/${pairs.join(';')}?`;
}

/**
 * An empty id counts as none, just like null: dc_lat becomes 1 and dc_rdid stays empty.
 */
const advertising = (id: AdvertisingId) => ({
  dc_lat: id ? 0 : 1,
  dc_rdid: id ?? '',
  tag_for_child_directed_treatment: 0,
});

const accountUrl = (category: string) => (countryCode: string, advertisingId: AdvertisingId) =>
  urlOf({
    type: floodlightAppSignUpCountryCode[countryCode],
    cat: category,
    ...advertising(advertisingId),
    tfua: '',
    npa: '',
    ord: 1,
    num: 1,
  });
const floodlightSignUpUrl = accountUrl('flood004');
const floodlightLoginUrl = accountUrl('flood009');

/**
 * Each part of the order may be missing. An empty order gives cost=0, u4=0, an empty u5, u6=0 and
 * ord=0, so the ping still goes out.
 */
const floodlightPurchaseUrl = (
  countryCode: string,
  advertisingId: AdvertisingId,
  { id, orderAmount, merchantInfo, orderItems }: Purchase,
) =>
  urlOf({
    type: floodlightPurchaseCountryCode[countryCode],
    cat: 'flood00',
    qty: 1,
    cost: orderAmount?.amount || 0,
    u1: '',
    u4: orderAmount?.currency || 0,
    u5: merchantInfo?.name,
    u6: orderItems?.length ?? 0,
    ...advertising(advertisingId),
    tfua: 0,
    npa: '',
    ord: id ?? 0,
  });

/**
 * The time limit spans reading the reply as well as sending, so a body that does not end still
 * rejects.
 */
const pingTo =
  <About extends unknown[]>(url: (...about: About) => string) =>
  (...about: About) =>
    withTimeout(sendRequest(url(...about), bareGetConfig).then(parseResponse));

export const floodlightAppSignUp = pingTo(floodlightSignUpUrl);
export const floodlightAppLogin = pingTo(floodlightLoginUrl);
export const floodlightPurchase = pingTo(floodlightPurchaseUrl);
