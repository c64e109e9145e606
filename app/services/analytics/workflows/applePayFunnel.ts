/*
 * Tells product analytics when the fetching of an Apple Pay token starts and how it ends. While
 * `getLogWorldPayFeature` is false the watchers return an empty list and nothing is sent.
 */
import {
  GET_APPLE_PAY_TOKEN_FAILURE,
  GET_APPLE_PAY_TOKEN_REQUEST,
  GET_APPLE_PAY_TOKEN_SUCCESS,
} from '../../../payment-methods/apple-pay/store/actions';
import {
  getLogWorldPayFeature,
  isWorldPayFeatureEnabled,
} from '../../../payment-methods/apple-pay/store/selectors';
import { outcomeOf, productEvent } from './funnelEvents';
import { observe } from './observe';

/**
 * Read anew for each event: a flag that changes in between gives start and end different
 * merchants.
 */
const merchant = (state: StoreState) => ({
  payment_merchant: isWorldPayFeatureEnabled(state) ? 'World-Pay' : 'Stripe',
});

export const applePayFunnel = [
  observe(GET_APPLE_PAY_TOKEN_REQUEST, (_, state) =>
    getLogWorldPayFeature(state)
      ? [productEvent('Started Getting Apple Pay Token', merchant(state))]
      : [],
  ),
  observe([GET_APPLE_PAY_TOKEN_SUCCESS, GET_APPLE_PAY_TOKEN_FAILURE], ({ type }, state) =>
    getLogWorldPayFeature(state)
      ? [
          productEvent('Finished Getting Apple Pay Token', {
            ...merchant(state),
            status: outcomeOf(type),
          }),
        ]
      : [],
  ),
];
