import library from 'card-validator';
import { CARD_BRAND_NAMES } from '../../base/constants/enumerations';
import { MAX_CVV_AMEX_LENGTH, MAX_CVV_LENGTH } from '../../base/constants/limits';
import { t } from '../../i18n/translator';
import { groupCardNumber } from './cardNumberGroups';

// The checks of the kit's card form. Each gives the text of what is wrong, or nothing. Brands are display names here.

export { toBaseCardNumber } from './cardNumberGroups';

const isAmericanExpress = (brand?: string) => brand === CARD_BRAND_NAMES.AMEX;

/** Takes the brand's display name; the one of `paymentCardFormat` takes its code. */
export const formatCardNumber = (text?: string | null, brand?: string) =>
  groupCardNumber(text, isAmericanExpress(brand));

export const brandOfNumber = (cardNumber?: string) =>
  library.number(cardNumber ?? '').card?.niceType;

/** By the brand's display name; the one of `paymentCardFormat` goes by its code. */
export const securityCodeLengthOf = (brand?: string) =>
  isAmericanExpress(brand) ? MAX_CVV_AMEX_LENGTH : MAX_CVV_LENGTH;

const error = (key: string) => t(`cards.validation.errors.${key}`);

const passes = ({
  isValid,
  isPotentiallyValid,
}: {
  isValid: boolean;
  isPotentiallyValid: boolean;
}) => isValid && isPotentiallyValid;

const checkOf =
  (field: string, isRight: (value: string) => boolean) =>
  (value?: string): string | undefined => {
    if (!value) return error(`${field}.empty`);
    return isRight(value) ? undefined : error(`${field}.invalid`);
  };

export const validateCardNumber = checkOf('cardNumber', (number) => passes(library.number(number)));
export const validateCardHolderName = checkOf('cardHolderName', (name) =>
  passes(library.cardholderName(name)),
);
// The library also reads "430" as April, from which the form takes no month.
export const validateExpiryDate = checkOf(
  'expiryDate',
  (text) => /^\d\d\/\d\d$/.test(text) && passes(library.expirationDate(text)),
);

/** A saved card has no number: name its brand. */
export function validateCvv(
  code?: string,
  cardNumber?: string,
  brand = brandOfNumber(cardNumber),
): string | undefined {
  if (!code) return error('cvv.empty');
  if (library.cvv(code, securityCodeLengthOf(brand)).isValid) return undefined;
  return error(isAmericanExpress(brand) ? 'cvv.lengthFour' : 'cvv.lengthThree');
}
