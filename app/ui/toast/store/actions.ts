export const QUEUE_TOAST = 'QUEUE_TOAST';
export const OPEN_TOAST = 'OPEN_TOAST';
export const CLOSE_TOAST = 'CLOSE_TOAST';
export const SET_TOAST_HEIGHT = 'SET_TOAST_HEIGHT';
export const SET_BOTTOM_TAB_HEIGHT = 'SET_BOTTOM_TAB_HEIGHT';

export type ToastStatus = 'SUCCESS' | 'FAILURE' | 'INFO';

export interface ToastRequest {
  message: string;
  /** In milliseconds. */
  duration?: number;
  /** Shows a close button; the toast then stays until it is closed. */
  pressToDismiss?: boolean;
  toastStatus?: ToastStatus;
  /** A link that closes the toast, which stays until then. */
  textToDismiss?: string;
  onTextToDimissPress?: () => void;
}

/** Takes the place of the toast on screen. Shown only while a consumer is signed in. */
export const showToast = (
  message: string,
  duration?: number,
  pressToDismiss = false,
  toastStatus?: ToastStatus,
) => ({ type: QUEUE_TOAST, message, duration, pressToDismiss, toastStatus }) as const;

/** Tells how something ended, in its colour. */
export const showOutcome = (message: string, toastStatus: ToastStatus) =>
  showToast(message, undefined, false, toastStatus);

/** Like `showToast`, and can have a link. */
export const showToastWithMoreOptions = (request: ToastRequest) =>
  ({ type: QUEUE_TOAST, ...fieldsOf(request) }) as const;

/** For the toasts' own workflow: features ask with `showToast`. */
export const openToast = (request: ToastRequest) =>
  ({ type: OPEN_TOAST, ...fieldsOf(request) }) as const;

export const closeToast = () => ({ type: CLOSE_TOAST }) as const;

/** As it was measured, for screens that keep clear of a toast that stays. */
export const setToastHeight = (height: number) => ({ type: SET_TOAST_HEIGHT, height }) as const;

/** What floats at the bottom of a screen keeps clear of the tab bar; 0 where there is none. */
export const setBottomTabHeight = (height: number) =>
  ({ type: SET_BOTTOM_TAB_HEIGHT, height }) as const;

const fieldsOf = ({
  message,
  duration,
  pressToDismiss = false,
  toastStatus,
  textToDismiss,
  onTextToDimissPress,
}: ToastRequest) => ({
  message,
  duration,
  pressToDismiss,
  toastStatus,
  textToDismiss,
  onTextToDimissPress,
});
