export const POS = {
  card: {
    inStore: {
      shop: {
        readyToPayBtn: "I'm ready to pay now",
      },
      payButton: {
        text: {
          android: 'Pay in-store now with Google Pay',
          ios: 'Activate the {{appName}} Card',
          iOSCardActive: 'Pay in-store now with Apple Pay',
        },
      },
      bottomSheetCvv: {
        header: 'Confirm your card',
        title: 'Enter the security code of your card',
        button: 'Continue',
        buttonLoading: 'Processing',
      },
      participatingStoresToast: {
        title: 'Shop at participating stores',
        text: 'See in the Shop tab where you can use the {{appName}} Card.',
      },
      repaymentDetailsTitle: {
        text: 'Your instalments',
        defaultText: '4 interest-free instalments',
      },
      paymentMethod: 'Linked payment method',
      checkout: {
        title: 'Pay at the Checkout',
        description: 'Pay in 4 parts. Always interest-free.',
      },
    },
    addToWallet: {
      addTo: 'Add to',
      ios: {
        title: 'To shop and pay in-store, add the {{appName}} Card to your Apple Wallet now',
        text: 'You’ll need to do this to use {{appName}} in-store',
      },
      android: {
        title: 'To shop and pay in-store, add the {{appName}} Card to your Google Pay now',
        text: 'You’ll need to do this to use {{appName}} in-store',
      },
    },
    preApprovals: {
      error: {
        POS_CARD_PRE_APPROVAL_FLOW_FAILURE: {
          account_frozen: {
            text: 'Your {{appName}} account is currently frozen. Contact us for further assistance.',
            label: 'Contact us',
          },
          card_expiry: {
            text: 'Your payment method has expired, or will expire soon. Please update it and try again.',
            label: 'Update now',
          },
          card_not_enabled: {
            text: 'Your current payment method cannot be used with the {{appName}} Card',
            label: 'Update & try again',
          },
          chargeback_pending: {
            text: 'Your {{appName}} account is on hold while we investigate a chargeback.',
            label: 'Contact us',
          },
          overdue_payments: {
            text: 'You have one or more payments overdue. Make a payment in the Orders tab to continue.',
            label: 'Go to Orders',
          },
          unsupported_card_issuer: {
            text: 'Your current payment method cannot be used with the {{appName}} Card',
            label: 'Update & try again',
          },
          unsupported_card_type: {
            text: 'Your current payment method cannot be used with the {{appName}} Card',
            label: 'Update & try again',
          },
          max_active_orders_reached: {
            text: 'You have too many open orders. Pay one off in the Orders tab to make a new purchase.',
            label: 'Go to Orders',
          },
          timeout_error: {
            text: 'Your payment timed out and didn’t go through.',
            label: 'Try again',
          },
          rejected_by_fraud: {
            text: 'Something went wrong. Please contact us for assistance.',
            label: 'Contact us',
          },
          identity_not_verifed: {
            text: 'Identity needs to be verified.',
            label: 'OK, got it',
          },
          invalid_amount: {
            text: "Sorry, you're unable to shop In-Store right now as your {{appName}} balance is too high. Please first make any payments owing then try again.",
            label: 'OK, got it',
          },
          profile_not_confirmed: {
            text: "You haven't confirmed your profile. Please log-out and log back in.",
            label: 'OK, got it',
          },
          defaultError: {
            text: 'Something went wrong. Please contact us for assistance.',
            label: 'Contact us',
          },
        },
      },
    },
    orderDeclined: {
      error: {
        MERCHANT_NOT_SUPPORTED: {
          text: '{{appName}} Card not accepted at this store.',
          label: 'Find participating stores',
        },
        INSUFFICIENT_FUNDS: {
          text: 'Your payment method has insufficient funds. Please update it and try again.',
          label: 'Update now',
        },
        AMOUNT_GT_OTB: {
          text: 'Your order didn’t go through. It exceeds your pre-approved spend amount of {{maxOtbAmount}}.',
          label: 'OK, got it',
        },
        AMOUNT_GT_MERCHANT_MAX: {
          text: "Your order didn't go through. {{appName}} Card purchases at this store must be under {{maxOrderAmount}}.",
          label: 'OK, got it',
        },
        TIMEOUT: {
          text: 'Your payment timed out and didn’t go through.',
          label: 'Try again',
        },
        OTHER: {
          text: 'Something’s wrong. Your order didn’t go through. Please try again or contact us.',
          label: 'Try again',
        },
        OPEN_TO_BUY_NOT_FOUND: {
          text: 'Your order didn’t go through. Please authorize the {{appName}} Card and try again.',
          label: 'Authorize & try again',
        },
        OPEN_TO_BUY_EXPIRED: {
          text: 'Transaction timed out. Please re-authorize the {{appName}} Card and try again.',
          label: 'Authorize now',
        },
        AMOUNT_LT_MINIMUM: {
          text: "Your order didn't go through. {{appName}} Card purchases at this store must be over {{minOrderAmount}}.",
          label: 'OK, got it',
        },
        FRAUD_CHECKER_DECLINE: {
          text: 'Something’s wrong. Your order didn’t go through. Please try again or contact us.',
          label: 'Contact us',
        },
        CARD_NOT_ENABLED: {
          text: 'Your current payment method cannot be used with the {{appName}} Card.',
          label: 'Update & try again',
        },
        INCORRECT_PIN_ENTERED: {
          text: 'Your order didn’t go through. Incorrect PIN. Please try again or update your PIN.',
          label: 'Update PIN',
        },
        default: {
          text: 'Something’s wrong. Your order didn’t go through. Please try again or contact us.',
          label: 'Try again',
        },
      },
    },
    tolvenarCard: {
      cardScan: {
        label: '{{appName}} Card',
        title: 'Let’s check your card',
        text: 'To keep your account safe, please scan the card that pays for your purchases.',
        hint: 'Have the card with you? Scan its front.',
        scan: 'Scan card',
        help: 'Need help?',
        support: 'Contact support',
        match: {
          android: 'Card verified. You can now pay in-store with Google Pay.',
          ios: 'Card verified. You can now pay in-store with Apple\u00a0Pay.',
        },
        noMatch: 'The scanned card didn’t match the payment method',
        problem: 'There was a problem verifying this card',
        other: 'We weren’t able to successfully verify your card at this time.',
        guide1: 'Please scan the card ending in ',
        guide2: ', or go back and change your payment method.',
        back: 'Go back',
        again: 'Scan again',
      },
      preApprovalSuccess: {
        header: 'Order approved',
        desc: 'at {{merchantName}}',
        promo: '{{promo}} off your order',
        paymentSchedule: 'Payment schedule',
        auPaymentTerms: {
          termsStart: 'Late fees may apply. See our ',
          termsWebView: 'Terms of Service',
          termsEnd: ' for details.',
        },
        usPaymentTerms: {
          checkEmail: 'You’ll find your instalment agreement in your email.',
          termsStart: 'Your payments are charged automatically on their due dates. ',
          termsPart1: 'Read your ',
          termsPart2: 'instalment agreement',
          termsEnd: '.',
        },
      },
      settings: {
        returnOrder: 'Return an order',
        changePin: 'Change PIN',
        setupCard: 'Setup {{appName}} Card',
        header: '{{appName}} Card',
        howToUse: 'How to use the Card',
      },
      smsVerification: {
        headerTitle: 'Enter verification code',
        headerNumber: 'Please enter verification code we sent to {{maskedNumber}}',
        headerMobile: 'Enter the verification code sent to your mobile phone',
        subHeader: 'The code has been re-sent to your mobile number',
        resendLinkText: 'Didn’t receive an SMS? Resend',
        continue: 'Continue',
      },
      tryAgainError: {
        error: 'Oops, something went wrong',
        blueLink: 'Try again',
      },
      errors: {
        defaultError: 'Sorry, we encountered a problem',
        timeOutError:
          "It seems we're having trouble loading right now. Make sure you're connected to the internet and try again.",
      },
      reducer: {
        GENERIC_FAILURE: 'An unexpected error occurred. Please try again later.',
        CREATE_TOLVENAR_CARD_FAILURE:
          'We failed to create the {{appName}} card. Please try again later.',
        VERIFY_TOLVENAR_CARD_SMS_CODE_FAILURE:
          'Code is incorrect or has expired. Please try again.',
        TOLVENAR_CARD_PIN_SETUP_FAILED:
          'Cannot set PIN. Try again later or contact Customer Support for assistance.',
      },
      sagas: {
        pinSetupSuccess: {
          toast: 'Your PIN has been changed successfully',
        },
        pinSetupUnanswered:
          'We didn’t get an answer. Nobody knows which PIN counts now: please set it again.',
        doIDVerification: {
          title: 'Too many attempts',
          text: "You've made too many attempts. Please try again later to finish setting up your Card.",
          label: 'OK, got it',
        },
        doHandleTolvenarCardGetEncryptedPlatformDataError: {
          title: 'Card not added',
          text: "The {{appName}} Card couldn't be added to your wallet. Please use an alternative payment method for your purchase",
          label: 'OK, got it',
        },
        doAddTolvenarCardToWalletFailure: {
          title: 'Card not added',
          text: "The {{appName}} Card couldn't be added to your wallet. Please use an alternative payment method for your purchase",
          label: 'OK, got it',
        },
      },
      googlePay: {
        add: 'Add to Google Pay',
        download: 'Download Google Pay',
      },
      setupComplete: {
        title: 'You’re ready to shop in-store',
        text: {
          'copy-1': 'At the checkout, ',
          'copy-2-bold': 'open the {{appName}} app first',
          'copy-3': ' and activate the Card. Then tap to pay.',
        },
        button: 'Pay in-store now',
        whereToUseButton: 'Where to shop',
        phone: {
          title: 'Your Card is ready. Shop today, pay in 4 instalments',
          text: 'Always open the Card from the {{appName}} app before you tap to pay.',
          button: 'Got it',
        },
        appleWatch: {
          title: 'The Card has been added to your Apple Watch',
          text: 'At the checkout, the Card has to be opened from the {{appName}} app. Now set it up on your iPhone too.',
          button: 'Set up Card on iPhone',
        },
      },
      educationCardInStore: {
        title: 'Tap & pay today with {{appName}} Card',
        text: 'Shop in-store with the <b>{{appName}} Card</b>, Take it home today, then pay it in 4 - interest free.',
        button: 'Continue',
        popup: 'Quick setup, free, no card fees',
      },
      educationCardStores: {
        title: 'Find participating stores in the Shop tab',
        text: 'Use your app’s <b>Shop</b> tab to find the latest stores that accept the {{appName}} Card.',
        button: 'Continue',
      },
      educationCardActivate: {
        title: 'Authorise the Card in your {{appName}} app, every time',
        text: 'Just tap <b>Pay with {{appName}} Card</b> in your {{appName}} app to authorise the purchase.',
        button: 'Continue',
      },
      removeTerminatedCard: {
        heading: 'Finish removing your old Card',
        subHeading: 'Your old Card is no longer available to use—let’s remove it now.',
        button: {
          remove: 'Remove old Card now',
        },
      },
      pinSetup: {
        card: 'Set up your {{appName}} Card',
        pin: 'Create a PIN for your digital {{appName}} Card',
        button: {
          createPin: 'Create a PIN now',
          agree: 'Agree and Continue',
        },
      },
      cardSetup: {
        card: 'It’s a digital card for your phone’s wallet. Shop in-store today and pay in 4, interest-free.',
        pin: 'Some card readers ask for a PIN after you tap. It takes four digits, and you can change it later.',
      },
      termsAndCond: {
        ack: "By using {{appName}}, I acknowledge that I have read and agreed to {{appName}}'s",
        privacy: 'Privacy Policy',
        and: 'and',
        termsOfService: 'Terms of Service',
        consent: 'and consent to electronic communications and to being contacted by SMS.',
      },
      upgrade: {
        heading: 'Upgrade your {{appName}} Card',
        subHeading: 'Here’s what’s new:',
        button: 'Upgrade now',
        EASIER_TO_USE_IN_STORE: {
          title: 'It’s even easier to use in-store',
          text: 'You’ll no longer need to use a PIN at checkout',
        },
        SHOP_AT_MORE_LOCATION: {
          title: 'Shop at more in-store locations',
          text: 'We’ve added new places where you can shop',
        },
        FRESH_NEW_CARD_DESIGN: {
          title: 'Fresh, new card design',
          text: 'A better card deserves an upgraded look',
        },
      },
      upgradeCompleted: {
        heading: 'Your new Card is set up!',
        subHeading:
          'When you’re ready to shop, open the Card from the {{appName}} app and tap Open Wallet to pay in-store.',
        title: 'Your old Card is no longer available to use—let’s remove it now.',
        button: {
          remove: 'Remove old Card now',
          continue: 'Or start shopping in-store',
        },
      },
      returnInit: {
        header: 'Make a return using your {{appName}}\u00a0Card',
        android:
          'Tap “Refund to {{appName}} Card” below to start your return. Select the {{appName}} Card and then tap your phone at the register',
        ios: 'Tap “Refund to {{appName}} Card” below to start your return. Then tap your phone at the register.',
        footer:
          'For successful returns, please allow 3-5 business days for your refund to post back to your card.',
        button: 'Refund to {{appName}} Card',
      },
      returnSuccess: {
        header: 'You’re all set!',
        primaryText:
          'It may take a few days for your refund to be reflected in your {{appName}} account.',
        secondaryText: 'Please hold on to your refund receipt in case you need it later.',
        footer: 'To learn more about how refunds are processed, visit our ',
        cta: 'Help Center.',
      },
      availToSpend: {
        default: "You're pre-approved to spend",
        expired: 'Your pre-approval has expired',
        enabled: 'Available to spend in-store',
        ctaRefresh: 'Refresh',
        ctaCalcPayments: 'Shopping calculator',
        orderPaymentDates: 'Order payment dates',
        heading: '{{appName}} Card',
      },
      paymentAndTerms: {
        tAndCsPart1: 'I have read and agree to',
        tAndCsPart2: "{{appName}}'s terms",
        tAndCsPart3: '. Late fees may apply if you miss a payment.',
        tAndCsPart4: 'By using the Card while it is pre-approved, I agree to the',
        tAndCsPart5: 'Installment Agreement',
        tAndCsPart6: 'and',
        tAndCsPart7: 'Payment Authorization',
        tAndCsPart8:
          '. The final amount of my purchase sets the amount of each payment. A fee may apply if I miss one.',
        setUpCardOnPhoneText: 'Setup the Card on your iPhone',
      },
      noPaymentMethod: {
        heading: 'You haven’t added any payment methods yet',
        content:
          'Add a credit or debit card to make your scheduled payments when you make a purchase with {{appName}}.',
        button: 'Link a payment method',
      },
      bottomSheet: {
        titleIsLoading: 'Creating your barcode',
        title: 'Scan to pay',
        codeExpiry: 'Expires in',
        footer: 'Show this barcode to the staff at the checkout.',
      },
      cVV: {
        title: 'Enter your card’s security code (CVV)',
        cta: 'Continue',
      },
      error: {
        title: 'Something went wrong',
        text: 'Please try again later',
        label: 'Close',
      },
      notFoundError: {
        message: {
          ios: "The {{appName}} Card wasn't found in your Apple Wallet.",
          android: "The {{appName}} Card wasn't found in your Google Pay.",
        },
        label: 'Setup {{appName}} Card',
      },
      inCompatible: {
        header: 'Uh oh, time to upgrade!',
        iosInfo: '{{appName}} Card is only available on the iPhone 6 and above.',
        androidInfo1:
          '{{appName}} Card needs a recent version of Android and a phone with NFC. If yours has both, make sure that NFC is switched on.',
        androidInfo2:
          'Please switch on NFC in your phone’s settings, then restart the {{appName}} app.',
        footer: 'Please read our FAQs for more information.',
        tablet: {
          header: 'Uh oh, incompatible device!',
          iosInfo: '{{appName}} Card is not available on iPads.',
          androidInfo1: '{{appName}} Card is not available on tablets.',
          footer: 'Please read our FAQs for more information.',
        },
      },
      inStore: {
        toast: 'The {{appName}} Card is active on your Apple Watch',
      },
      pinNativeContainer: {
        default: {
          header: 'Manage PIN for your {{appName}} Card',
          subHeader: 'For some stores you’ll need a PIN after you tap on the card reader.',
        },
        PINCode: {
          setup: 'Choose a 4-digit PIN',
          confirm: 'Confirm the PIN for your card',
          mismatch: 'PIN does not match',
          invalid: 'PIN is invalid',
        },
        continue: 'Continue',
      },
      launchToast: {
        newUser: {
          title: 'Start shopping in-store with {{appName}}',
          text: "Buy with confidence, wherever {{appName}}'s accepted in-store.",
        },
        existingUser: {
          title: 'Introducing the {{appName}} Card',
          text: "It's the new way to shop in-store with {{appName}}.",
        },
      },
    },
    addCardSuccess: {
      header: 'Your Card is set up!',
      title: 'At checkout, go to the {{appName}} app first',
      body: 'Always <b>open the Card from the {{appName}} app</b> to authorise your purchase. Then tap your phone to pay.',
      storesTitle: 'Popular to shop in-store',
      payNowBtn: 'Pay in-store now',
      shopBtn: 'Where to shop',
    },
    locationService: {
      heading: 'Find stores near you',
      info: 'Turn on location services to see <b>where you can shop in-store</b> with {{appName}}.',
      info2: 'It also helps us <b>keep your purchases safe</b> at the checkout.',
      infoSetting: {
        part1: 'You can change this at any time in your ',
        link: 'phone’s settings',
      },
      turnOn: 'Turn on',
      notNow: 'Not now',
    },
  },
};
