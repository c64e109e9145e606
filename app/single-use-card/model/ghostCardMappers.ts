/*
 * Translates between the app's records and two outside shapes: the values that are filled into a
 * merchant's form, keyed by `PellixField`, and the parts of the request body that describe cart
 * and shipping. It also answers the questions on which a purchase turns, such as whether a form
 * asks for a card or a cart has something new in it. The functions are pure and are handed out
 * together as `ghostCardMappers`.
 */
import type { BillingAddress } from '../../profile/store/addresses';
import type { CheckoutBody, VirtualCard } from '../../services/typed/calls/singleUseCard';
import { centsToDollarsString } from '../../ui/format/money';
import { NAME_ON_VIRTUAL_CARD } from './ghostCardConstants';
import { PellixField } from './PellixField';
import type { AutofillCart, AutofillValues, ScrapedDetail } from './records';

function mapCreditCardToPellixPayload(card: VirtualCard): AutofillValues {
  // The expiry comes with the year first: "2031-04" gives year "2031" and month "04", and the
  // joined field becomes "04-2031". A part that is missing becomes empty text.
  const [year = '', month = ''] = card.expiry.split('-');
  return {
    [PellixField.CreditCardNumber]: card.cardNumber,
    [PellixField.CreditCardExpiry]: `${month}-${year}`,
    [PellixField.CreditCardExpiryMonth]: month,
    [PellixField.CreditCardExpiryYear]: year,
    [PellixField.CreditCardType]: card.cardType,
    [PellixField.CreditCardCCV]: card.cvc,
    [PellixField.CreditCardNameOnCard]: NAME_ON_VIRTUAL_CARD,
  };
}

/**
 * Without an address there is nothing to fill in, hence null. A line that the address lacks stays
 * undefined, but the country becomes empty text.
 */
function mapConsumerProfile(address?: Partial<BillingAddress> | null): AutofillValues | null {
  if (!address) return null;
  return {
    [PellixField.BillingAddressLine1]: address.street1 ?? undefined,
    [PellixField.BillingAddressLine2]: address.street2 ?? undefined,
    [PellixField.BillingSuburb]: address.city ?? undefined,
    [PellixField.BillingAdministrativeArea]: address.state ?? undefined,
    [PellixField.BillingPostCode]: address.postcode ?? undefined,
    [PellixField.BillingCountry]: address.country ?? '',
  };
}

/**
 * Null values give a null shipping address; with values, each field that wasn't captured is null
 * by itself.
 */
const buildScrapedDetailForApi = (
  cart: AutofillCart | null,
  values: AutofillValues | null,
): ScrapedDetail => ({
  cart,
  email: values?.[PellixField.EmailAddress] ?? null,
  shippingAddress: values && {
    line1: values[PellixField.PostalAddressLine1] ?? null,
    area1: values[PellixField.PostalSuburb] ?? null,
    region: values[PellixField.PostalAdministrativeArea] ?? null,
    postcode: values[PellixField.PostalPostCode] ?? null,
    country: values[PellixField.PostalCountry] ?? null,
  },
});

/**
 * No cart gives an empty list. An `itemPrice` of 1999 cents goes out as "19.99", in the cart's
 * currency or, when it names none, in the one passed in.
 */
const buildCartItemsForApi = (cart: AutofillCart | null, currency: string): CheckoutBody['items'] =>
  cart?.products.map(({ name, quantity, url, imageUrl, itemPrice }) => ({
    name: name ? name.trim() : 'Unknown product',
    quantity,
    pageUrl: url,
    imageUrl,
    price: { amount: centsToDollarsString(itemPrice), currency: cart.currency || currency },
  })) ?? [];

/**
 * Expiry and type are left out on purpose: forms that have only these don't count as asking for a
 * card.
 */
const cardFields: readonly string[] = [
  PellixField.CreditCardNumber,
  PellixField.CreditCardCCV,
  PellixField.CreditCardNameOnCard,
];

const containsCreditCardFields = (fields: readonly string[]) =>
  fields.some((field) => cardFields.includes(field));

/**
 * Two products are the same when name, quantity and both amounts agree, the name without its
 * spaces and in lower case: "Wool Socks" equals "woolsocks". A changed quantity makes another
 * product.
 */
const keyOf = ({ name, quantity, itemPrice, lineTotal }: AutofillCart['products'][number]) =>
  JSON.stringify([(name ?? '').replaceAll(' ', '').toLowerCase(), quantity, itemPrice, lineTotal]);

/** A cart that only lost products has not: nothing restricted can have come into it. */
function hasCartProductsChanged(previous: AutofillCart | null, next: AutofillCart) {
  // Without a previous cart the set is empty, so each product of the next one counts as new.
  const known = new Set(previous?.products.map(keyOf));
  return next.products.some((product) => !known.has(keyOf(product)));
}

export const ghostCardMappers = {
  mapCreditCardToPellixPayload,
  mapConsumerProfile,
  buildScrapedDetailForApi,
  buildCartItemsForApi,
  containsCreditCardFields,
  hasCartProductsChanged,
  isCartEmpty: (cart: AutofillCart | null) => !cart?.products.length,
  getCartPriceCents: (cart: AutofillCart) => cart.total,
};
