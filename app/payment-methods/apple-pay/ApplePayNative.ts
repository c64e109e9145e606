/*
 * Wraps the callback-style Apple Pay helper in promises and forwards the sheet's ending to the
 * store. A request has to be created before the sheet is shown; the promise of showing settles
 * when the sheet opens, not when the user decides. The decision arrives later as a sheet event,
 * which is turned into an action.
 */
import { dispatch } from '../../base/workflows/dispatch';
import {
  type ApplePayPayment,
  applePayHelper,
  type MethodData,
  onSheetEvent,
  type SheetDetails,
  type SheetEvent,
} from '../../platform/applePayHelper';
import { errorReporter } from '../../platform/errorReporter';
import {
  getApplePayPendingPaymentTokenFailure,
  getApplePayPendingPaymentTokenSuccess,
} from './store/actions';

const outcomes = {
  applePayOnPaymentSuccess: (payment?: ApplePayPayment) =>
    getApplePayPendingPaymentTokenSuccess(payment),
  applePayOnPaymentFailure: () => getApplePayPendingPaymentTokenFailure('paymentFailure'),
  applePayOnUserCancel: () => getApplePayPendingPaymentTokenFailure('userCancelled'),
};

/**
 * Holds one stop function for each event listened to, so showing again before an ending adds no
 * second listener.
 */
const subscriptions = new Map<SheetEvent, () => void>();

export const ApplePayNative = {
  canDeviceMakeApplePayPayments: () =>
    new Promise<boolean>((resolve) => applePayHelper.canMakePayments(resolve)),

  canDeviceMakeApplePayPaymentsUsingNetworks: () =>
    new Promise<boolean>((resolve) => applePayHelper.canMakePaymentsUsingNetworks(resolve)),

  openAppleWallet: () => new Promise((resolve) => applePayHelper.openAppleWallet(resolve)),

  createPaymentRequest: (methodData: MethodData, details: SheetDetails, options: object = {}) =>
    attempt((done) => applePayHelper.createPaymentRequest(methodData, details, options, done)),

  /** How the sheet ends goes straight to the store. */
  show: () =>
    attempt((done) =>
      applePayHelper.show((error) => {
        // Listening starts only when the sheet opened; otherwise the rejected promise tells the
        // caller.
        if (!error) subscribe();
        done(error);
      }),
    ),

  async unsubscribe() {
    for (const stop of subscriptions.values()) stop();
    subscriptions.clear();
  },
};

function subscribe() {
  for (const event of Object.keys(outcomes) as SheetEvent[]) {
    if (subscriptions.has(event)) continue;
    const stop = onSheetEvent(event, (payment) => {
      dispatch(outcomes[event](payment));
      // The first ending removes the listeners for the other two as well, so one sheet yields one
      // outcome.
      ApplePayNative.unsubscribe();
    });
    subscriptions.set(event, stop);
  }
}

const attempt = (operation: (done: (error?: string | null) => void) => void) =>
  new Promise<void>((resolve, reject) =>
    operation((error) => (error ? reject(error) : resolve())),
  ).catch((error) => {
    // The report gets a real Error, while the caller is still rejected with the original value.
    errorReporter.captureException(error instanceof Error ? error : new Error(String(error)));
    throw error;
  });
