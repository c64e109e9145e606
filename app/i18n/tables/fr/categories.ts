/**
 * Gives the French labels for browsing shop categories, where `row` takes the category's name
 * after a no-break space and colon.
 */
export const categories = {
  list: 'Toutes les catégories',
  menu: 'Parcourir les catégories',
  row: 'Tout voir\u00a0: {{categoryName}}',
  shop: 'Magasiner',
};
