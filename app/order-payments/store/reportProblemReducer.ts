import type { Action } from 'redux';
import type { ReceiptPhoto } from './records';
import * as actions from './reportProblemActions';

export const MOST_PHOTOS = 3;

/** The report that the consumer is putting together. */
interface ReportProblemState {
  reason: 'ORDER_REFUND_RETURN' | 'SINGLE_USE_CARD' | null;
  reasonDetail: string | null;
  photos: readonly ReceiptPhoto[] | null;
  /** The consumer's own words. */
  subject: string | null;
}

declare global {
  interface StoreState {
    reportProblem: ReportProblemState;
  }
}

const initialState: ReportProblemState = {
  reason: null,
  reasonDetail: null,
  photos: null,
  subject: null,
};

export function reportProblemReducer(state = initialState, anyAction: Action): ReportProblemState {
  const action = anyAction as actions.ReportProblemAction;
  switch (action.type) {
    case actions.NOT_RECEIVED_GOODS:
      return { ...state, reason: 'ORDER_REFUND_RETURN', reasonDetail: action.type };
    case actions.OUT_OF_STOCK:
    case actions.MERCHANT_CANCELLED:
      return { ...state, reason: 'SINGLE_USE_CARD', reasonDetail: action.type };
    case actions.SELECT_PHOTO_RESPONSE:
      return { ...state, photos: [...(state.photos ?? []), ...action.data].slice(0, MOST_PHOTOS) };
    case actions.REMOVE_PHOTO_ITEM:
      return { ...state, photos: state.photos?.filter((_, at) => at !== action.data) ?? null };
    case actions.CLEAR_PHOTO_SELECTION:
      return { ...state, photos: null };
    case actions.DESCRIBE_PROBLEM_TEXT:
      return { ...state, subject: action.data };
    default:
      return state;
  }
}
