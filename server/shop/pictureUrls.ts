import type { Banner } from './banners';
import type { Product, Shop } from './catalogue';
import type { Reader } from './language';

export const PICTURES = '/shop-pictures';

/** "strip" is a second cover, for the rows of the home; "featured" is wide. */
export type ShopPicture = 'cover' | 'strip' | 'featured' | 'logo';

export const shopPictureUrl = (origin: string, shop: Shop, picture: ShopPicture) =>
  `${origin}${PICTURES}/shops/${shop.id}/${picture}.svg`;

export const productPictureUrl = (origin: string, product: Product) =>
  `${origin}${PICTURES}/products/${product.id}/picture.svg`;

export const bannerPictureUrl = ({ origin, language }: Reader, banner: Banner) =>
  `${origin}${PICTURES}/banners/${banner.id}/${language}.svg`;
