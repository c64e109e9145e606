import { dispatch, getState } from '../../app/base/workflows/dispatch';
import { setApplePayCardAccepted } from '../../app/orders/store/actions';
import { FETCH_STORES_SUCCESS } from '../../app/shop/store/actions';
import { LIST_LOCATIONS_SUCCESS } from '../../app/shop/store/locationsActions';
import { nextRequestNumber } from '../../app/shop/store/requestNumbers';
import { longestPause, watchPauses } from './longestPause';
import '../../app/start.web';

// The app as it is, with its store within reach.

const actions = 5000;

/** Mean time until an action went through the store and the screens, in milliseconds. */
async function timeOfAction() {
  const start = performance.now();
  for (let count = 0; count < actions; count++) {
    dispatch(setApplePayCardAccepted(count % 2 === 1));
    await null; // the screens draw
  }
  return (performance.now() - start) / actions;
}

/** Milliseconds from a press on the last heart of the list until the screen shows it. */
async function timeOfHeart() {
  await new Promise((resolve) => setTimeout(resolve, 500));
  const heart = [
    ...document.querySelectorAll<HTMLElement>('[data-testid="storeGrid"] [role="checkbox"]'),
  ].at(-1);
  if (!heart) throw new Error('There is no heart.');
  const before = heart.ariaChecked;
  const start = await new Promise<number>(requestAnimationFrame);
  heart.click();
  await null; // the screens draw
  if (heart.ariaChecked === before) throw new Error('The heart did not change.');
  await new Promise(requestAnimationFrame);
  return performance.now() - start;
}

/** Waits until the map has markers, or none, and the screen shows it. */
async function untilMarkers(areThere: boolean) {
  const end = performance.now() + 60_000;
  while ((document.querySelector('[data-marker]') !== null) !== areThere) {
    if (performance.now() > end) throw new Error('The map does not show the locations.');
    await new Promise(requestAnimationFrame);
  }
  await new Promise(requestAnimationFrame);
}

/** Milliseconds from this reply until the open map, empty before, and its list show it; and the longest time between two pictures meanwhile. */
async function timeOfLocations(reply: { data: object[] }) {
  const answer = (data: { data: object[] }) =>
    dispatch({ type: LIST_LOCATIONS_SUCCESS, data, requestNumber: nextRequestNumber() });
  answer({ data: [] });
  await untilMarkers(false);
  await new Promise((resolve) => setTimeout(resolve, 500));
  const start = await new Promise<number>(requestAnimationFrame);
  const stopWatching = watchPauses();
  answer(reply);
  await null; // the screens draw
  await untilMarkers(true);
  const time = performance.now() - start;
  const pause = stopWatching();
  if (!document.body.textContent.includes(`${reply.data.length} in-store locations nearby`)) {
    throw new Error('The list does not show the locations.');
  }
  return { time, pause };
}

const keep = (shops: object[]) => dispatch({ type: FETCH_STORES_SUCCESS, data: { data: shops } });
const countRecords = () =>
  Object.keys(getState().order.items).length +
  Object.keys(getState().store.items).filter((id) => id.startsWith('shop-')).length;

Object.assign(window, {
  bench: {
    countRecords,
    keep,
    longestPause,
    timeOfAction,
    timeOfHeart,
    timeOfLocations,
    watchPauses,
  },
});
