import type { Feature } from '../shell/registry/Feature';
import { consumerReducer } from './store/consumerReducer';
import { watchConsumerFetch } from './workflows/fetchConsumer';

export const feature: Feature = {
  reducers: { consumer: consumerReducer },
  workflows: { consumerRootSaga: watchConsumerFetch },
};
