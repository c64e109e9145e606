export const loyaltyV2 = {
  title: 'Récompenses Vimro',
  featuredOffers: {
    title: 'Offres en vedette',
    subTitle: 'Accumulez des points et débloquez des offres Vimro exclusives.',
  },
  status: {
    points: '{{points}} points',
  },
  offers: {
    expired: 'Expiré le {{date}}',
    pointsShort: 'points',
    selectOffers: {
      title: 'Choisissez des offres',
    },
  },
};
