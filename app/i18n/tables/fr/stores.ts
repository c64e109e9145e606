export const stores = {
  inStoreBadge: 'En magasin',
  commissionLabel: '{{appName}} peut recevoir une commission.',
  directory: {
    featuredStoresTab: 'Tous les magasins',
    inStoreTab: 'En magasin',
  },
  grid: {
    topProducts: 'Produits populaires',
    stores: 'Magasins',
    noResults: 'Aucun résultat.',
    sortPickerTitle: 'Trier par',
    sortRelevanceOptionLabel: 'Pertinence',
    sortNewestOptionLabel: 'Plus récents',
    sortMostPopularOptionLabel: 'Plus populaires',
    offerFilterTitle: 'Offres',
    instoreFilterTitle: 'En magasin',
    instoreMapButton: 'Carte des magasins',
    filterResetButton: 'Réinitialiser',
  },
  detail: {
    back: 'Recherche',
    title: '1 résultat',
  },
  offer: {
    visitSite: 'Visiter le site',
  },
  inStoreMap: {
    // After a number, or a number and a shop's name.
    inStoreLocationNearby: 'à proximité',
    location: 'point de vente',
    locations: 'points de vente',
  },
  featuresStores: {
    getItNow: 'En profiter',
    learnMore: 'En savoir plus',
  },
  offerBadge: {
    default: 'Voir l’offre',
  },
  products: {
    seeMore: 'En voir plus chez {{merchantName}}',
  },
};
