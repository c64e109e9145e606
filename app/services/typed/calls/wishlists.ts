/*
 * Describes the calls that list, create, rename and delete wishlists and that add products to them
 * or remove them. A list's id travels in the path as listId, and the locale goes in the query of a
 * GET or in the body of the other methods. The mobile client picks the region by finding
 * "favorite" in the path, so each url here has to keep that word.
 */
import * as z from 'zod';
import { createCall } from '../createCall';
import { createScenario, success } from '../createScenario';
import { UnauthorizedErrorScenario } from '../UnauthorizedErrorScenario';

/**
 * Here the amount is a number, such as 59.95, and not a text as in the card calls. Each part may
 * be null on its own, so formattedPrice can be missing while amount is known.
 */
const priceSchema = z.object({
  amount: z.number().nullable(),
  currencyCode: z.string().nullable(),
  formattedPrice: z.string().nullable(),
});

/**
 * Most unknown values come as null, but shopName is the reverse: the key may be absent, and null
 * fails the schema.
 */
export const favoriteProductEntitySchema = z.object({
  id: z.string(),
  name: z.string().nullable(),
  url: z.string(),
  /** May lack its scheme. */
  imageUrl: z.string().nullable(),
  price: priceSchema,
  /** Before a reduction. */
  originalPrice: priceSchema,
  merchantId: z.string().nullable(),
  shopId: z.string().nullable(),
  shopImageUrl: z.string().nullable(),
  shopLogoUrl: z.string().nullable(),
  availability: z.string().nullable(),
  shopName: z.string().optional(),
});

/**
 * The literal is strict for the whole list: a single favourite of another type makes the array
 * fail, and with it the success scenario of the reply.
 */
export const favoriteProductSchema = z.object({
  createdAt: z.string(),
  type: z.literal('PRODUCT'),
  collectionId: z.string(),
  entity: favoriteProductEntitySchema,
});

/**
 * totalPrice is a bare number without a currency, unlike the price of a product.
 */
export const productWishlistSchema = z.object({
  id: z.string(),
  /** The default list may have none. */
  name: z.string().nullable(),
  totalPrice: z.number(),
  count: z.number(),
  isDefault: z.boolean(),
  createdAt: z.string(),
  updatedAt: z.string(),
});
export type WishlistRecord = z.output<typeof productWishlistSchema>;

/**
 * Serves as the query of the two GET calls and as the body when a list is deleted.
 */
const inLocale = z.object({ locale: z.string() });
/**
 * The key must be spelled like ":listId" in the url, since the client looks the value up by that
 * name and then leaves it out of query and body.
 */
const ofList = z.object({ listId: z.string() });
const named = z.object({ name: z.string(), locale: z.string() });

/**
 * A price that is not known is an object of three nulls, because the schema does not accept null
 * for the price itself.
 */
const noPrice = { amount: null, currencyCode: null, formattedPrice: null };
/**
 * Fits the sample list below: its collectionId is that list's id, and its 59.95 is the total of a
 * list that counts one product.
 */
const product: z.input<typeof favoriteProductSchema> = {
  createdAt: '2021-03-08T21:45:59.927Z',
  type: 'PRODUCT',
  collectionId: 'list-1',
  entity: {
    id: 'product-1',
    name: 'Rain boots',
    url: 'https://boots.example/rain',
    imageUrl: null,
    price: { amount: 59.95, currencyCode: 'AUD', formattedPrice: '$59.95' },
    originalPrice: noPrice,
    merchantId: null,
    shopId: '872',
    shopImageUrl: null,
    shopLogoUrl: null,
    availability: 'in stock',
    shopName: 'Boots & More',
  },
};
const wishlist: WishlistRecord = {
  id: 'list-1',
  name: 'Winter',
  totalPrice: 59.95,
  count: 1,
  isDefault: true,
  createdAt: '2021-03-08T21:45:59.927Z',
  updatedAt: '2021-03-08T21:45:59.927Z',
};

/**
 * Pairs the normal reply, which must have status 200, with the refusal that all calls here share.
 * A call with further failures spreads the pair and adds its own, as postProductFavorite does.
 */
const answers = <Schema extends z.ZodType>(schema: Schema, body: z.input<Schema>) =>
  [success(schema, 200, body), UnauthorizedErrorScenario] as const;

/**
 * The mobile client spreads these calls into one record with the card and rewards calls, so a name
 * used twice would replace the earlier call. Deleting list-1 with locale en-AU sends
 * {"locale":"en-AU"} to favorite/v1/collection/list-1. Both deletions accept any body with status
 * 200, even the plain text OK.
 */
export const wishlistCalls = {
  getFavoriteProductLists: createCall({
    name: 'Get Favourite Product Wishlists',
    url: 'favorite/v1/collection',
    method: 'GET',
    urlQuerySchema: inLocale,
    scenarios: answers(z.object({ data: z.array(productWishlistSchema) }), { data: [wishlist] }),
  }),
  getFavoriteProductWishlistItems: createCall({
    name: 'Get Favourite Product Wishlist',
    url: 'favorite/v1/collection/:listId/favorite',
    method: 'GET',
    urlParamSchema: ofList,
    urlQuerySchema: inLocale,
    scenarios: answers(z.object({ data: z.array(favoriteProductSchema) }), { data: [product] }),
  }),
  postProductWishlist: createCall({
    name: 'Post Product Wishlist',
    url: 'favorite/v1/collection',
    method: 'POST',
    requestSchema: named,
    scenarios: answers(productWishlistSchema, wishlist),
  }),
  patchProductWishlist: createCall({
    name: 'Patch Product Wishlist',
    url: 'favorite/v1/collection/:listId',
    method: 'PATCH',
    urlParamSchema: ofList,
    requestSchema: named,
    scenarios: answers(productWishlistSchema, wishlist),
  }),
  deleteProductWishlist: createCall({
    name: 'Delete Product Wishlist',
    url: 'favorite/v1/collection/:listId',
    method: 'DELETE',
    urlParamSchema: ofList,
    requestSchema: inLocale,
    scenarios: answers(z.unknown(), {}),
  }),
  postProductFavorite: createCall({
    name: 'Post Product Favourites',
    url: 'favorite/v1/collection/:listId/favorite',
    method: 'POST',
    urlParamSchema: ofList,
    requestSchema: z.object({
      type: z.literal('PRODUCT'),
      locale: z.string(),
      /** The product by its id, or by the shop and the page on which it was found. */
      attributes: z.object({
        id: z.string().optional(),
        shopId: z.union([z.string(), z.number()]).optional(),
        url: z.string().optional(),
        /** The page itself, compressed with gzip, in base64. */
        html: z.string().optional(),
      }),
    }),
    scenarios: [
      ...answers(z.object({ data: favoriteProductSchema }), { data: product }),
      createScenario({
        name: 'Error Response - Favorites Limit Reached',
        schema: z.object({
          metadata: z.object({ limit: z.number().nullable() }),
          id: z.literal('MAX_NUM_FAVORITES'),
          message: z.string(),
        }),
        response: {
          status: 409,
          body: {
            metadata: { limit: 200 },
            id: 'MAX_NUM_FAVORITES',
            message: 'Maximum number of favorites reached.',
          },
        },
      }),
    ],
  }),
  deleteFavoriteProductFromWishlist: createCall({
    name: 'Delete Favourite Product From Wishlist',
    url: 'favorite/v1/collection/:listId/favorite',
    method: 'DELETE',
    urlParamSchema: ofList,
    requestSchema: z.object({
      type: z.literal('PRODUCT'),
      locale: z.string(),
      attributes: z.object({ id: z.string() }),
    }),
    scenarios: answers(z.unknown(), 'OK'),
  }),
};
