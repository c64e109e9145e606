/*
 * Registers the order reducer under the key "order" along with the orders root saga.
 */
import type { Feature } from '../base/Feature';
import { orderReducer } from './store/reducer';
import { ordersRootSaga } from './workflows/ordersRootSaga';

export const feature: Feature = {
  reducers: { order: orderReducer },
  workflows: { ordersRootSaga },
};
