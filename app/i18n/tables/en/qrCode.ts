/**
 * Words the scanning of a store's QR code, the approval of the payment request behind it, and the
 * failures of both steps. The two failure groups are separate because their codes differ: a spent
 * code is already_scanned when acquiring but invalid_code when authorising, and both show the same
 * sentence as qrcode_expired. Likewise conflict in the first group and declined in the second
 * share one text, so a change of wording has to be made in both places. Each group ends with
 * defaultError for codes it doesn't list, and the authorising one also tells the shopper that no
 * charge was made. Texts that contain {{helpLine}} need a phone number supplied along with the
 * key.
 */
export const qrCode = {
  errorTitle: 'Whoops!',
  helpModal: {
    close: 'Got it',
    info: 'Look for the {{appName}} QR code at the checkout, then scan it to pay in-store.',
  },
  authorization: {
    paymentRequestFrom: 'Payment request from',
    merchant: 'Merchant',
    orderTotal: 'Order total',
    dueToday: 'Due today',
    approve: 'Approve',
    cancel: 'Cancel',
  },
  reducer: {
    ACQUIRE_QR_CODE_FAILURE: {
      not_found: 'Sorry, no {{appName}} order found for this code.',
      qrcode_expired: 'Sorry, this code is no longer valid. Please try again with a new code.',
      already_scanned: 'Sorry, this code is no longer valid. Please try again with a new code.',
      exceed_preapproval:
        'Your purchase amount is too high. Please reduce the amount and try again.',
      conflict:
        'Sorry, there seems to be an issue with your account. Please contact customer service on {{helpLine}}.',
      unable_to_process_order:
        'Sorry, we were unable to process this order. Please try again or contact customer service on {{helpLine}} if you continue to experience issues.',
      unable_to_process_order_temporarily:
        'Sorry, we were unable to process this order. Please try again.',
      account_frozen: 'Your account is currently frozen. You cannot shop In-Store at this time.',
      defaultError:
        'Sorry, we were unable to process this order. Please try again or contact customer service on {{helpLine}} if you continue to experience issues.',
    },
    AUTHORISE_QR_CODE_FAILURE: {
      not_found: 'Sorry, no {{appName}} order found for this code.',
      qrcode_expired: 'Sorry, this code is no longer valid. Please try again with a new code.',
      invalid_code: 'Sorry, this code is no longer valid. Please try again with a new code.',
      declined:
        'Sorry, there seems to be an issue with your account. Please contact customer service on {{helpLine}}.',
      unable_to_process_order:
        'Sorry, we were unable to process this order. Please try again or contact customer service on {{helpLine}} if you continue to experience issues.',
      unable_to_process_order_temporarily:
        'Sorry, we were unable to process this order. Please try again.',
      defaultError:
        "Sorry, we couldn't authorise this payment. You have not been charged. Please contact customer service.",
    },
  },
  scanner: {
    notAuthorized:
      'Camera access is required to scan a QR code. Please re-enable camera access for the {{appName}} app in the general settings of the phone.',
    close: 'Close',
    androidPermission: {
      title: 'Use your camera?',
      message: '{{appName}} needs your camera to scan the QR code.',
      buttonPositive: 'OK',
      buttonNegative: 'Cancel',
    },
  },
};
