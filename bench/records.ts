import { placeOrder } from '../server/orders/placeOrder';
import { orderReply } from '../server/orders/replies';
import { storeNames } from '../server/orders/stores';
import { seededAccounts } from '../server/seeds';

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

/** A thousand shops as the app keeps them. */
export const shops = thousand.map((number) => ({
  id: `shop-${number}`,
  name: `Shop ${number}`,
  mainImage: `https://images.example.com/${number}/main.jpg`,
  featuredImage: `https://images.example.com/${number}/featured.jpg`,
  logo: `https://images.example.com/${number}/logo.png`,
  storeUrl: `https://shop-${number}.example.com`,
  hasLocations: number % 3 === 0,
  offerText: 'Ten per cent off everything',
  offerTerms: 'Until the end of the month.',
  offerUrl: `https://shop-${number}.example.com/offer`,
  offerCtaTitle: 'Shop now',
  offerTeaser: '10% off',
  merchantId: String(number),
}));
