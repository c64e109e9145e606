import { groupCardNumber } from './cardNumberGroups';

export { toBaseCardNumber } from './cardNumberGroups';

/** Takes the brand's code; the one of `cardFieldChecks` takes its display name. */
export const formatCardNumber = (text?: string | null, brand?: string) =>
  groupCardNumber(text, brand === 'AMEX');
