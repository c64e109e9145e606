/**
 * Gives the English labels for shop categories, the default offer button and the collections
 * heading.
 */
export const shop = {
  categories: {
    viewAll: 'View all',
  },
  offer: {
    defaultOfferModalButton: 'Shop now',
  },
  productCollection: {
    productCollectionCategoryTitle: 'Shop our collections',
  },
};
