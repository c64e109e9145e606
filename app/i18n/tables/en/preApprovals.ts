/**
 * Words the in-store code flow, from choosing a card to success or failure. Some entries are
 * fragments whose edge spaces matter: ' with {{merchantName}}' starts with a space because
 * bodyNPUF has none before its merchant slot, so ' with Acme' and 'for $50' give "Your purchase
 * with Acme for $50 is confirmed", and an empty merchant still reads well. The terms parts also
 * join into one sentence, with part3 bringing its own full stop. Error texts are grouped by
 * failure name, then code; numeric keys such as 21 become strings in JavaScript, so 21 and '21'
 * find the same text. The fallback key is defaultError in some groups and default in others.
 */
export const preApprovals = {
  qrCode: 'Scan QR Code',
  inStoreToolTip: {
    title: 'When you’re ready to pay in-store',
    body: 'Tap here to authorise the {{appName}} Card, instead of going directly to your Wallet. Then tap to pay.',
  },
  applePayToolTip: {
    body: 'Tap here to pay your instalments with Apple\u00a0Pay.',
  },
  barCode: {
    dueOn: 'First payment on {{date}}',
    dueToday: 'First payment today',
    expiresIn: 'Expires in ',
  },
  button: {
    calculatePayments: 'Calculate my payments',
    chooseCard: 'Choose a card',
    createBarcode: 'Create a barcode',
    loading: 'Loading...',
    orScanQR: 'Or scan a QR code',
    refreshBarcode: 'Refresh barcode',
  },
  buttons: {
    chooseACard: 'Choose a card',
    chooseAPaymentMethod: 'Choose a payment method',
  },
  cardInfo: {
    addCard: 'Add a card',
    addNow: 'Add now',
    changeCard: 'Change card',
    paymentMethod: 'Payment method',
    expiry: 'Expiry',
    expiration: 'Expiration',
  },
  calculatorModal: {
    back: 'Back',
    header: 'Payment Calculator',
    payment: 'How much are you spending?',
    paymentSchedule: 'Your payment schedule',
  },
  container: {
    confirmWith: 'Confirm with {{appName}}',
    firstPaymentOn: 'First payment on {{date}}',
    firstPaymentToday: 'First payment today',
    header: 'MY IN-STORE CODE',
  },
  cvvEntry: {
    alert: {
      cvvRequired: 'CVV required',
      enterSelectedBelow: 'Please enter the CVV for the card selected below.',
    },
    continue: 'Continue',
    pleaseEnterCvv: 'Please enter your card’s security code (CVV)',
  },
  header: {
    noPreApproval: 'Ready to shop in-store?',
    default: {
      spend: 'Spend any amount In-Store ',
      upTo: 'up to',
    },
    status: {
      cancelled: 'Your code was cancelled',
      default: 'Your code has expired',
      used: 'Your code has been used',
    },
    loading: 'Loading...',
  },
  inStoreHiw: {
    continue: 'Got it',
    next: 'Next',
    step1Title: 'Create your code',
    step1Text: 'At the checkout, tap to create a barcode or scan the store’s QR code.',
    step2Title: 'Take it home today',
    step2Text: 'The staff scan your code, and you pay in 4 parts over time.',
  },
  link: {
    scan: 'Scan a QR code instead',
    create: 'Create a barcode instead',
  },
  paymentInfo: {
    addCard: 'Add a card for your payments',
    applePay: 'Apple Pay',
    noPaymentDetails: 'No payment details',
  },
  redemptionFailureModal: {
    body: "Please try another card or ensure there's enough funds on your nominated card.",
    title: 'Whoops!',
    reason: {
      CARD_NOT_ENABLED: {
        title: 'This merchant does not accept {{cardBrand}}',
        body: 'Please change your card and try again.',
        ctaTitle: 'OK',
      },
    },
  },
  redemptionSuccessModal: {
    bodyNPUF:
      'Your purchase{{merchantName}} {{orderAmount}} is confirmed and the first payment has been processed.',
    bodyPUF:
      'Your purchase{{merchantName}} {{orderAmount}} is confirmed. The first payment will be processed on {{date}}',
    ctaTitle: 'View Order',
    forOrderAmount: 'for {{orderAmount}}',
    title: 'You’re all set!',
    withMerchantName: ' with {{merchantName}}',
  },
  reducer: {
    errors: {
      CREATE_PRE_APPROVAL_SUMMARY_FAILURE: {
        timeout_error: "Sorry, we couldn't load the amount you can spend.",
      },
      CANCEL_PRE_APPROVAL_FAILURE: {
        invalid_pre_approval_status: "Sorry, we couldn't cancel this pre-approval",
        not_found: "Sorry, we couldn't cancel this pre-approval",
        defaultError: "Sorry, we couldn't cancel this pre-approval",
      },
      TOKENIZE_CARD_FAILURE: {
        2: 'Something went wrong on the way. Please try again.',
        21: 'Your payment details don’t seem to be right. Please check them and try again.',
        22: 'This card belongs to another {{appName}} account. Remove it there first, then add it here.',
        23: 'You’ve tried to add this card too many times. Please try again later or use another card.',
        41: 'There isn’t enough money on this card. Please use another one.',
        unsupported_card_issuer_bank:
          'This card’s bank doesn’t allow its credit cards for {{appName}} payments. Please use another card.',
        add_payment_active_card_limit_exceeded:
          'You already have as many cards as we can keep for you. Remove one and try again.',
        add_payment_inactive_card_limit_exceeded:
          'You’ve used up the number of cards you can add to your account.',
        timeout_error:
          'We’re having trouble adding your card. Check your connection and try again.',
        defaultError: 'Sorry, there was a problem with your card.',
      },
      GET_TOLVENAR_CARD_FAILURE: {
        default: 'We failed to get the {{appName}} card details. Please try again later.',
      },
      EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE: {
        message: {
          default:
            'Your payment didn’t go through. Please update your payment method and try again.',
          prepaid: 'Prepaid cards can’t be used for these payments. Please choose another card.',
          tolvenar:
            'Your {{appName}} Card can’t be used for these payments. Please choose another card.',
        },
        label: 'Update now',
      },
    },
  },
  terms: {
    part1: 'By shopping in-store, you agree to the {{appName}} ',
    part2: 'Terms of Service',
    part3: '. Late fees may apply.',
  },
};
