import type { Action } from 'redux';
import * as actions from './orphanedRefundsActions';
import type { OrphanOrderRecord, OrphanRefundRecord } from './records';

interface Orphaned {
  refunds: readonly OrphanRefundRecord[];
  /** The candidates of the refund that was asked about last. */
  orders: readonly OrphanOrderRecord[];
  /** The refund whose assignment is under way. */
  assigningId: OrphanRefundRecord['id'] | null;
  /** The flow's last assignment was refused. */
  error: boolean;
  /** The flow's last assignment has succeeded. */
  finalised: boolean;
}

declare global {
  interface StoreState {
    refunds: { orphaned: Orphaned };
  }
}

type RefundsAction = Action<string> & {
  data?: unknown;
  error?: unknown;
  orphanRefundId?: OrphanRefundRecord['id'];
};

const nothing: Orphaned = {
  refunds: [],
  orders: [],
  assigningId: null,
  error: false,
  finalised: false,
};
const initialState: StoreState['refunds'] = { orphaned: nothing };

export function refundsReducer(state = initialState, action: RefundsAction): StoreState['refunds'] {
  const change = changeOf(state.orphaned, action);
  return change ? { orphaned: { ...state.orphaned, ...change } } : state;
}

function changeOf(
  { assigningId }: Orphaned,
  { type, data, error, orphanRefundId }: RefundsAction,
): Partial<Orphaned> | undefined {
  switch (type) {
    case actions.GET_ORPHANED_REFUNDS_SUCCESS:
      return { refunds: listIn(data) };
    case actions.GET_ORPHANED_ORDERS_REQUEST:
      return { orders: [] };
    case actions.GET_ORPHANED_ORDERS_SUCCESS:
      return { orders: listIn(data) };
    case actions.FINALISE_ORPHANED_ORDERS_SUCCESS:
      // A lost answer may be made up for while the next refund waits for its own.
      return assigningId === null || assigningId === orphanRefundId
        ? { finalised: true }
        : undefined;
    case actions.FINALISE_ORPHANED_ORDERS_FAILURE:
      return { error: Boolean(error) };
    case actions.FINALISE_ORPHANED_ORDERS_REQUEST:
      return { assigningId: orphanRefundId ?? null, error: false, finalised: false };
    case actions.FINALISE_ORPHANED_ORDERS_FINISHED:
      return { assigningId: null };
    case actions.RESET_FLOW_ORPHANED_REFUNDS:
      return { error: false, finalised: false };
  }
}

const listIn = (reply: unknown) => (Array.isArray(reply) ? reply : []);
