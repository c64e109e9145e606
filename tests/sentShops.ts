import type { Resource } from '../app/shop/store/documents';

/** A store as the store directory sends it. */
export const sentStore = (id: string, attributes: object = {}): Resource => ({
  id,
  type: 'stores',
  attributes: {
    name: `Store ${id}`,
    main_image_url: `//images.example/${id}.png`,
    shop_url: `https://www.store-${id}.example/`,
    merchant_id: 1000 + Number(id),
    ...attributes,
  },
});

/** A page of stores with these ids. */
export const sentStores = (ids: string, more: object = {}) => ({
  data: ids
    .split(' ')
    .filter(Boolean)
    .map((id) => sentStore(id)),
  ...more,
});
