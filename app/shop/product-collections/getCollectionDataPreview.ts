/*
 * Joins the collections of a reply with its products into flat records, so a consumer need not
 * look products up by id.
 */
import type { CollectionCategory, CollectionProduct } from '../../services/typed/calls/collections';

export interface ProductCollectionRecord {
  id: string;
  title: string;
  description: string;
  position: number;
  productIds: readonly string[];
  /** In the order of the reply's products, not of `productIds`. */
  products: readonly CollectionProduct[];
}

interface Reply {
  data: readonly CollectionCategory[];
  included?: readonly CollectionProduct[];
}

export const getCollectionDataPreview = ({ data, included = [] }: Reply) =>
  data.map(({ id, attributes, relationships }): ProductCollectionRecord => {
    // An id without a product in `included` stays in `productIds` but adds nothing to `products`:
    // ids 1, 2, 3 with only 3 and 1 included give two products.
    const productIds = relationships.top_products.data.map((product) => product.id);
    return {
      id,
      title: attributes.meta_title,
      description: attributes.meta_description,
      position: attributes.position,
      productIds,
      products: included.filter((product) => productIds.includes(product.id)),
    };
  });
