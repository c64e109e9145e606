export const cards = {
  applePayPaymentSheetAuth: 'AUTHORISATION FOR 4 PAYMENTS.',
  applePayPaymentSheetPay: 'PAY {{appName}}',
  applePayPaymentSheetCorporateName: '{{appName}}',
  applePayPaymentSheetId: '{{appName}}',
  applePayPaymentSheetRemaining: '{{amountOfRemainingPayments}}x PAYMENTS OF',
  applePayPaymentSheetNextPaymentDate: '{{appName}} (NEXT PAYMENT ON {{dueDate}})',
  learnApplePayLink: 'Learn more about Apple\u00a0Pay',
  learnApplePayHeader: 'Apple Pay as a repayment method',
  learnApplePayDesc:
    'With Apple Pay, you can use any card in your Apple Wallet to make your installment repayments for your {{appName}} purchases.',
  addCard: {
    header: 'Add payment method',
    subHeader: 'We’ll use it for your scheduled payments.',
    createCard: 'Add this card',
  },
  applePayListItem: {
    applePay: 'Apple\u00a0Pay',
    preferredLabel: 'Preferred',
  },
  billingAddressForm: {
    state: 'State',
    county: 'County',
    street: 'Street',
    streetLine2: 'Street line 2',
    addressLine2: 'Apartment, unit or floor (optional)',
    city: 'City',
    suburb: 'Suburb',
    postcode: 'Postcode',
    zipcode: 'ZIP code',
  },
  billingAddressContainer: {
    header: 'Change billing address',
    buttonUpdate: 'Continue',
  },
  cardForm: {
    handleScanCard: {
      title: 'Camera required',
      message: 'Camera access is required to scan your card.',
      button: 'Ok',
    },
    readCard: {
      error: 'Card number is empty',
    },
    nameDidChange: {
      error: 'Too many numbers in name field',
    },
    cardNumber: 'Card number',
    scanCard: 'Scan Card',
    cardHolderName: 'Cardholder name',
    cardSecurityCode: 'CVV',
    txtBillingAddress: 'Billing address',
    txtChange: 'Change',
    submit: 'Add card',
  },
  cardListItem: {
    cardDelete: 'Delete',
    cardInteraction: {
      preferred: 'Preferred',
      preferredCard: 'Preferred Card',
    },
    cardCvv: 'CARD SECURITY CODE:',
  },
  threeDS: {
    verifyingTitle: 'Verifying...',
    verifyingText1: 'We are verifying your card details.',
    verifyingText2: "Please don't close this screen.",
    initFailed:
      "Sorry, we're unable to complete this request right now. Please try again at a later time.",
    authenticationCancelled:
      'Authentication cancelled. Please try again, add a different payment method or contact your bank for assistance.',
    authenticationFailed:
      'Authentication failed. Please add a different payment method or contact your bank for assistance.',
  },
  errors: {
    START_CARD_ADD_FAILURE: {
      timeout_error: 'We’re having trouble adding your card. Check your connection and try again.',
      duplicate_card: 'You’ve already added this card.',
      defaultError: 'Sorry, we couldn’t add your card. Please try again.',
    },
    TOKENIZE_CARD_FAILURE: {
      card_expiry: 'This card has expired or is about to. Please use another one.',
      unsupported_card_issuer: 'Please use a card that was issued in your country.',
      defaultError: 'Sorry, there was a problem with your card.',
    },
    COMPLETE_CARD_ADD_FAILURE: {
      card_expiry: 'This card has expired or is about to. Please use another one.',
      unsupported_card_issuer: 'Please use a card that was issued in your country.',
      too_many_requests:
        'That was a lot of tries in a short time. Please wait a moment and try again.',
      unsupported_card_issuer_bank:
        'This card’s bank doesn’t allow its credit cards for {{appName}} payments. Please use another card.',
      defaultError: 'Uh-oh, something went wrong with your payment. Please try again.',
    },
    DELETE_CARD_FAILURE: {
      precondition_failed: 'Your card is linked to outstanding orders and cannot be removed',
      defaultError: 'Sorry, we couldn’t remove your card. Please try again.',
    },
  },
  cardValidators: {
    validateCardNumber: {
      empty: 'Card number is required',
      invalid: 'This is not a valid card number',
    },
    validateCardName: {
      empty: 'Cardholder name is required',
      invalid: 'Cardholder name contains invalid characters',
    },
    validateCardExpiry: {
      empty: 'Expiry date is required',
      invalid: 'Expiry date must be in the future',
    },
    validateCardCvv: {
      empty: 'Security code is required',
      amex: 'Security code must be four digits',
      default: 'Security code must be three digits',
    },
    validateBillingAddress: {
      street: 'Address line 1 is required',
      city: 'City is required',
      postcode: 'Postcode is required',
      state: '{{state}} is required',
      invalidStreet: 'Address line 1 contains invalid characters',
      invalidStreet2: 'Address line 2 contains invalid characters',
      invalidCity: 'City contains invalid characters',
    },
  },
  learnApplePayModal: {
    text1: 'With Apple\u00a0Pay, your payments can come from any card in your Apple Wallet.',
    text2:
      'Choose Apple\u00a0Pay when you make a purchase, and we’ll use it for the payments of that order.',
  },
  paymentContainer: {
    continue: 'Continue',
    clientSideValidation: 'Please verify the security code for your selected card.',
    wait: 'Please wait...',
    confirm: 'Confirm',
    issueText:
      'This device doesn’t support Apple\u00a0Pay. Choose another payment method, or switch to a device that works with Apple\u00a0Pay.',
    showAllCards: 'Show my other cards',
    paymentMethodsTab: 'Payment methods',
    selectPaymentMethodsTab: 'Select a payment method',
    newCardTab: 'Use a new card',
    newCardTabNew: 'New payment method',
    addPaymentMethod: 'Add payment method',
    changePaymentMethod: 'Change payment method',
    upcomingPayments: 'We’ll use it for all upcoming payments of this order.',
    backTitle: '{{appName}} Card',
    paymentTitle:
      'Payments will be automatically debited from this card for each instalment on the due date.',
  },
  paymentList: {
    headerBackTitle: '{{appName}} Card',
    profile: 'Profile',
    footer: 'Add a debit or credit card',
    header: 'Payment methods',
    done: 'DONE',
    edit: 'EDIT',
  },
  validation: {
    errors: {
      cardNumber: {
        empty: 'Card number is required',
        invalid: 'This is not a valid card number',
      },
      cardHolderName: {
        empty: 'Cardholder name is required',
        invalid: 'Cardholder name contains invalid characters',
      },
      expiryDate: {
        empty: 'Expiry date is required',
        invalid: 'Expiry date must be in the future',
      },
      cvv: {
        empty: 'Security code is required',
        lengthFour: 'Security code must be four digits',
        lengthThree: 'Security code must be three digits',
      },
    },
  },
};
