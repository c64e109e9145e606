import { MAX_CVV_AMEX_LENGTH, MAX_CVV_LENGTH } from '../../base/constants/limits';
import { groupCardNumber } from './cardNumberGroups';

export { toBaseCardNumber } from './cardNumberGroups';

/** Takes the brand's code; the one of `cardFieldChecks` takes its display name. */
export const formatCardNumber = (text?: string | null, brand?: string) =>
  groupCardNumber(text, brand === 'AMEX');

/** By the brand's code; the one of `cardFieldChecks` goes by its display name. */
export const securityCodeLengthOf = (brand?: string) =>
  brand === 'AMEX' ? MAX_CVV_AMEX_LENGTH : MAX_CVV_LENGTH;
