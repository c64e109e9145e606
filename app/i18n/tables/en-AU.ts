export const enAU = {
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
  consumer: {
    flight: {
      profile: {
        ctaRemove: 'See benefits',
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
};
