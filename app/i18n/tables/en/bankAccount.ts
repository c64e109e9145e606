export const bankAccount = {
  addBank: {
    header: 'Add a checking account',
    subheader:
      'Link your checking account to pay for your orders. For some payments we check that there’s enough money in the account.',
    notes: {
      heading: 'Before you start',
      'note-1': 'You can only link checking accounts.',
      'note-2': {
        note: 'Please don’t link a savings account. ',
        warning: 'Savings and other non-transaction accounts won’t work.',
      },
      'note-3': {
        one: 'You can use it for orders in {{currencies}}. Other currencies aren’t supported.',
        other: 'You can use it for orders in these currencies: {{currencies}}.',
      },
    },
    disclaimer: {
      'copy-1': 'By continuing, you agree to the ',
      'link-1': 'Payment Authorization Terms',
      'copy-2': ' and the ',
      'link-2': 'Privacy Policy',
      'copy-3': ', and to the use of an outside service that connects {{appName}} to your bank.',
    },
    cta: 'Continue',
  },
  accountSelect: {
    header: 'Select an account',
    accountMask: '••••',
    invalidAccounts: {
      one: '{{count}} account can’t be linked because it isn’t a checking account.',
      other: '{{count}} accounts can’t be linked because they aren’t checking accounts.',
    },
    linkedSelfAccounts: 'Already linked to your {{appName}} account.',
    linkedOtherAccounts:
      'Already used by two other {{appName}} accounts. Remove it from one of them first.',
    cta: 'Link checking account',
  },
  bankAccountListItem: {
    bankAccountDelete: 'Delete',
    bankAccountInteraction: {
      preferred: 'Preferred',
    },
    disclaimer: {
      'copy-1':
        'By confirming, you allow {{appName}} to take this payment from your checking account ending in {{bankAccountEnding}}, under the ',
      'link-1': 'Payment Authorization Terms',
    },
  },
  success: {
    accountSelect: {
      header: 'Account linked',
      accountDetail: '{{bank}} •••• {{accountNumber}}',
      message: ' is now a linked payment method.',
      note: {
        heading: 'Good to know',
        description:
          'Payments from a checking account take longer to process. Keep enough money in your account for ',
        duration: 'up to 5 business days.',
      },
      cta: 'Close',
    },
  },
  error: {
    eligibility: {
      header: 'You can’t add a checking account yet',
      subheader:
        'Check whether your saved card expires in the next two months. If it does, update it and try again.',
      steps: {
        header: 'Is your card up to date?',
        'step-1':
          'Then your {{appName}} account may not be eligible for checking accounts at the moment.',
      },
      'cta-1': 'Add a debit or credit card',
    },
    addBank: {
      header: 'Something went wrong',
      subheader:
        'The service that links checking accounts ran into a problem. Please try again later.',
      'cta-1': 'Close',
    },
    accountSelect: {
      generic: {
        header: 'Something went wrong',
        subheader:
          'The service that links checking accounts ran into a problem. Please try again later.',
      },
      noAccounts: {
        header: 'No eligible account',
        subheader: 'We couldn’t find a checking account that you can link.',
        'copy-1': 'Try another bank, or use a different payment method.',
      },
      'cta-1': 'Try again',
      'cta-2': 'Link my bank later',
    },
  },
};
