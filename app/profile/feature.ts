import type { Feature } from '../base/Feature';
import { consumerReducer } from './store/consumerReducer';
import { creditLimitReducer } from './store/creditLimitReducer';
import { consumerRootSaga } from './workflows/consumerRootSaga';
import { creditLimitRootSaga } from './workflows/creditLimitRootSaga';

export const feature: Feature = {
  reducers: { consumer: consumerReducer, creditLimit: creditLimitReducer },
  workflows: { consumerRootSaga, creditLimitRootSaga },
};
