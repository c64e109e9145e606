/*
 * Draws the shop directory's pictures as SVG on request: those of shops, products and banners.
 * Each route looks up its id and hands sendPicture the drawing, or undefined when nothing was
 * found, so what a missing picture looks like to the caller is settled in one place.
 */
import type { Family } from '../Family';
import { sendPicture } from '../sendPicture';
import { banners } from '../shop/banners';
import { findProduct, findShop } from '../shop/catalogue';
import { drawBanner } from '../shop/pictures/drawBanner';
import { drawProduct } from '../shop/pictures/drawProduct';
import { drawShop } from '../shop/pictures/drawShop';
import { PICTURES, type ShopPicture } from '../shop/pictureUrls';

/** Stands before the list of received requests, which would otherwise hold little but pictures. */
export const shopPictures: Family = (routes) => {
  // The routes follow the keys of drawShop, so a new kind of shop picture gets its address without
  // a change here. Object.keys returns plain strings, hence the cast.
  for (const picture of Object.keys(drawShop) as ShopPicture[]) {
    routes.get(`${PICTURES}/shops/:id/${picture}.svg`, (c) => {
      const shop = findShop(c.req.param('id'));
      // A shop marked this way loses its cover alone; its other pictures are still drawn.
      const isBroken = shop?.hasBrokenPicture && picture === 'cover';
      return sendPicture(c, shop && !isBroken ? drawShop[picture](shop) : undefined);
    });
  }
  routes.get(`${PICTURES}/products/:id/picture.svg`, (c) => {
    const product = findProduct(c.req.param('id'));
    return sendPicture(c, product && drawProduct(product));
  });
  for (const language of ['en', 'fr'] as const) {
    routes.get(`${PICTURES}/banners/:id/${language}.svg`, (c) => {
      const banner = banners.find(({ id }) => id === c.req.param('id'));
      return sendPicture(c, banner && drawBanner(banner, language));
    });
  }
};
