/*
 * Opens the product collection's modal with four fields of a record, leaving `id` and `position`
 * behind.
 */
import type { NavigationOf } from '../../base/navigation/table';
import type { ProductCollectionRecord } from './getCollectionDataPreview';

export const navigateToProductCollection = (
  navigation: NavigationOf,
  { title, description, products, productIds }: ProductCollectionRecord,
) => navigation.navigate('productCollectionModal', { title, description, products, productIds });
