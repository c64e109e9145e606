/*
 * Traces the time from the request for a barcode until the flow succeeds, fails or is cancelled,
 * and reports the start as an event. Each request runs its own saga, which holds its own trace.
 */
import { select, take, takeEvery } from 'typed-redux-saga';
import { guarded } from '../../../base/workflows/guarded';
import {
  CREATE_PRE_APPROVAL_FLOW_CANCELLED,
  CREATE_PRE_APPROVAL_FLOW_FAILURE,
  CREATE_PRE_APPROVAL_FLOW_REQUEST,
  CREATE_PRE_APPROVAL_FLOW_SUCCESS,
} from '../../../instore/store/actions';
import { getChannelType, getCurrentPreApprovalSummary } from '../../../instore/store/selectors';
import { getPreferredPaymentMethod } from '../../../payment-methods/store/selectors';
import { startTrace } from '../../reporting/traces';
import { productEvent } from './funnelEvents';

/** How long a consumer waits for the barcode to pay with. */
export const measureBarcodeFlow = guarded(
  takeEvery,
  CREATE_PRE_APPROVAL_FLOW_REQUEST,
  function* measure() {
    const state: StoreState = yield* select();
    // Leaves before the event and the trace, so a request in the card channel is not measured.
    if (getChannelType(state) !== 'BARCODE') return;
    yield* productEvent('Barcode Creation Start', {
      paymentMethod: getPreferredPaymentMethod(state),
      pre_approval_id: getCurrentPreApprovalSummary(state)?.id,
    });
    const trace = startTrace({ name: 'create_pre_approval_flow' });
    // Matches on the type alone, so one end action stops the trace of every run still waiting
    // here.
    yield* take([
      CREATE_PRE_APPROVAL_FLOW_SUCCESS,
      CREATE_PRE_APPROVAL_FLOW_FAILURE,
      CREATE_PRE_APPROVAL_FLOW_CANCELLED,
    ]);
    trace.stop();
  },
);
