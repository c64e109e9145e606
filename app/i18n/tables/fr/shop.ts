export const shop = {
  categories: {
    viewAll: 'Tout voir',
  },
  offer: {
    defaultOfferModalButton: 'Magasiner',
  },
  productCollection: {
    productCollectionCategoryTitle: 'Magasinez nos collections',
  },
};
