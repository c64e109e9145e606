// Runs in the app's document, beside the app, and only in the build that the journey makes.
import { NavigationService } from '../../app/base/navigation/NavigationService';
import { dispatch, getState } from '../../app/base/workflows/dispatch';
import { getOrderPaymentSchedules } from '../../app/orders/store/actions';
import { orderUtils } from '../../app/orders/store/orderUtils';
import { phonePart } from '../../app/platform/phonePart';
import { rootStack } from '../../app/shell/navigation/routes/rootStack';
import { everyRoute } from '../../tests/bundle/everyRoute';
import { findFaults, lastField, nameOf, scrollBack } from './findFaults';

let routes: ReturnType<typeof everyRoute> = [];

// In a row a phone lets a text give way only where its style says so.
const asOnPhones = document.createElement('style');
asOnPhones.textContent = ':where([dir=auto]) { flex-shrink: 0; max-width: 100% }';
document.head.append(asOnPhones);

const pause = () => new Promise((later) => setTimeout(later, 30));

/** Looks at an order first, as a consumer does who comes to its pages. */
async function list(channel: 'ONLINE' | 'IN_STORE') {
  const orders = () => getState().order;
  const ofChannel = () =>
    Object.values(orders().items)
      .filter(orderUtils.filter('ACTIVE'))
      .find((order) => order.channel === channel);
  while (!ofChannel()) await pause();
  const orderId = ofChannel()?.id ?? '';
  dispatch(getOrderPaymentSchedules(orderId));
  while (!Object.values(orders().paymentSchedules).some((owed) => owed.orderId === orderId)) {
    await pause();
  }
  routes = everyRoute({ NavigationService, rootStack, dispatch, getState });
  return routes.map(({ path }) => path);
}

/** Opens the route of this place in the list, and tells what can't be read or pressed there. */
async function open(place: number) {
  routes[place]?.open();
  let faults: string[] = [];
  // What is still on its way, or loads, is no fault.
  for (let looks = 0; looks < 5; looks++) {
    scrollBack(); // some headers hide in the middle of a list
    await stillness();
    (document.activeElement as HTMLElement | null)?.blur();
    faults = findFaults(phonePart('device').device().insets.bottom);
    if (!faults.length) break;
  }
  return [...faults, ...(await typeLast())];
}

/** The field that is typed into stays in sight. */
async function typeLast() {
  const field = lastField();
  if (!field) return [];
  field.focus();
  const isInSight = () => {
    const { top, bottom } = field.getBoundingClientRect();
    return top >= 0 && bottom <= innerHeight - phonePart('keyboard').height.get();
  };
  await stillness();
  for (let waits = 0; waits < 100 && !isInSight(); waits++) {
    // A form may still put the cursor into its first field. And the list glides.
    if (document.activeElement !== field) field.focus();
    await pause();
  }
  if (isInSight()) return [];
  return [`${nameOf(field)} lies under the keyboard`];
}

const close = (place: number) => routes[place]?.close();

/** Until nothing has been drawn for a moment. */
async function stillness() {
  const start = performance.now();
  let last = start;
  const observer = new MutationObserver(() => {
    last = performance.now();
  });
  observer.observe(document, {
    subtree: true,
    childList: true,
    characterData: true,
    attributeFilter: ['style'],
  });
  do await pause();
  while (performance.now() - last < 120 && performance.now() - start < 3000);
  observer.disconnect();
}

Object.assign(globalThis, { routes: { list, open, close } });
