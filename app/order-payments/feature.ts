import type { Feature } from '../base/Feature';
import { orderPaymentsRootSaga } from './workflows/orderPaymentsRootSaga';

export const feature: Feature = { workflows: { orderPaymentsRootSaga } };
