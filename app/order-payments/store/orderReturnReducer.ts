import type { Action } from 'redux';
import type { ApiError } from '../../services/request/ApiError';
import {
  FINALISE_ORDER_RETURN_FAILURE,
  FINALISE_ORDER_RETURN_SUCCESS,
  RESET_ORDER_RETURN_REQUEST,
} from './orderReturnActions';

/** How the last return notice ended. */
interface OrderReturnState {
  /** Null when the next payment was not moved. */
  updatedScheduleDueDate: string | null;
  returnNotifyNoUpdatePushDateReason: string | null;
  error: boolean;
  /** The reply's status. */
  errorCode: number | null;
  errorMessage: string | null;
  finalised: boolean;
}

declare global {
  interface StoreState {
    orderReturn: OrderReturnState;
  }
}

interface OrderReturnAction extends Action<string> {
  data?: Record<string, unknown> | null;
  error?: Partial<ApiError>;
}

const initialState: OrderReturnState = {
  updatedScheduleDueDate: null,
  returnNotifyNoUpdatePushDateReason: null,
  error: false,
  errorCode: null,
  errorMessage: null,
  finalised: false,
};

export function orderReturnReducer(
  state = initialState,
  { type, data, error }: OrderReturnAction,
): OrderReturnState {
  switch (type) {
    case FINALISE_ORDER_RETURN_SUCCESS:
      return {
        ...initialState,
        finalised: true,
        updatedScheduleDueDate: textOrNull(data?.updatedScheduleDueDate),
        returnNotifyNoUpdatePushDateReason: textOrNull(data?.returnNotifyNoUpdatePushDateReason),
      };
    case FINALISE_ORDER_RETURN_FAILURE:
      return {
        ...initialState,
        error: true,
        errorCode: error?.error ?? null,
        errorMessage: textOrNull(error?.json?.message),
      };
    case RESET_ORDER_RETURN_REQUEST:
      return initialState;
    default:
      return state;
  }
}

const textOrNull = (value: unknown) => (typeof value === 'string' && value ? value : null);
