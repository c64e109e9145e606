/**
 * Supplies English wording that several screens share, from legal link names to the fatal error
 * page, grouped by the component that shows it. Look texts up by key path and not by wording,
 * since the two can differ: installmentAgreement reads "Payment Authorization Terms". The keypad's
 * entered text needs both of its slots filled, so entered 2 and all 4 give "2 of 4 digits
 * entered". The date hints DD, MM, YYYY and YY are separate entries, which lets a two-digit and a
 * four-digit year field each have a matching hint.
 */
export const sharedComponents = {
  tryAgain: 'Try again',
  crp: 'Credit Reporting Policy',
  preferredPayment: 'Preferred payment',
  privacy: 'Privacy',
  privacyPolicy: 'Privacy Policy',
  termsOfService: 'Terms of Service',
  installmentAgreement: 'Payment Authorization Terms',
  terms: 'Terms',
  termsAgree: 'Agree and continue',
  termsDisagree: 'Disagree and close',
  termsOfUse: 'Terms of Use',
  alertModal: {
    ctaTitle: 'Close',
  },
  fatalError: {
    back: 'Go back',
    encountered: "We've encountered a critical error and are unable to continue.",
    restartWithTabs:
      'Please restart the app and try again or continue using the other available tabs',
    sorry: "We're really sorry...",
    support: "Our support team has been notified and we're working to resolve the problem.",
  },
  inAppBrowserBottomSheet: {
    buyNowPayLaterTitle: 'Buy now. Pay later',
    refreshPage: 'Refresh page',
    openInBrowser: 'Open in browser',
    share: 'Share',
    shareTitle: 'Spread the word',
    shareMessage: 'Loving the way I pay!',
  },
  mobileInput: {
    hint: 'We’ll send you an SMS to confirm',
    placeholder: 'Mobile',
    placeholderV2: 'Mobile number',
  },
  numericKeypad: {
    delete: 'Delete',
    entered: '{{entered}} of {{all}} digits entered',
  },
  passwordStrength: {
    good: 'Good',
    great: 'Great',
    weak: 'Weak',
  },
  paymentDateList: {
    today: 'Today',
  },
  securedInput: {
    show: 'SHOW',
    hide: 'HIDE',
  },
  /** For screen readers, where nothing is written. */
  spoken: {
    back: 'Back button',
    dismiss: 'Dismiss',
    menu: 'Menu button',
    nextPage: 'Next page',
    pageLoading: 'Page loading',
    previousPage: 'Previous page',
  },
  validatedDateInput: {
    dd: 'DD',
    mm: 'MM',
    yyyy: 'YYYY',
    yy: 'YY',
  },
};
