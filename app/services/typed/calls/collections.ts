/*
 * Describes the call that fetches recommended collections with their products, and builds its
 * sample reply. A collection lists only type and id under top_products, while the full records
 * stand in included, so the two are joined by id. The sample takes the same path: goods become
 * products, collection() turns slices of them into references, and collectionCalls puts both into
 * one body.
 */
import * as z from 'zod';
import { createCall } from '../createCall';
import { success } from '../createScenario';
import { ServerErrorScenario, UnauthorizedErrorScenario } from '../storeDirectoryScenarios';

/**
 * Keys not listed here are dropped on parsing, while a listed key that is missing or of another
 * kind makes the whole reply fail. A nullable field must still be present, as null.
 */
const collectionSchema = z.object({
  id: z.string(),
  type: z.string(),
  attributes: z.object({
    name: z.string(),
    slug: z.string(),
    parent_id: z.string().nullable(),
    /** The title and the description that are shown. */
    meta_title: z.string(),
    meta_description: z.string(),
    page_title: z.string(),
    page_description: z.string(),
    highlighted: z.boolean(),
    position: z.number(),
    banner_image_url: z.string().nullable(),
    is_collection: z.boolean(),
  }),
  relationships: z.object({
    top_products: z.object({
      links: z.object({ related: z.string() }),
      data: z.array(z.object({ type: z.string(), id: z.string() })),
    }),
  }),
});

const productSchema = z.object({
  id: z.string(),
  type: z.string(),
  attributes: z.object({
    id: z.string(),
    name: z.string(),
    version: z.string(),
    link_to_merchant: z.string(),
    merchant_logo_url: z.string(),
    new_merchant_logo_url: z.string(),
    price: z.string(),
    price_formatted: z.string().nullable(),
    original_price_formatted: z.string().nullable(),
    in_stock: z.boolean(),
    store_id: z.number(),
    updated_at: z.string(),
    main_image_url: z.string(),
    merchant_name: z.string(),
    merchant_id: z.number(),
  }),
});

/**
 * included may be absent, and nothing here checks that an id in top_products has its record there,
 * so a lookup has to cope with both.
 */
export const collectionsSchema = z.object({
  data: z.array(collectionSchema),
  included: z.array(productSchema).optional(),
});

export type CollectionCategory = z.output<typeof collectionSchema>;
export type CollectionProduct = z.output<typeof productSchema>;

const shop = 'https://www.linen-lane.example';
const goods: [name: string, price: string, formerPrice?: string][] = [
  ['Linen shirt', '79.00'],
  ['Canvas sneakers', '64.00', '89.00'],
  ['Straw hat', '35.00'],
  ['Denim jacket', '119.00', '149.00'],
  ['Leather belt', '45.00'],
  ['Wrap dress', '99.00'],
  ['Weekend bag', '139.00', '179.00'],
  ['Sunglasses', '59.00'],
  ['Wool throw', '89.00'],
  ['Table lamp', '74.00', '95.00'],
  ['Stoneware vase', '39.00'],
  ['Picnic basket', '69.00'],
];

/**
 * At place 1, Canvas sneakers become sample-product-2 with price 64.00, price_formatted $64.00 and
 * original_price_formatted $89.00. Without a former price, as for the Linen shirt, the last is
 * null.
 */
const products = goods.map(([name, price, formerPrice], place): CollectionProduct => {
  const id = `sample-product-${place + 1}`;
  return {
    id,
    type: 'products',
    attributes: {
      id,
      name,
      version: '1',
      link_to_merchant: `${shop}/products/${id}`,
      merchant_logo_url: `${shop}/logo.png`,
      new_merchant_logo_url: `${shop}/logo.png`,
      price,
      price_formatted: `$${price}`,
      original_price_formatted: formerPrice ? `$${formerPrice}` : null,
      in_stock: name !== 'Straw hat',
      store_id: 501,
      updated_at: '2021-03-08T21:45:59.000Z',
      main_image_url: `${shop}/products/${id}.png`,
      merchant_name: 'Linen Lane',
      merchant_id: 30501,
    },
  };
});

function collection(
  id: string,
  name: string,
  position: number,
  topProducts: CollectionProduct[],
): CollectionCategory {
  // "Summer wardrobe" gives summer-wardrobe, which also goes into the related link below.
  const slug = name.toLowerCase().replaceAll(' ', '-');
  const description = `Our picks: ${name.toLowerCase()}.`;
  return {
    id,
    type: 'categories',
    attributes: {
      name,
      slug,
      parent_id: null,
      meta_title: name,
      meta_description: description,
      page_title: name,
      page_description: description,
      highlighted: position === 1,
      position,
      banner_image_url: null,
      is_collection: true,
    },
    relationships: {
      top_products: {
        links: { related: `https://stores.tolvenar.example/api/v1/categories/${slug}/products` },
        data: topProducts.map(({ type, id }) => ({ type, id })),
      },
    },
  };
}

/**
 * slice(0, 8) holds products 1 to 8, slice(7) holds 8 to 12 and slice(3, 8) holds 4 to 8, so
 * sample-product-8 is in three collections but once in included. "Coming soon" covers the empty
 * list, two collections share position 2, and only position 1 is highlighted.
 */
export const collectionCalls = {
  getRecommendedCollection: createCall({
    name: 'Get Recommended Collection',
    url: 'collections/recommended',
    method: 'GET',
    urlQuerySchema: z.object({ include: z.tuple([z.literal('top_products')]) }),
    scenarios: [
      success(collectionsSchema, 200, {
        data: [
          collection('801', 'Summer wardrobe', 1, products.slice(0, 8)),
          collection('802', 'Slow Sundays', 2, products.slice(7)),
          collection('803', 'City break', 2, products.slice(3, 8)),
          collection('804', 'Coming soon', 3, []),
        ],
        included: products,
      }),
      UnauthorizedErrorScenario,
      ServerErrorScenario,
    ],
  }),
};
