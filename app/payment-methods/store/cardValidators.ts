import { type TextOptions, t } from '../../i18n/translator';
import { now } from '../../platform/clock';
import { securityCodeLengthOf } from '../../ui/cards/paymentCardFormat';
import type { BillingAddress, CardBrand, CardConfiguration, NewCard } from './records';

// What a card must pass before it is sent. The kit's form has checks of its own, which know no configuration.

export type Verdict =
  | { isValid: true /** Of a number: its brand. */; extraData?: string }
  | { isValid: false; description: string };

const passed: Verdict = { isValid: true };
const failed = (text: string, options?: TextOptions): Verdict => ({
  isValid: false,
  description: t(`cards.cardValidators.${text}`, options),
});

/** Keeps a card's number out of the fields that are stored in the clear. */
const holdsCardNumber = (text = '') => /\d( *\d){11}/.test(text);

/** The first entry that fits. One whose pattern is broken fits nothing. */
export const findBrand = <Brand extends Pick<CardBrand, 'regex'>>(
  cardNumber: string,
  brands: readonly Brand[],
) =>
  brands.find(({ regex }) => {
    try {
      return typeof regex === 'string' && new RegExp(regex).test(cardNumber);
    } catch {
      return false;
    }
  });

export function luhnCheck(text: string): boolean {
  if (/[^\d\s-]/.test(text)) return false;
  const sum = [...text.replace(/\D/g, '')]
    .reverse()
    .map((digit, place) => Number(digit) * (place % 2 ? 2 : 1))
    .reduce((total, value) => total + (value > 9 ? value - 9 : value), 0);
  return sum % 10 === 0;
}

export function validateCardNumber(
  card: NewCard | null | undefined,
  configuration: CardConfiguration,
): Verdict {
  if (!card?.cardNumber) return failed('validateCardNumber.empty');
  const brand = findBrand(card.cardNumber, configuration);
  return brand?.supported && luhnCheck(card.cardNumber)
    ? { isValid: true, extraData: brand.name }
    : failed('validateCardNumber.invalid');
}

export function validateCardName(card?: NewCard | null): Verdict {
  if (!card?.cardHolderName) return failed('validateCardName.empty');
  return holdsCardNumber(card.cardHolderName) ? failed('validateCardName.invalid') : passed;
}

export function validateCardExpiry(card?: NewCard | null): Verdict {
  if (!card?.cardExpiryMonth || !card.cardExpiryYear) return failed('validateCardExpiry.empty');
  const month = Number(card.cardExpiryMonth);
  const year = Number(card.cardExpiryYear);
  const today = new Date(now());
  const monthsLeft =
    (year + (year < 69 ? 2000 : 1900) - today.getFullYear()) * 12 + month - 1 - today.getMonth();
  return month >= 1 && month <= 12 && monthsLeft >= 0
    ? passed
    : failed('validateCardExpiry.invalid');
}

export function validateCardCvv(
  card?: { cardSecurityCode?: string | null; brand?: string } | null,
): Verdict {
  if (!card?.cardSecurityCode) return failed('validateCardCvv.empty');
  if (card.cardSecurityCode.length === securityCodeLengthOf(card.brand)) return passed;
  return failed(card.brand === 'AMEX' ? 'validateCardCvv.amex' : 'validateCardCvv.default');
}

export function validateBillingAddress(address?: Partial<BillingAddress> | null): Verdict {
  const { street1, street2, city, state, postcode, country } = address ?? {};
  const faults = {
    street: !street1,
    city: !city,
    postcode: !postcode,
    state: !state,
    invalidStreet: holdsCardNumber(street1),
    invalidStreet2: holdsCardNumber(street2),
    invalidCity: holdsCardNumber(city),
  };
  const [fault] = Object.entries(faults).find(([, isFound]) => isFound) ?? [];
  if (!fault) return passed;
  return failed(`validateBillingAddress.${fault}`, {
    state: t(`cards.billingAddressForm.${country === 'GB' ? 'county' : 'state'}`),
  });
}
