import { dispatch, getState } from '../../app/base/workflows/dispatch';
import { GET_ORDER_SUCCESS, setApplePayCardAccepted } from '../../app/orders/store/actions';
import { longestPause } from './longestPause';
import '../../app/start.web';

// The app as it is, with its store within reach.

const actions = 500;

/** Mean time until an action went through the store and the screens, in milliseconds. */
async function timeOfAction() {
  const start = performance.now();
  for (let count = 0; count < actions; count++) {
    dispatch(setApplePayCardAccepted(count % 2 === 1));
    await null; // the screens draw
  }
  return (performance.now() - start) / actions;
}

/** The slice of the orders takes records of any kind. */
const keep = (data: { id: string }[]) => dispatch({ type: GET_ORDER_SUCCESS, data });
const countRecords = () => Object.keys(getState().order.items).length;

Object.assign(window, { bench: { countRecords, keep, longestPause, timeOfAction } });
