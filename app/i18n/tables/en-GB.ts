export const enGB = {
  launch: {
    taglines: {
      1: {
        1: 'all in one app',
      },
    },
  },
  POS: {
    card: {
      tolvenarCard: {
        setupComplete: {
          phone: {
            title: 'Your Card is ready. Shop today, pay over time',
          },
        },
      },
    },
  },
  consumer: {
    flight: {
      eligibilityCriteria: {
        subheading: 'Collect points when you shop with {{appName}}.',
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
    message: '',
  },
  loyaltyV2: {
    hubTutorial: {
      offers: {
        offerText: '£{{value}} off any store on {{appName}}',
      },
    },
  },
  favorites: {
    wishlists: {
      totalPrice: 'Total cost: £{{price}}',
      listNamingSuggestions: {
        name0: 'Birthday',
        name1: 'Christmas',
        name2: 'Anniversary',
        name3: 'Exercise',
      },
    },
  },
};
