export const enCA = {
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
  },
  referral: {
    shareTitle: 'Shop now and pay in 4 interest-free installments with {{appName}}',
  },
  launch: {
    taglines: {
      1: {
        1: 'online and in stores across Canada',
      },
    },
  },
};
