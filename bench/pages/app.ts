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

/** Milliseconds from this reply until the open map and its list show it. */
async function timeOfLocations(data: { data: object[] }) {
  const start = await new Promise<number>(requestAnimationFrame);
  dispatch({ type: LIST_LOCATIONS_SUCCESS, data, requestNumber: nextRequestNumber() });
  await null; // the screens draw
  await new Promise(requestAnimationFrame);
  const time = performance.now() - start;
  if (!document.body.textContent.includes(`${data.data.length} in-store locations nearby`)) {
    throw new Error('The map does not show the locations.');
  }
  return time;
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
