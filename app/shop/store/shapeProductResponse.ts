/*
 * Flattens a product resource into the record that the shop keeps. Image addresses pass through
 * `addProtocolIfNotPresent` and the two formatted prices through `respellAmounts`; the other
 * fields, `price` included, are copied as sent.
 */
import { addProtocolIfNotPresent } from '../../services/request/urlHelpers';
import { respellAmounts } from '../../ui/format/money';
import type { Resource } from './documents';
import type { ProductRecord } from './records';

export function shapeProductResponse({ id, type, attributes }: Resource): ProductRecord {
  // A resource without attributes still gives a record with its id and type.
  const fields = attributes ?? {};
  return {
    id,
    type,
    name: fields.name,
    mainImage: addProtocolIfNotPresent(fields.main_image_url),
    merchantId: fields.merchant_id,
    merchantName: fields.merchant_name,
    merchantLogoUrl: addProtocolIfNotPresent(fields.new_merchant_logo_url),
    productUrl: fields.link_to_merchant,
    price: fields.price,
    priceFormatted: respellAmounts(fields.price_formatted),
    originalPriceFormatted: respellAmounts(fields.original_price_formatted),
    inStock: fields.in_stock,
    storeId: fields.store_id,
    updatedAt: fields.updated_at,
  };
}
