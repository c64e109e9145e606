export const categories = {
  list: 'All categories',
  menu: 'Browse Categories',
  row: 'All {{categoryName}}',
  shop: 'Shop',
};
