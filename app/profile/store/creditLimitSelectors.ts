import { createSelector } from 'reselect';
import { CURRENCY_CODE_BY_COUNTRY_CODE } from '../../base/constants/regions';
import type { Money } from '../../ui/format/money';
import { getCountryCode } from './consumerSelectors';

export const getIsFetching = ({ creditLimit }: StoreState) => creditLimit.isFetching;
export const getErrorMessage = ({ creditLimit }: StoreState) => creditLimit.errorMessage;
export const getIsCreditLimitFetched = ({ creditLimit }: StoreState) => creditLimit.limit !== null;
export const getRepaymentContract = ({ creditLimit }: StoreState) => creditLimit.repaymentContract;

/** What the consumer may spend; nothing until it is known. The action of the same name has it fetched. */
export const getCreditLimit = createSelector(
  ({ creditLimit }: StoreState) => creditLimit.limit,
  getCountryCode,
  (limit, countryCode): Money =>
    limit ?? { amount: 0, currency: CURRENCY_CODE_BY_COUNTRY_CODE[countryCode] },
);
