import type { Action } from 'redux';
import { SIGN_OUT_FAILURE, SIGN_OUT_SUCCESS } from '../../../login/store/actions';
import * as toast from './actions';

interface ToastState {
  showToast: boolean;
  /** How many were shown before: tells one from the next, whatever they say. */
  turn: number;
  toastMessage: string | null;
  /** In milliseconds. */
  toastDuration: number;
  pressToDismiss: boolean;
  /** None looks like "SUCCESS". */
  toastStatus?: toast.ToastStatus;
  textToDismiss?: string;
  onTextToDimissPress?: () => void;
  /** Of the toast that was shown last. */
  height: number;
  /** 0 where there is no tab bar. */
  bottomTabHeight: number;
}

declare global {
  interface StoreState {
    toast: ToastState;
  }
}

const initialState: ToastState = {
  showToast: false,
  turn: 0,
  toastMessage: null,
  toastDuration: 3000,
  pressToDismiss: false,
  toastStatus: 'SUCCESS',
  height: 0,
  bottomTabHeight: 0,
};

type ToastAction =
  | ReturnType<
      | typeof toast.openToast
      | typeof toast.closeToast
      | typeof toast.setToastHeight
      | typeof toast.setBottomTabHeight
    >
  | { type: typeof SIGN_OUT_SUCCESS | typeof SIGN_OUT_FAILURE };

export function toastReducer(state: ToastState = initialState, anyAction: Action): ToastState {
  const action = anyAction as ToastAction;
  switch (action.type) {
    case toast.OPEN_TOAST:
      return {
        showToast: true,
        turn: state.turn + 1,
        toastMessage: action.message,
        toastDuration: action.duration ?? initialState.toastDuration,
        pressToDismiss: action.pressToDismiss,
        toastStatus: action.toastStatus,
        textToDismiss: action.textToDismiss,
        onTextToDimissPress: action.onTextToDimissPress,
        height: state.height,
        bottomTabHeight: state.bottomTabHeight,
      };
    case toast.CLOSE_TOAST:
    case SIGN_OUT_SUCCESS:
    case SIGN_OUT_FAILURE:
      return {
        ...state,
        showToast: false,
        toastMessage: null,
        pressToDismiss: false,
        textToDismiss: undefined,
        onTextToDimissPress: undefined,
      };
    case toast.SET_TOAST_HEIGHT:
      return { ...state, height: action.height };
    case toast.SET_BOTTOM_TAB_HEIGHT:
      return { ...state, bottomTabHeight: action.height };
    default:
      return state;
  }
}
