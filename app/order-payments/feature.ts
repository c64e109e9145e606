import type { Feature } from '../shell/registry/Feature';
import { orderPaymentsRootSaga } from './workflows/orderPaymentsRootSaga';

export const feature: Feature = { workflows: { orderPaymentsRootSaga } };
