import { perAccount } from '../accounts';
import type { Family } from '../Family';
import { signedIn } from '../signedIn';

interface Favourite {
  type: 'SHOP' | 'PRODUCT';
  createdAt: string;
  entity: { id: string };
}

const favouriteLists = perAccount((): Favourite[] => []);

export const favourites: Family = (routes, data) => {
  routes.get('/:country/favorite/v1/favorite', (c) =>
    c.json({ data: data.get(favouriteLists)(signedIn(c)) }),
  );
};
