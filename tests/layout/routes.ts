// Runs in the app's page, beside the app.
import { NavigationService } from '../../app/base/navigation/NavigationService';
import { dispatch, getState } from '../../app/base/workflows/dispatch';
import { getOrderPaymentSchedules } from '../../app/orders/store/actions';
import { rootStack } from '../../app/shell/navigation/routes/rootStack';
import { everyRoute } from '../bundle/everyRoute';
import { findFaults } from './findFaults';

let routes: ReturnType<typeof everyRoute> = [];

const pause = () => new Promise((later) => setTimeout(later, 60));

/** Looks at an order first, as a consumer does who comes to its pages. */
export async function listRoutes() {
  const orders = () => getState().order;
  while (!Object.keys(orders().items).length) await pause();
  const [orderId = ''] = Object.keys(orders().items);
  dispatch(getOrderPaymentSchedules(orderId));
  while (!Object.values(orders().paymentSchedules).some((owed) => owed.orderId === orderId)) {
    await pause();
  }
  routes = everyRoute({ NavigationService, rootStack, dispatch, getState });
  return routes.map(({ path }) => path);
}

/** Opens a route by its place in the list, and tells what is wrong with its screen. */
export async function lookAt(place: number, barHeight: number) {
  routes[place]?.open();
  await settle();
  const faults = findFaults(barHeight);
  routes[place]?.close();
  return faults;
}

/** Until nothing moves and nothing more comes. */
async function settle() {
  let before = '';
  for (let time = 0, still = 0; time < 40 && still < 4; time++) {
    await pause();
    const last = [...document.querySelectorAll('[dir="auto"]')].at(-1);
    const now = document.body.textContent + JSON.stringify(last?.getBoundingClientRect());
    still = now === before ? still + 1 : 0;
    before = now;
  }
}
