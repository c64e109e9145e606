/**
 * Reads the product records, which the categories share, from the state.
 */
export const getProductItems = ({ products }: StoreState) => products.items;
