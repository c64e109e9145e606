/*
 * Builds the reply bodies for favourites and wishlists from the shelf's records. The type of a
 * favourite decides between a shop entity and a product entity, and the reader supplies the
 * language, the country and the origin for picture addresses. Money stays in whole cents until the
 * last step, where it is divided by 100.
 */
import { CURRENCY_CODE_BY_COUNTRY_CODE } from '../../app/base/constants/regions';
import type { Shop } from '../shop/catalogue';
import { formatPrice, type Reader } from '../shop/language';
import { productPictureUrl, shopPictureUrl } from '../shop/pictureUrls';
import { DIRECTORY, offerResource, shopResource } from '../shop/resources';
import { type Favourite, productsIn, type SavedProduct, type Shelf, type Wishlist } from './Shelf';

export function favouriteReply(reader: Reader, favourite: Favourite) {
  const { type, createdAt } = favourite;
  // Tests the property and not the variable taken from it, because only this narrows the favourite
  // itself, so that its shop or its list and product can be reached.
  return favourite.type === 'SHOP'
    ? { type, createdAt, entity: shopEntity(reader, favourite.shop) }
    : {
        type,
        createdAt,
        collectionId: favourite.list.id,
        entity: productEntity(reader, favourite.product),
      };
}

export function listReply(shelf: Shelf, list: Wishlist) {
  const saved = productsIn(shelf, list);
  // A product without a price adds nothing to the total but is still counted: 1999, 501 and null
  // make a count of 3 and a total of 25.
  const cents = saved.reduce((sum, { product }) => sum + (product.cents ?? 0), 0);
  return { ...list, count: saved.length, totalPrice: cents / 100 };
}

function shopEntity(reader: Reader, shop: Shop) {
  const { attributes } = shopResource(reader, shop);
  // A shop without an offer passes its empty value on to the reply, where the same test guards the
  // offer's fields.
  const offer = shop.offer && offerResource(reader, shop, shop.offer).attributes;
  return {
    id: shop.id,
    url: shop.url,
    name: shop.name,
    imageUrl: attributes.main_image_url,
    logoUrl: attributes.new_logo_url,
    banner_image_url: attributes.featured_image_url,
    merchantId: String(shop.merchantId),
    hasLocations: shop.hasLocations,
    locationsUrl: `${reader.origin}${DIRECTORY}/locations?by_store[store_id]=${shop.id}`,
    offer: offer && {
      text: offer.text,
      url: offer.url,
      terms: offer.terms,
      ctaTitle: attributes.offer_cta_title,
      teaser: offer.teaser,
      starts_at: offer.starts_at,
      ends_at: offer.ends_at,
      active: true,
    },
  };
}

/**
 * A picture is either a catalogue object, which needs an address made for the reader's origin, or
 * a plain address or null, which goes out as it is. A product from an unknown shop keeps its other
 * facts and has null for the shop's ids and pictures.
 */
function productEntity(reader: Reader, product: SavedProduct) {
  const { id, url, name, picture, shop, currency } = product;
  return {
    id,
    url,
    name: name?.[reader.language] ?? null,
    imageUrl:
      picture && typeof picture === 'object' ? productPictureUrl(reader.origin, picture) : picture,
    price: priceOf(reader, product.cents, currency),
    originalPrice: priceOf(reader, product.formerCents, currency),
    merchantId: shop ? String(shop.merchantId) : null,
    shopId: shop?.id ?? null,
    shopName: shop?.name,
    shopImageUrl: shop ? shopPictureUrl(reader.origin, shop, 'cover') : null,
    shopLogoUrl: shop ? shopPictureUrl(reader.origin, shop, 'logo') : null,
    availability: product.isInStock ? 'in stock' : 'out of stock',
  };
}

function priceOf(reader: Reader, cents: number | null, currency?: string) {
  // Null means an unknown price; 0 is a price and goes on to be formatted.
  if (cents === null) return { amount: null, currencyCode: null, formattedPrice: null };
  const own = CURRENCY_CODE_BY_COUNTRY_CODE[reader.country];
  const amount = cents / 100;
  // The shop's formatter serves the reader's own currency, also when the product names none. For
  // anything else the currency is spelled out: 2400 cents in EUR for a reader who pays in another
  // currency is an amount of 24, formatted as euros.
  const formattedPrice =
    !currency || currency === own
      ? formatPrice(cents, reader)
      : amount.toLocaleString(reader.language, { style: 'currency', currency });
  return { amount, currencyCode: currency ?? own, formattedPrice };
}
