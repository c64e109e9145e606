/*
 * Turns shops, products, categories, offers, branches and banners into resource objects in the
 * manner of JSON:API, with an id, a type, attributes and relationships. The reader supplies the
 * origin for links and pictures, the language for texts, and the country for currency signs and
 * distances. Texts pass through `say`, apart from a banner's title, and picture addresses come
 * from the picture URL helpers. Relationships hold bare references or links to further lists, not
 * the related objects themselves. Nothing is stored here: each call builds its object anew.
 */
import { DAY } from '../durations';
import type { Banner } from './banners';
import { type Branch, kilometresBetween, type Point } from './branches';
import { type Product, type Shop, shopsIn } from './catalogue';
import { type Category, departments, findCategory, newIn, trades } from './categories';
import type { Collection } from './collections';
import { formatPrice, type Reader, type Wording } from './language';
import type { Offer } from './offers';
import { bannerPictureUrl, productPictureUrl, shopPictureUrl } from './pictureUrls';

// The catalogue as the store directory's documents tell it.

export const DIRECTORY = '/api/v1';
/**
 * One fixed time for products and navigation entries, so that their `updated_at` does not differ
 * from call to call.
 */
const UPDATED_AT = '2024-03-01T09:00:00.000Z';
const KM_PER_MILE = 1.609344;

/**
 * Copies just the two fields, so a whole resource can be passed in and its attributes stay behind.
 */
export const referenceTo = ({ type, id }: { type: string; id: string }) => ({ type, id });

/**
 * A link in place of data: the list is left to a further request. The locale travels in the
 * address, so that the answer to it can keep the reader's language.
 */
const related = ({ origin, locale }: Reader, slug: string, list: string) => ({
  links: { related: `${origin}${DIRECTORY}/categories/${slug}/${list}?locale=${locale}` },
});

/**
 * Swaps the sign "¤" for the pound in GB and the dollar elsewhere, so "¤5" becomes "£5" or "$5". A
 * missing text gives null and not undefined, because JSON would drop the key.
 */
const say = (reader: Reader, text?: Wording) =>
  text?.[reader.language].replaceAll('¤', reader.country === 'GB' ? '£' : '$') ?? null;

/**
 * Without an offer the five offer fields are still there, as null.
 */
export const shopResource = (reader: Reader, shop: Shop) => ({
  id: shop.id,
  type: 'stores',
  attributes: {
    name: shop.name,
    main_image_url: shopPictureUrl(reader.origin, shop, 'cover'),
    featured_image_url: shopPictureUrl(reader.origin, shop, 'featured'),
    new_logo_url: shopPictureUrl(reader.origin, shop, 'logo'),
    shop_url: shop.url,
    has_locations: shop.hasLocations,
    offer_text: say(reader, shop.offer?.text),
    offer_terms: say(reader, shop.offer?.terms),
    offer_url: shop.offer?.url ?? null,
    offer_cta_title: say(reader, shop.offer?.button),
    offer_teaser: say(reader, shop.offer?.teaser),
    merchant_id: shop.merchantId,
  },
});

/** Says which picture a shop shows in a category's row. */
export const joinResource = ({ origin }: Reader, category: Category, shop: Shop) => ({
  id: `${category.id}${shop.id}`,
  type: 'store_categories',
  attributes: {
    store_id: Number(shop.id),
    category_id: Number(category.id),
    main_image_url: shopPictureUrl(origin, shop, 'strip'),
    featured_image_url: shopPictureUrl(origin, shop, 'featured'),
  },
});

/**
 * The references take their type from the caller, since the same trades appear both as categories
 * and as navigation entries. That works because both resources use the category's own id; give one
 * of them another id and these references no longer match.
 */
const childrenOf = ({ id }: Category, type: string) => ({
  data: trades.filter(({ parentId }) => parentId === id).map((trade) => ({ type, id: trade.id })),
});

/**
 * Shared by a category and its navigation entry, so both lead to the same two lists.
 */
const shopLinks = (reader: Reader, { slug }: Category) => ({
  stores: related(reader, slug, 'stores'),
  featured_stores: related(reader, slug, 'featured_stores'),
});

/**
 * Stands as the page description of every category except the first department.
 */
const smallPrint: Wording = {
  en: 'Prices, offers and delivery are set by each store, and may change without notice.',
  fr: 'Chaque magasin fixe ses prix, ses offres et ses conditions de livraison, qui peuvent changer sans préavis.',
};

/**
 * This text carries HTML, unlike the small print, and belongs to whichever department comes first
 * in the list.
 */
const fashionDescription: Wording = {
  en: '<p>Wear it <b>now</b>, pay in four.</p>',
  fr: '<p>Portez-le <b>maintenant</b>, payez en quatre versements.</p>',
};

/**
 * `newIn` and the first department are recognised by identity, so pass the category object from
 * the lists: a copy would lose its highlight or its own description.
 */
export const categoryResource = (reader: Reader, category: Category) => ({
  id: category.id,
  type: 'categories',
  attributes: {
    name: say(reader, category.name),
    slug: category.slug,
    parent_id: category.parentId,
    highlighted: category === newIn,
    position: category.position,
    page_description: say(reader, category === departments[0] ? fashionDescription : smallPrint),
  },
  relationships: { ...shopLinks(reader, category), children: childrenOf(category, 'categories') },
});

/** It has its category's id, so that the category's banners show on its page. */
export const navigationResource = (reader: Reader, category: Category) => ({
  id: category.id,
  type: 'navigation_items',
  attributes: {
    title: say(reader, category.name),
    slug: category.slug,
    bold: category === newIn,
    row: category.position,
    category_id: Number(category.id),
    link: null,
    parent_id: category.parentId && Number(category.parentId),
    color: category === newIn ? { name: 'Berry', hex_code: '#C22F5C' } : { name: '', hex_code: '' },
    updated_at: UPDATED_AT,
  },
  relationships: {
    ...shopLinks(reader, category),
    sub_navigation_items: childrenOf(category, 'navigation_items'),
  },
});

/** The one entry of the navigation that leads to a page instead of a category. */
export const navigationLinkResource = (reader: Reader) => ({
  id: '99',
  type: 'navigation_items',
  attributes: {
    title: say(reader, { en: 'Bookshop of the Month', fr: 'Librairie du mois' }),
    slug: 'bookshop-of-the-month',
    bold: false,
    row: departments.length + 1,
    category_id: null,
    link: firstShopUrl(reader, 'books'),
    parent_id: null,
    color: { name: '', hex_code: '' },
    updated_at: UPDATED_AT,
  },
  relationships: { sub_navigation_items: { data: [] } },
});

/**
 * Money is held in whole cents: 1999 becomes "19.99" in `price`, without a sign, while
 * `price_formatted` follows the reader. When there is no former price, `original_price_formatted`
 * passes on the empty value itself and does not call `formatPrice`.
 */
export const productResource = (reader: Reader, product: Product) => ({
  id: product.id,
  type: 'products',
  attributes: {
    id: product.id,
    name: say(reader, product.name),
    version: '1',
    link_to_merchant: product.url,
    merchant_logo_url: shopPictureUrl(reader.origin, product.shop, 'logo'),
    new_merchant_logo_url: shopPictureUrl(reader.origin, product.shop, 'logo'),
    price: (product.cents / 100).toFixed(2),
    price_formatted: formatPrice(product.cents, reader),
    original_price_formatted: product.formerCents && formatPrice(product.formerCents, reader),
    in_stock: product.isInStock,
    store_id: Number(product.shop.id),
    updated_at: UPDATED_AT,
    main_image_url: productPictureUrl(reader.origin, product),
    merchant_name: product.shop.name,
    merchant_id: product.shop.merchantId,
  },
});

/**
 * A collection goes out with the type of a category, told apart by `is_collection`. The caller
 * numbers the collections, and the one at position 1 is highlighted. Products are given as
 * references in the order received, next to a link to the list.
 */
export const collectionResource = (
  reader: Reader,
  { id, slug, name, description }: Collection,
  position: number,
  products: Product[],
) => ({
  id,
  type: 'categories',
  attributes: {
    name: say(reader, name),
    slug,
    parent_id: null,
    meta_title: say(reader, name),
    meta_description: say(reader, description),
    page_title: say(reader, name),
    page_description: say(reader, description),
    highlighted: position === 1,
    position,
    banner_image_url: null,
    is_collection: true,
  },
  relationships: {
    top_products: {
      ...related(reader, slug, 'products'),
      data: products.map((product) => ({ type: 'products', id: product.id })),
    },
  },
});

/**
 * The dates are counted from the moment of the call, so an offer has always run for 7 days and has
 * 21 left. `exclusive` is not stored on the offer: it follows from whether the offer has a button.
 */
export const offerResource = (reader: Reader, shop: Shop, offer: Offer) => ({
  id: offer.id,
  type: 'offers',
  attributes: {
    teaser: say(reader, offer.teaser),
    text: say(reader, offer.text),
    amount: offer.amount.toFixed(2),
    exclusive: offer.button !== undefined,
    in_store: shop.hasLocations,
    online: true,
    terms: say(reader, offer.terms),
    url: offer.url,
    store_id: Number(shop.id),
    starts_at: new Date(Date.now() - 7 * DAY).toISOString(),
    ends_at: new Date(Date.now() + 21 * DAY).toISOString(),
  },
});

/**
 * The number of decimals depends on the distance after conversion. At 1.2 kilometres a US reader
 * gets "0.75mi", being below one mile, and a reader in a country with kilometres gets "1.2km".
 */
export function branchResource({ country }: Reader, branch: Branch, from: Point) {
  const kilometres = kilometresBetween(from, branch);
  const isInMiles = country === 'US' || country === 'GB';
  const distance = isInMiles ? kilometres / KM_PER_MILE : kilometres;
  return {
    id: branch.id,
    type: 'locations',
    attributes: {
      full_address: branch.address,
      latitude: branch.latitude,
      longitude: branch.longitude,
      distance_to_user: `${distance.toFixed(distance < 1 ? 2 : 1)}${isInMiles ? 'mi' : 'km'}`,
    },
    relationships: { store: { data: { type: 'stores', id: branch.shop.id } } },
  };
}

/**
 * The line break that splits the title in the picture becomes a space here; `replace` with a
 * string changes the first one alone. The address is null for a banner that does not lead to a
 * shop.
 */
export const bannerResource = (reader: Reader, banner: Banner) => ({
  id: banner.id,
  type: 'promotional_events',
  attributes: {
    title: banner.title[reader.language].replace('\n', ' '),
    url: banner.leadsToShop ? firstShopUrl(reader, banner.category) : null,
    mobile_image_url: bannerPictureUrl(reader, banner),
    display_category_ids: banner.shownOn.map((slug) => findCategory(slug)?.id),
    display_on_home_page: banner.isOnHome ?? false,
  },
  relationships: {
    category: { data: { type: 'categories', id: findCategory(banner.category)?.id } },
  },
});

/**
 * Depends on the reader's country, as the shops are those listed there for the category. An
 * unknown slug or an empty list gives undefined, and JSON then leaves the key out.
 */
function firstShopUrl({ country }: Reader, slug: string) {
  const category = findCategory(slug);
  return category && shopsIn(country, category)[0]?.url;
}
