/*
 * Gives the referral slice and the amounts of the referral offer. The amounts come from feature
 * flags, and the country that sets their currency comes from the consumer slice.
 */
import { createSelector } from 'reselect';
import {
  getReferDynamicPromoAdvocateCondition,
  getReferDynamicPromoAdvocateValue,
  getReferDynamicPromoFriendCondition,
  getReferDynamicPromoFriendValue,
} from '../../services/flags/store/selectors';
import { formatNumberAsMoney } from '../../ui/format/money';
import { getCountryCode } from './consumerSelectors';

/**
 * Hands out the whole slice, so its reader is told of each change in it.
 */
export const getReferral = ({ referral }: StoreState) => referral;

/** The offer in the consumer's currency, under the names that the texts have for its amounts. */
export const getReferralAmounts = createSelector(
  getCountryCode,
  getReferDynamicPromoFriendCondition,
  getReferDynamicPromoFriendValue,
  getReferDynamicPromoAdvocateCondition,
  getReferDynamicPromoAdvocateValue,
  (countryCode, friendCondition, friendPromo, advocateCondition, advocatePromo) => {
    // The flag values are passed on as `unknown`, with no check here; the formatter has to cope
    // with whatever they hold. All four amounts are made anew when one of them or the country
    // changes.
    const money = (amount: unknown) => formatNumberAsMoney(amount, countryCode, true);
    return {
      friendCondition: money(friendCondition),
      friendPromo: money(friendPromo),
      advocateCondition: money(advocateCondition),
      advocatePromo: money(advocatePromo),
    };
  },
);
