import { LOCAL_HOST } from '../../services/request/addresses';
import { addProtocolIfNotPresent } from '../../services/request/urlHelpers';
import type { Relationship, Resource } from './documents';
import type { CategoryRecord, CategoryStoreJoin } from './records';

const referencesOf = (relationship?: Relationship) => [relationship?.data ?? []].flat();

/** An emulator reaches a local store directory under another name. */
const linkOf = (relationship?: Relationship) =>
  relationship?.links?.related?.replace('localhost', LOCAL_HOST);

function commonFields({ id, type, attributes, relationships }: Resource) {
  const { stores, featured_stores, top_stores, top_store_categories } = relationships ?? {};
  return {
    id,
    type,
    slug: attributes?.slug,
    featuredStoresUrl: featured_stores ? linkOf(featured_stores) : null,
    storeIds: [],
    stores: referencesOf(stores),
    topStores: referencesOf(top_stores),
    topStoresCategories: referencesOf(top_store_categories),
  };
}

export function shapeCategory(resource: Resource): CategoryRecord {
  const { attributes, relationships } = resource;
  return {
    ...commonFields(resource),
    name: attributes?.name,
    highlighted: attributes?.highlighted,
    position: attributes?.position,
    storesUrl: linkOf(relationships?.stores),
    children: referencesOf(relationships?.children),
    pageDescription: attributes?.page_description || null,
  };
}

export function shapeNavigationItem(resource: Resource): CategoryRecord {
  const { attributes, relationships } = resource;
  return {
    ...commonFields(resource),
    name: attributes?.title,
    highlighted: attributes?.bold,
    position: attributes?.row,
    storesUrl: linkOf(relationships?.stores) ?? '',
    children: referencesOf(relationships?.sub_navigation_items),
    isLink: !attributes?.category_id,
    link: attributes?.link,
    parentId: attributes?.parent_id,
    color: attributes?.color?.name ? attributes.color.hex_code : null,
    updatedAt: attributes?.updated_at,
  };
}

export const shapeCategoryOrNavigationItem = (resource: Resource) =>
  resource.type === 'categories' ? shapeCategory(resource) : shapeNavigationItem(resource);

export const shapeCategoryStoreJoin = ({ id, attributes }: Resource): CategoryStoreJoin => ({
  id,
  storeId: String(attributes?.store_id ?? ''),
  categoryId: String(attributes?.category_id ?? ''),
  mainImage: addProtocolIfNotPresent(attributes?.main_image_url),
  featuredImage: addProtocolIfNotPresent(attributes?.featured_image_url),
});
