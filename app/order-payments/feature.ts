import type { Feature } from '../base/Feature';
import { orderReturnReducer } from './store/orderReturnReducer';
import { refundsReducer } from './store/refundsReducer';
import { reportProblemReducer } from './store/reportProblemReducer';
import { orderPaymentsRootSaga } from './workflows/orderPaymentsRootSaga';
import { orderReturnRootSaga } from './workflows/orderReturnRootSaga';
import { orphanedRefundsWorkflow } from './workflows/orphanedRefundsWorkflow';
import { reportProblemWorkflow } from './workflows/reportProblemWorkflow';

export const feature: Feature = {
  reducers: {
    refunds: refundsReducer,
    orderReturn: orderReturnReducer,
    reportProblem: reportProblemReducer,
  },
  workflows: {
    orderPaymentsRootSaga,
    orphanedRefundsRootSaga: orphanedRefundsWorkflow,
    orderReturnRootSaga,
    reportProblemRootSaga: reportProblemWorkflow,
  },
};
