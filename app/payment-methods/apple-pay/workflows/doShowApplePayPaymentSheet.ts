/*
 * Puts the Apple Pay sheet on the screen for a given purpose. Only failures to get that far are
 * reported here; how an open sheet ends reaches the store through the listeners in ApplePayNative.
 */
import type { Action } from 'redux';
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { TOLVENAR_SUPPORTED_PAYMENT_NETWORKS_FOR_APPLE_PAY } from '../../../base/constants/applications';
import { CURRENCY_CODE_BY_COUNTRY_CODE } from '../../../base/constants/regions';
import { guarded } from '../../../base/workflows/guarded';
import { untilSignOut } from '../../../base/workflows/untilSignOut';
import { getCountryCode } from '../../../profile/store/consumerSelectors';
import { ApplePayNative } from '../ApplePayNative';
import {
  GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST,
  getApplePayPendingPaymentTokenFailure,
} from '../store/actions';
import type { ApplePayPurpose } from '../store/records';
import { getMerchantIdentifier } from '../store/selectors';
import { sheetDetailsOf } from './sheetDetailsOf';

function* doShowApplePayPaymentSheet(purpose: Action<string> & ApplePayPurpose) {
  const countryCode = yield* select(getCountryCode);
  // Merchant, country and currency are read anew for every sheet, so a changed flag or profile
  // takes effect on the next one.
  const methodData = {
    merchantIdentifier: yield* select(getMerchantIdentifier),
    supportedNetworks: TOLVENAR_SUPPORTED_PAYMENT_NETWORKS_FOR_APPLE_PAY,
    countryCode,
    currencyCode: CURRENCY_CODE_BY_COUNTRY_CODE[countryCode],
  };
  const failure = getApplePayPendingPaymentTokenFailure('paymentFailure');
  try {
    const details = sheetDetailsOf(purpose, countryCode);
    // Without details there is nothing to show, as for a change with no instalments. The failure
    // must still be put, or the token flow would wait for an answer.
    if (!details) return yield* put(failure);
    yield* call(ApplePayNative.createPaymentRequest, methodData, details);
    yield* call(ApplePayNative.show);
  } catch {
    // No sheet stands, so no event will end the wait for it.
    yield* put(failure);
  }
}

export const watchShowApplePayPaymentSheet = guarded(
  takeLatest,
  GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST,
  untilSignOut(doShowApplePayPaymentSheet),
);
