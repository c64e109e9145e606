/*
 * Keeps what the app knows about Apple Pay: whether it can be used, whether that is being checked,
 * whether the tooltip shows, and where payments are routed. Replies are narrowed here before they
 * are stored, so readers of the routing get either a complete pair or null.
 */
import type { Action } from 'redux';
import { APPLE_PAY_NOT_AVAILABLE, type ApplePayAvailability } from './ApplePayAvailability';
import * as applePay from './actions';

export interface PaymentRoutingConfig {
  paymentRoutingKey: string;
  paymentUrl: string;
}

interface ApplePayState {
  isFetching: boolean;
  showApplePayToolTip: boolean;
  applePayAvailability: ApplePayAvailability;
  paymentRoutingConfig: PaymentRoutingConfig | null;
}

/**
 * Merges this slice into the global StoreState, which lets selectors read it with its type.
 */
declare global {
  interface StoreState {
    applePay: ApplePayState;
  }
}

interface ApplePayAction extends Action<string> {
  applePayAvailability?: ApplePayAvailability;
  data?: { routing?: { IN_STORE?: unknown }; url?: unknown } | null;
}

const initialState: ApplePayState = {
  isFetching: false,
  showApplePayToolTip: false,
  applePayAvailability: APPLE_PAY_NOT_AVAILABLE,
  paymentRoutingConfig: null,
};

export function applePayReducer(state = initialState, action: ApplePayAction): ApplePayState {
  switch (action.type) {
    case applePay.UPDATE_APPLE_PAY_AVAILABILITY:
      return { ...state, isFetching: true };
    case applePay.SET_APPLE_PAY_AVAILABILITY: {
      // An action without an availability counts as not available, and still ends the fetching.
      const { applePayAvailability = APPLE_PAY_NOT_AVAILABLE } = action;
      return { ...state, isFetching: false, applePayAvailability };
    }
    case applePay.GET_APPLE_PAY_PAYMENT_ROUTING_SUCCESS:
      // An incomplete reply replaces a known routing with null; the old one is not kept.
      return { ...state, paymentRoutingConfig: routingOf(action) };
    case applePay.SHOW_APPLE_PAY_TOOL_TIP:
      return { ...state, showApplePayToolTip: true };
    case applePay.HIDE_APPLE_PAY_TOOL_TIP:
      return { ...state, showApplePayToolTip: false };
    default:
      return state;
  }
}

/**
 * Key and address are useful only together: if either is missing, empty or not a string, the
 * result is null.
 */
function routingOf({ data }: ApplePayAction): PaymentRoutingConfig | null {
  const paymentRoutingKey = data?.routing?.IN_STORE;
  const paymentUrl = data?.url;
  return isText(paymentRoutingKey) && isText(paymentUrl) ? { paymentRoutingKey, paymentUrl } : null;
}

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';
