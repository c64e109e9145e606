export const loyalty = {
  title: 'Récompenses Vimro',
  shortTitle: 'Vimro',
  reducer: {
    'loyalty/LOYALTY_STATUS_FAILURE': {
      FORBIDDEN: 'Les Récompenses Vimro ne sont pas encore offertes pour votre compte.',
      NOT_FOUND: 'Nous n’avons pas trouvé votre adhésion aux Récompenses Vimro.',
      defaultError: 'Désolé, nous n’avons pas pu charger vos récompenses. Veuillez réessayer.',
    },
    'loyalty/GET_CONSUMER_TIER_FAILURE': {
      FORBIDDEN: 'Les Récompenses Vimro ne sont pas encore offertes pour votre compte.',
      NOT_FOUND: 'Nous n’avons pas trouvé votre niveau des Récompenses Vimro.',
      defaultError: 'Désolé, nous n’avons pas pu charger votre niveau. Veuillez réessayer.',
    },
  },
};
