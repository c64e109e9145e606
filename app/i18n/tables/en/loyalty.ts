export const loyalty = {
  title: 'Vimro Rewards',
  shortTitle: 'Vimro',
  reducer: {
    'loyalty/LOYALTY_STATUS_FAILURE': {
      FORBIDDEN: 'Vimro Rewards isn’t available for your account yet.',
      NOT_FOUND: 'We couldn’t find your Vimro Rewards membership.',
      defaultError: 'Sorry, we couldn’t load your rewards. Please try again.',
    },
    'loyalty/GET_CONSUMER_TIER_FAILURE': {
      FORBIDDEN: 'Vimro Rewards isn’t available for your account yet.',
      NOT_FOUND: 'We couldn’t find your Vimro Rewards tier.',
      defaultError: 'Sorry, we couldn’t load your tier. Please try again.',
    },
  },
};
