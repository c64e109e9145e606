export const enNZ = {
  POS: {
    card: {
      tolvenarCard: {
        educationCardActivate: {
          button: 'Get started',
        },
      },
      orderDeclined: {
        error: {
          OPEN_TO_BUY_NOT_FOUND: {
            text: 'Your order didn’t go through. Please authorise the {{appName}} Card and try again.',
            label: 'Authorise & try again',
          },
          OPEN_TO_BUY_EXPIRED: {
            text: 'Transaction timed out. Please re-authorise the {{appName}} Card and try again.',
            label: 'Authorise now',
          },
        },
      },
    },
  },
  launch: {
    taglines: {
      0: {
        2: 'Never pay interest.',
      },
    },
  },
  preApprovals: {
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
    header: 'Invite a friend, get {{advocatePromo}}',
    shareText:
      'Invite your friends to {{appName}}. They get {{friendPromo}} off their first order, and you get {{advocatePromo}} once they’ve shopped. ',
  },
};
