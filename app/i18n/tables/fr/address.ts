/**
 * Contains the French text for finding an address by search or typing it in by hand. The search
 * and fetch errors are separate because looking for matches and loading a chosen address can fail
 * independently; the second also suggests picking another address. The validator text tells users
 * that post office boxes are refused.
 */
export const address = {
  searching: 'Recherche...',
  noMatchesFound: 'Aucun résultat',
  searchInput: {
    placeholder: 'Commencez à taper votre adresse',
  },
  blueLink: {
    manual: 'Entrer l’adresse manuellement',
    search: 'Rechercher une adresse',
  },
  searchContainer: {
    errors: {
      search: 'Désolé, nous n’avons pas pu rechercher cette adresse. Veuillez réessayer.',
      fetch:
        'Désolé, nous n’avons pas pu charger cette adresse. Veuillez réessayer ou en choisir une autre.',
    },
  },
  validator: {
    description: 'Désolé, nous n’acceptons pas les cases postales',
  },
};
