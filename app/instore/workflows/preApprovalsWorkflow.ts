import { all, fork } from 'typed-redux-saga';
import { watchCancelPreApproval } from './cancelPreApproval';
import { watchPreApprovalExpiry, watchSummaryExpiry } from './expiryCountdowns';
import { watchOwed } from './followOwed';
import { watchOrderApproved } from './handleOrderApproved';
import { watchOrderDeclined } from './handleOrderDeclined';
import { watchPreApprovalRedeemed } from './handlePreApprovalRedeemed';
import { watchGivenUp, watchSignIn } from './rememberGivenUp';
import { watchSummaryCreation } from './requestPreApprovalSummary';
import { watchCreatePreApproval } from './runCreatePreApprovalFlow';
import {
  watchCurrentPreApproval,
  watchPreApprovalSummaryTriggers,
  watchReconnection,
} from './runPreApprovalSummaryFlow';

export function* preApprovalsWorkflow(): Generator {
  yield* all(
    [
      watchPreApprovalSummaryTriggers,
      watchReconnection,
      watchSummaryCreation,
      watchCurrentPreApproval,
      watchCreatePreApproval,
      watchCancelPreApproval,
      watchPreApprovalRedeemed,
      watchOrderApproved,
      watchOrderDeclined,
      watchPreApprovalExpiry,
      watchSummaryExpiry,
      watchOwed,
      watchGivenUp,
      watchSignIn,
    ].map((watch) => fork(watch)),
  );
}
