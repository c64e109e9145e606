export const enUS = {
  repayment: 'installment',
  orders: {
    orderHeader: {
      infoTip:
        'Swipe at the top of this page to see how much you’re pre-approved to spend, and what’s due when.',
    },
    partialPayment: 'Make a partial payment',
    refunds: {
      orphan: {
        refund: {
          subtitle: 'Tell us which refund is yours, so we can finalize it.',
        },
        success: {
          intro: 'We’re going to finalize your refund from {{orderName}}.',
        },
      },
    },
    paymentSchedule: {
      chargeAtShip: {
        installmentDueDate1: 'When order is ready',
        installmentDueDateNpuf1: '2 weeks after order is ready',
      },
    },
  },
  POS: {
    card: {
      inStore: {
        repaymentDetailsTitle: {
          text: 'First installment on {{date}}',
          defaultText: '4 interest-free installments',
        },
      },
      tolvenarCard: {
        setupComplete: {
          phone: {
            title: 'Your Card is ready. Shop today, pay in 4 installments',
          },
        },
        howItWorks: {
          'wallet-hiw-02': {
            title: 'Authorize the Card first',
            text: 'Open the {{appName}} app at the checkout and authorize the Card. Then tap your phone to pay.',
          },
          'wallet-hiw-03': {
            title: 'Pay in 4 installments',
            button: 'Get started',
          },
        },
        launchToast: {
          newUser: {
            title: 'Shop in-store with the {{appName}} Card',
            text: 'Take it home today and pay in 4 interest-free installments.',
          },
          existingUser: {
            title: 'Meet the {{appName}} Card',
            text: 'Now you can pay in 4 interest-free installments in stores, too.',
          },
        },
        preApprovalSuccess: {
          usPaymentTerms: {
            termsPart2: 'installment agreement',
            checkEmail: 'You’ll find your installment agreement in your email.',
          },
        },
        educationCardActivate: {
          title: 'Authorize the Card in your {{appName}} app, every time',
          text: 'Just tap ‘Pay with {{appName}} Card’ in your {{appName}} app to authorize the purchase.',
        },
      },
      addCardSuccess: {
        body: 'Always <b>open the Card from the {{appName}} app</b> to authorize your purchase. Then tap your phone to pay.',
      },
    },
  },
  cards: {
    applePayPaymentSheetAuth: 'AUTHORIZATION FOR 4 PAYMENTS.',
  },
  preApprovals: {
    applePayToolTip: {
      body: 'Tap here to pay your installments with Apple\u00a0Pay.',
    },
    reducer: {
      errors: {
        PRE_APPROVAL_FLOW_FAILURE: {
          chargeback_pending:
            'Your {{appName}} account is on hold while we investigate a chargeback.',
          defaultError: {
            phoneNumber: 'Call us',
          },
        },
      },
    },
    inStoreToolTip: {
      body: 'Tap here to authorize the {{appName}} Card, instead of going directly to your Wallet. Then tap to pay.',
    },
  },
  referral: {
    shareTitle: 'Shop now and pay in 4 interest-free installments with {{appName}}',
  },
  launch: {
    taglines: {
      2: 'Save your favorites and buy them when you’re ready',
    },
  },
  consumer: {
    profileTab: {
      favs: 'Favorites',
    },
  },
  favorites: {
    title: 'Favorites',
    wishlists: {
      defaultProductListName: 'My Favorites',
      favoriteStoreAdded: 'Favorite store added',
      favoriteProductAdded: 'Favorite product added',
      shopFavorites: 'Shop favorites',
      introTooltipCopy:
        'Now you can create lists for your favorite products. Explore them later by tapping on the heart icon above.',
      errors: {
        maxFavoritesReached: 'You have reached the maximum number of favorites.',
        generic: 'It seems you might not be able to favorite a product or store at this time.',
      },
    },
    empty: {
      title: 'No favorites yet',
      subTitleProducts: 'Save your favorite products and find them here later.',
      subTitleStores: 'Save your favorite stores and find them here later.',
    },
    toast: {
      title: 'Added to your favorites',
      'copy-1': 'Find it anytime under ',
      'copy-2-bold': 'Favorites',
    },
    browserToast: {
      title: 'Saved to your favorites',
      'copy-1': 'Want to see it again? Go to ',
      'copy-2-bold': 'Favorites',
    },
    browserTooltip: {
      title: 'Tap the heart on any product to add it to your favorites',
    },
    budgeting: {
      title: 'Plan Your Budget',
      ctaTitle: 'Plan Budget',
      itemsSelected: 'items chosen',
    },
    budgetingTooltip: {
      title:
        'Plan a budget for your favorite things by selecting items and exploring possible payment schedules.',
    },
    budgetingPlanModal: {
      title: 'Plan Your Budget',
      totalAmount: 'List total',
      availableToSpend: 'Pre-approved to spend:',
      currentlyOwe: 'You owe:',
      possiblePaymentSchedule: 'Possible Payment Schedule',
      makePayment: 'Make a payment',
    },
    error: {
      maxReached: 'You’ve reached the maximum number of favorites. Remove one to add another.',
      unableToAdd: 'Sorry, we couldn’t add this to your favorites. Please try again.',
    },
  },
};
