import type { Action } from 'redux';
import { put } from 'typed-redux-saga';
import { NavigationService } from '../../base/navigation/NavigationService';
import { RESET_TAB, resetToRoute, resetToTabRoot } from '../../base/navigation/navigationActions';
import type { NavigateRecord } from '../../base/navigation/records';
import { FETCH_FAVORITES_REQUEST } from '../../favourites/store/actions';
import { LIST_PROMO_EVENTS_REQUEST } from '../../instore/store/promoEventsActions';
import {
  GET_ORPHANED_REFUNDS_REQUEST,
  NAVIGATE_ORPHANED_REFUNDS,
} from '../../order-payments/store/orphanedRefundsActions';
import { ORDERS_TAB_SELECTED, PRELOAD_ORDERS } from '../../orders/store/actions';
import { GET_LOYALTY_STATUS_REQUEST } from '../../rewards/store/actions';
import { ZENDESK_SHOW_HELP_CENTER } from '../../services/helpdesk/actions';
import { isDeepLink, openDeepLink } from '../../services/links/deepLinks';
import { isOpenToLinks } from '../../services/links/isOpenToLinks';
import { getRouteFromLink } from '../../services/links/linkQuery';
import { missingTabs, openWhereItIs } from '../../services/links/openWhereItIs';
import { isTolVenarLink } from '../../services/links/serviceSites';
import { deepLinkHandled, type openLink } from '../../services/links/store/actions';
import { logMessage } from '../../services/reporting/errors';
import { STORE_TAB_SELECTED } from '../../shop/store/actions';

/** What a link may set going: it opens or reloads something, and no more. */
const linkActionTypes = [
  RESET_TAB,
  STORE_TAB_SELECTED,
  ORDERS_TAB_SELECTED,
  PRELOAD_ORDERS,
  GET_ORPHANED_REFUNDS_REQUEST,
  NAVIGATE_ORPHANED_REFUNDS,
  LIST_PROMO_EVENTS_REQUEST,
  FETCH_FAVORITES_REQUEST,
  GET_LOYALTY_STATUS_REQUEST,
  ZENDESK_SHOW_HELP_CENTER,
];

/** Opens the link's screen, then does what else the link asks for. */
export function* handleDeepLink({ deepLink }: ReturnType<typeof openLink>) {
  const { route, state, actions, params } = getRouteFromLink(deepLink);
  if (isDeepLink(deepLink)) openDeepLink(deepLink);
  else if (route) openPath(route);
  yield* put(deepLinkHandled(params, readJson(state)));
  if (!isTolVenarLink(deepLink)) return;
  for (const action of actionsIn(readJson(actions))) yield* put(action);
}

function openPath(path: string) {
  const record = resetToRoute(path);
  if (!record?.actions.flatMap(routesIn).every(isOpenToLinks)) return;
  // A page alone in the app could not be left.
  NavigationService.dispatch(resetToTabRoot());
  const missing = missingTabs();
  for (const action of record.actions) {
    const routes = routesIn(action);
    if (routes.some((name) => missing.includes(name))) openWhereItIs(routes.at(-1) ?? '');
    else NavigationService.dispatch(action);
  }
}

const routesIn = ({ routeName, action }: NavigateRecord): string[] => [
  routeName,
  ...(action ? routesIn(action) : []),
];

/** Null without a text, nothing when it can't be read. */
function readJson(text?: string): unknown {
  if (!text) return null;
  try {
    return JSON.parse(decodeURIComponent(text));
  } catch {
    return undefined;
  }
}

const actionsIn = (value: unknown): Action[] =>
  Array.isArray(value) ? value.filter(isAllowed) : [];

function isAllowed(action: Partial<Action> | null): action is Action {
  const type = action?.type;
  const isListed = linkActionTypes.some((listed) => listed === type);
  if (!isListed && typeof type === 'string') logMessage(`A link may not send ${type}`);
  return isListed;
}
