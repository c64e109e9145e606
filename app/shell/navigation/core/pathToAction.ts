import { NAVIGATE, type NavigateRecord } from '../../../base/navigation/records';
import type { NavigatorTable } from '../../../base/navigation/table';

/**
 * What opens the route of a path such as "tabs/orders/orderDetail". A navigator without a path of its own
 * adds nothing to the paths inside it; of two equal paths the first in the table wins.
 */
export function pathToAction(table: NavigatorTable, path: string): NavigateRecord | undefined {
  const wanted = segments(path);
  for (const { name, path: own, navigator } of table.routes) {
    const segmentsHere = segments(own ?? '');
    const isUnder = segmentsHere.every((segment, i) => segment === wanted[i]);
    const rest = wanted.slice(segmentsHere.length).join('/');
    const action = isUnder && rest && navigator ? pathToAction(navigator, rest) : undefined;
    if (action || (isUnder && own && !rest)) return { type: NAVIGATE, routeName: name, action };
  }
  return undefined;
}

const segments = (path: string) => path.split('/').filter(Boolean);
