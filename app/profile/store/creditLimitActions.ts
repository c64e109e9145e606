/**
 * Names the events of the credit limit slice and builds the three that carry no reply: asking for
 * the limit, clearing its error and setting the amount by hand. `as const` keeps each type a
 * literal.
 */
export const GET_CREDIT_LIMIT_REQUEST = 'creditLimit/GET_CREDIT_LIMIT_REQUEST';
export const GET_CREDIT_LIMIT_SUCCESS = 'creditLimit/GET_CREDIT_LIMIT_SUCCESS';
export const GET_CREDIT_LIMIT_FAILURE = 'creditLimit/GET_CREDIT_LIMIT_FAILURE';
export const CLEAR_CREDIT_LIMIT_FAILURE = 'creditLimit/CLEAR_CREDIT_LIMIT_FAILURE';
export const SET_CREDIT_LIMIT_AMOUNT = 'creditLimit/SET_CREDIT_LIMIT_AMOUNT';

/** Has the limit fetched. The selector of the same name reads it. */
export const getCreditLimit = () => ({ type: GET_CREDIT_LIMIT_REQUEST }) as const;
export const clearCreditLimitFailure = () => ({ type: CLEAR_CREDIT_LIMIT_FAILURE }) as const;
/**
 * An amount left out becomes 0 in the reducer.
 */
export const setCreditLimitAmount = (amount?: number) =>
  ({ type: SET_CREDIT_LIMIT_AMOUNT, amount }) as const;
