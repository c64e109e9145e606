export const enGB = {
  launch: {
    taglines: {
      1: {
        1: 'all in one app',
      },
    },
  },
  auth: {
    reducer: {
      'auth/LOGIN_ERROR': {
        email_exists_in_another_region:
          'This email is associated with a {{appName}} account in another country. Please create a new account with a different email.',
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
  register: {
    reducer: {
      errors: {
        REGISTER_ERROR: {
          conflict:
            'This email already belongs to a {{appName}} account. Log in instead, or use a different email.',
          existing_phone_number:
            'This mobile number already belongs to a {{appName}} account. Log in instead, or use a different number.',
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
