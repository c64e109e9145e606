export const ghostCard = {
  shopHeaderTitle: 'Shop in {{appName}} app',
  appOnlyBadge: 'In-App Only',
  help: {
    title: 'Shop at {{storeName}}, pay in 4 with {{appName}}',
    continueButton: 'Continue with',
    steps: {
      step1: {
        title: {
          group1: 'Shop as usual',
          group2: 'Fill your cart',
          group3: 'Find what you love',
          amazon: 'Sign in and shop',
          target: 'Sign in and shop',
        },
        description: {
          group1: 'Add what you like to your cart at {{storeName}}, then go to the checkout.',
          group2:
            'Browse {{storeName}} right here in the {{appName}} app. When you’re ready, go to the checkout.',
          group3: 'Add your items to the {{storeName}} cart and start the checkout.',
          amazon:
            '<ul><li>Sign in to your account.</li><li>Add your items to the cart.</li><li>Go to the checkout and choose to add a credit or debit card.</li></ul>',
          target:
            '<ul><li>Sign in to your account.</li><li>Add your items to the cart.</li><li>Go to the checkout and choose to pay with a new card.</li></ul>',
        },
      },
      step2: {
        title: {
          group1: 'Tap ‘Buy now. Pay later.’',
          group2: 'Choose to pay with {{appName}}',
          group3: 'Pay later with {{appName}}',
          amazon: 'Tap ‘Buy now. Pay later.’',
          target: 'Tap ‘Buy now. Pay later.’',
        },
        description: {
          group1: 'The button lights up <b>once you tap the card field</b> at the checkout.',
          group2: 'Tap the card field at the checkout, then the <b>Buy now. Pay later.</b> button.',
          group3: 'At the checkout, tap the card field and then <b>Buy now. Pay later.</b>',
          amazon: 'Tap the card number field. The button at the bottom <b>lights up</b>.',
          target: 'Tap the card number field. The button at the bottom <b>lights up</b>.',
        },
      },
      step3: {
        title: {
          group1: 'Create your single-use payment',
          group2: 'Confirm with {{appName}}',
          group3: 'Confirm the amount',
          amazon: 'Create your single-use payment',
          target: 'Create your single-use payment',
        },
        description: {
          group1:
            'Enter your order total, <b>including shipping and tax</b>, and confirm your payments.',
          group2:
            'Tell us your order total, <b>including shipping and tax</b>. We’ll show you what’s due and when.',
          group3:
            'Check that the amount includes <b>shipping and tax</b>, then confirm your four payments.',
          amazon:
            'Enter your order total, <b>including shipping and tax</b>, and confirm your payments.',
          target:
            'Enter your order total, <b>including shipping and tax</b>, and confirm your payments.',
        },
      },
      step4: {
        title: {
          group1: 'Place your order',
          group2: 'Finish your purchase',
          group3: 'Complete your order',
          amazon: 'Save the card and place your order',
          target: 'Save the card and place your order',
        },
        description: {
          group1:
            'We fill in the payment details for you. Just <b>place the order</b> at {{storeName}}.',
          group2:
            'The {{appName}} details are filled in for you. Place your order at {{storeName}} and <b>you’re done</b>.',
          group3:
            'Your payment details are ready. <b>Place the order</b> at {{storeName}} to finish.',
          amazon:
            'We fill in the payment details for you. <b>Save the card</b>, select it for this order and place the order.',
          target:
            'We fill in the payment details for you. <b>Save the card</b>, select it for this order and place the order.',
        },
      },
    },
  },
  browser: {
    buyNowPayLaterButton: 'Buy now. Pay later.',
    toast: {
      success: {
        title: 'Ready to use at {{merchantName}} in your {{appName}} App',
        description: {
          group1:
            'We’ve pre-filled the {{appName}} payment details for this order. Simply tap the store’s pay button to progress your order.',
          group2:
            'Your {{appName}} payment is filled in. Tap the store’s pay button to finish your order.',
          group3:
            'Your payment details are filled in. Tap the store’s pay button to finish your order.',
        },
      },
      buyNowPayLater: {
        title: {
          amazon: 'Add a new card to pay with {{appName}}',
          target: 'Add a new card to pay with {{appName}}',
          default: 'Tap here to pay with {{appName}}',
        },
        description: {
          amazon:
            'During checkout, choose to add a credit or debit card and tap the card number field. Then tap the activated ‘Buy now. Pay later’ button.',
          target:
            'During checkout, choose to pay with a new card and tap the card number field. Then tap the activated ‘Buy now. Pay later’ button.',
          default:
            'Just select the credit or debit card field during checkout, then tap the activated ‘Buy now. Pay later’ button.',
        },
      },
      retryAttempts: {
        title:
          'Having an issue with the {{appName}} single-use payment? Please report it to our team and try again later.',
        dismiss: 'Report this issue',
      },
      cartDetected: 'We have detected your cart contents for {{merchantName}}.',
      cartNotDetected:
        'We have not detected your cart contents for {{merchantName}}. Please go back to the cart page and wait for the success message.',
      restrictedItems:
        'You have the following restricted products in your cart: "{{restrictedItems}}", the {{appName}} single-use payment has been cancelled. Please remove the restricted items to be able to retry your purchase.',
      dismiss: 'Ok, got it',
      updateAmount: {
        title:
          'Your {{merchantName}} cart amount no longer matches the value of your single-use payment. Please update the payment value to continue with your purchase.',
        dismiss: 'Update single-use payment',
      },
    },
    optionsButton: {
      group1: 'Single-use payment options',
      group2: 'Pay with {{appName}} options',
      group3: 'Edit payment options',
    },
    optionCancel: 'Cancel single-use payment',
    optionContinue: 'Continue with purchase',
    optionRetry: 'Retry payment details',
  },
  cancel: {
    title: 'Do you want to cancel your single-use payment?',
    description:
      'If you change your mind or if you want to update the value of your payment - to a higher or lower value simply cancel your payment and create a new one.',
    cancelButton: 'Cancel single-use payment',
    toast: {
      success: 'We’ve successfully cancelled the single-use payment.',
      error: 'We were unable to cancel the single-use payment.',
      dismiss: 'Ok, got it',
    },
  },
  portalRedirectWebView: {
    errorTitle: 'Error',
    errorMessage: 'Failed to load',
    cancel: 'Cancel',
    retry: 'Retry',
  },
  createCard: {
    heading: 'Let’s get started',
    subHeading1: 'What’s your purchase amount at ',
    'subHeading1-bold': '{{merchantName}}?',
    subHeading2: {
      group1: 'You will only be charged for the amount of your order.',
      group2: 'We’ll split it into 4 payments. You only pay for what you order.',
      group3: 'You only pay for what you order, in 4 payments.',
    },
    strangersDomain:
      'You are paying at {{domain}}, which is not {{merchantName}}’s own site. Go on only if you trust it.',
    availableBalance: 'Your Available Balance: ',
    shippingAndTaxInstruction: {
      excluded: 'Don’t forget to include any shipping and tax in this amount',
      included: 'We’ve included shipping and tax in this amount',
    },
    continueButton: 'Continue',
    errors: {
      amountTooHigh: {
        creditZero: 'This amount exceeds your available balance.',
        credit: 'This amount exceeds your available balance. Reduce your order amount to continue.',
        merchant: '{{appName}} purchases at {{merchantName}} must be under {{amount}}.',
      },
      amountTooLow: '{{appName}} purchases at {{merchantName}} must be over {{amount}}',
      emptyCartContents: 'We were unable to detect any products in your cart.',
      unsupportedCurrency: 'Your cart currency is not valid for this order.',
      unsupportedPaymentType: 'Payment type not supported for this order.',
      tooManyRequests: 'You’ve generated too many single-use cards today. Please try again later.',
      restrictedItems:
        'You have the following restricted products in your cart: "{{restrictedItems}}". Please remove them to continue.',
    },
  },
};
