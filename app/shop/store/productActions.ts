/*
 * Builds the actions for listing a category's products and for marking a product as a favourite.
 * The favourite is made here with the current time, so the reducer can show it without waiting for
 * an answer.
 */
import { now } from '../../platform/clock';
import type { CategoryRecord, ProductRecord } from './records';

export const LIST_CATEGORY_PRODUCTS_REQUEST = 'products/LIST_CATEGORY_PRODUCTS_REQUEST';
export const LIST_CATEGORY_PRODUCTS_SUCCESS = 'products/LIST_CATEGORY_PRODUCTS_SUCCESS';
export const LIST_CATEGORY_PRODUCTS_FAILURE = 'products/LIST_CATEGORY_PRODUCTS_FAILURE';
export const UPDATE_PRODUCT_FAVORITE = 'products/UPDATE_PRODUCT_FAVORITE';

export const listCategoryProducts = (category: CategoryRecord) =>
  ({ type: LIST_CATEGORY_PRODUCTS_REQUEST, category }) as const;

/** The product now sits in this wishlist. */
export function updateProductFavorite(entity: ProductRecord, collectionId?: string) {
  // The favourite refers to the product by `id` alone, while the payload carries it whole, for a
  // state that may not hold it yet.
  const { id } = entity;
  const type = 'PRODUCT';
  const favorite = {
    type,
    createdAt: new Date(now()).toISOString(),
    collectionId,
    entity: { id },
  } as const;
  return {
    type: UPDATE_PRODUCT_FAVORITE,
    payload: { id, entity, type, collectionId },
    favorite,
  } as const;
}
