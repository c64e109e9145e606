export const launch = {
  createAnAccount: 'Créer un compte',
  loginInstead: 'Me connecter plutôt',
  register: 'Créer un compte',
  login: 'Me connecter',
  help: 'Aide',
  terms: 'Conditions',
  defaultError: 'Désolé, nous n’avons pas pu vous connecter.',
  postAuthFailed: 'Une erreur est survenue. Veuillez réessayer.',
  taglines: {
    0: {
      0: 'Magasinez maintenant.',
      1: 'Payez plus tard.',
      2: 'Toujours sans intérêts.',
    },
    1: {
      0: 'Magasinez vos marques préférées, ',
      1: 'en ligne et en magasin',
    },
    2: 'Sauvegardez vos favoris, achetez au bon moment',
    3: {
      0: 'Aujourd’hui',
      1: 'Dans 2 semaines',
      2: 'Dans 4 semaines',
      3: 'Dans 6 semaines',
      title: 'Quatre paiements, un toutes les deux semaines',
    },
    footnote: 'Des frais de retard, des critères d’admissibilité et des conditions s’appliquent.',
  },
  tagline: {
    1: 'Magasinez. Payez\u00a0plus\u00a0tard.',
    2: 'Toujours sans intérêts.',
  },
};
