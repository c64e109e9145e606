import type { Action } from 'redux';
import * as actions from './orphanedRefundsActions';
import type { OrphanOrderRecord, OrphanRefundRecord } from './records';

interface Orphaned {
  refunds: readonly OrphanRefundRecord[];
  /** The candidates of the refund that was asked about last. */
  orders: readonly OrphanOrderRecord[];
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

type RefundsAction = Action<string> & { data?: unknown; error?: unknown };

const initialState: StoreState['refunds'] = {
  orphaned: { refunds: [], orders: [], error: false, finalised: false },
};

export function refundsReducer(state = initialState, action: RefundsAction): StoreState['refunds'] {
  const change = changeOf(action);
  return change ? { orphaned: { ...state.orphaned, ...change } } : state;
}

function changeOf({ type, data, error }: RefundsAction): Partial<Orphaned> | undefined {
  switch (type) {
    case actions.GET_ORPHANED_REFUNDS_SUCCESS:
      return { refunds: listIn(data) };
    case actions.GET_ORPHANED_ORDERS_REQUEST:
      return { orders: [] };
    case actions.GET_ORPHANED_ORDERS_SUCCESS:
      return { orders: listIn(data) };
    case actions.FINALISE_ORPHANED_ORDERS_SUCCESS:
      return { finalised: true };
    case actions.FINALISE_ORPHANED_ORDERS_FAILURE:
      return { error: Boolean(error) };
    case actions.FINALISE_ORPHANED_ORDERS_REQUEST:
    case actions.RESET_FLOW_ORPHANED_REFUNDS:
      return { error: false, finalised: false };
  }
}

const listIn = (reply: unknown) => (Array.isArray(reply) ? reply : []);
