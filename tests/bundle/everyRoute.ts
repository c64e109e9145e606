import type { Action } from 'redux';
import type { NavigationService as Service } from '../../app/base/navigation/NavigationService';
import { BACK, NAVIGATE, type NavigateRecord } from '../../app/base/navigation/records';
import type { NavigatorTable, StackTable } from '../../app/base/navigation/table';
import { repliesBefore } from './repliesBefore';
import { routeParameters } from './routeParameters';

interface App {
  NavigationService: typeof Service;
  rootStack: StackTable;
  dispatch: (action: Action) => unknown;
  getState: () => StoreState;
}

/** One confirms a checkout as soon as it opens, one shows an offer to members: the consumer has neither. */
const unopened = ['ghostCardConfirmCheckout', 'loyaltyOfferBottomSheet'];

/** Sheets that show what can be done with the order beneath them. */
const overOrder = ['orderOptionsBottomSheet', 'orderOptionsBottomSheetNew'];

/** The names that lead to each screen, from the root down. */
const waysIn = ({ routes }: NavigatorTable): string[][] =>
  routes.flatMap(({ name, navigator }) =>
    navigator ? waysIn(navigator).map((way) => [name, ...way]) : [[name]],
  );

/** Every route of the table, to be opened as the app does it, for a consumer who has looked at an order. */
export function everyRoute({ NavigationService, rootStack, dispatch, getState }: App) {
  const parameters: Partial<Record<string, object>> = routeParameters(getState());
  const recordTo = ([routeName = '', ...rest]: string[]): NavigateRecord => ({
    type: NAVIGATE,
    routeName,
    params: rest.length ? undefined : parameters[routeName],
    action: rest.length ? recordTo(rest) : undefined,
  });

  const ways = waysIn(rootStack).filter((way) => !unopened.includes(way.at(-1) ?? ''));
  return ways.map((way) => {
    const name = way.at(-1) ?? '';
    const path = way.join('/');
    return {
      name,
      path,
      open() {
        const reply = repliesBefore[name];
        if (reply) dispatch(reply);
        if (overOrder.includes(name)) NavigationService.dispatch(recordTo(['orderMain']));
        // The tab in front is asked first, and the profile has a page of the same name.
        if (path === 'tabRoot/loyalty') NavigationService.navigate('stores');
        NavigationService.dispatch(recordTo(way));
      },
      close: () => NavigationService.dispatch({ type: BACK, key: name }),
    };
  });
}
