export const locations = {
  storeLocationsList: {
    noStoresMatch:
      'Aucun magasin ne correspond à votre recherche dans les environs. Élargissez la recherche en faisant un zoom arrière sur la carte.',
  },
  storeLocationCardRow: {
    payInStore: 'Payer en magasin',
  },
  storeLocationsModal: {
    nearbyCopy: 'magasins',
  },
  nearbySearch: {
    loading: 'Chargement...',
    searchThisArea: 'Rechercher dans ce secteur',
  },
  reducer: {
    defaultError: 'Désolé, nous n’avons pas pu traiter votre demande',
  },
  inStore: {
    setupCard: {
      title: 'Besoin d’un article aujourd’hui? Utilisez la Carte {{appName}}',
      subtitle: 'Ajoutez la Carte numérique pour magasiner sur place.',
      button: 'Configurer maintenant',
    },
  },
};
