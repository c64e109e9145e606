import { placeOrder } from '../server/orders/placeOrder';
import { orderReply } from '../server/orders/replies';
import { storeNames } from '../server/orders/stores';
import { seededAccounts } from '../server/seeds';
import { catalogueOf } from '../server/shop/catalogue';
import { cities } from '../server/shop/cities';
import { readerOf } from '../server/shop/language';
import { shopResource } from '../server/shop/resources';

const thousand = Array.from({ length: 1000 }, (_, index) => index + 1);

/** A thousand orders that are paid off, as the service sends them, the newest first. */
export const orders = seededAccounts()
  .slice(0, 1)
  .flatMap((account) =>
    thousand.map((number) => {
      const store = storeNames[number % storeNames.length] ?? 'Harbour Books';
      const purchase = { store, placed: 60 + number, cents: 4000, paid: 4 };
      return orderReply(account, placeOrder(account, purchase, String(number)));
    }),
  );

/** A thousand shops as the store directory at this address sends them. The pictures are the catalogue's, but to the browser each is new. */
export function shopsAt(storesUrl: string) {
  const reader = readerOf(storesUrl, 'en-AU');
  const known = catalogueOf('AU').shops.map((shop) => shopResource(reader, shop));
  return thousand.map((number) => {
    const shop = known[number % known.length];
    const own = (address?: string) => `${address}?shop=${number}`;
    return {
      ...shop,
      id: `shop-${number}`,
      attributes: {
        ...shop?.attributes,
        name: `Shop ${number}`,
        main_image_url: own(shop?.attributes.main_image_url),
        new_logo_url: own(shop?.attributes.new_logo_url),
      },
    };
  });
}

/** Five locations of each of these shops, in a spiral of 9 km round the phone, the nearest first. */
export function locationsOf(shops: readonly { id: string }[]) {
  const [{ latitude, longitude }] = cities.AU;
  return Array.from({ length: 5 * shops.length }, (_, index) => {
    const kilometres = 9 * Math.sqrt((index + 1) / (5 * shops.length));
    return {
      id: `location-${index + 1}`,
      type: 'locations',
      attributes: {
        full_address: `No. ${index + 1} Long Street, Melbourne`,
        latitude: latitude + (kilometres * Math.sin(2.4 * index)) / 111,
        longitude: longitude + (kilometres * Math.cos(2.4 * index)) / 88,
        distance_to_user: `${kilometres.toFixed(2)}km`,
      },
      relationships: { store: { data: { type: 'stores', id: shops[index % shops.length]?.id } } },
    };
  });
}
