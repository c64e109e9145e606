import type { NotificationData } from '../../services/device/store/actions';

export const PRELOAD_REQUEST = 'PRELOAD_REQUEST';
export const PRELOAD_SUCCESS = 'PRELOAD_SUCCESS';
export const PRELOAD_FAILURE = 'PRELOAD_FAILURE';
export const PRELOAD_NON_CRITICAL_FAILED = 'PRELOAD_NON_CRITICAL_FAILED';
export const POST_AUTH_FLOW = 'POST_AUTH_FLOW';
export const POST_AUTH_NEXT = 'POST_AUTH_NEXT';
export const TABS_OPENED = 'TABS_OPENED';
export const POST_AUTH_FINISHED = 'POST_AUTH_FINISHED';
export const POST_AUTH_FAILED = 'POST_AUTH_FAILED';
export const POST_AUTH_NON_CRITICAL_FAILED = 'POST_AUTH_NON_CRITICAL_FAILED';
export const LOAD_SCREENS_FAILED = 'LOAD_SCREENS_FAILED';
export const LAUNCH_WITH_NOTIFICATION = 'LAUNCH_WITH_NOTIFICATION';
export const CLEAR_LAUNCH_NOTIFICATION = 'CLEAR_LAUNCH_NOTIFICATION';
export const POST_PUBLIC_KEY_SUCCESS = 'POST_PUBLIC_KEY_SUCCESS';
export const POST_PUBLIC_KEY_FAILURE = 'POST_PUBLIC_KEY_FAILURE';

/** Every login ends with it: leads the consumer from the spinner to the tabs. */
export const postAuthFlow = () => ({ type: POST_AUTH_FLOW }) as const;

/** The consumer is done with the prompt that shows: the flow goes on. */
export const postAuthNext = () => ({ type: POST_AUTH_NEXT }) as const;

/** The app was opened by a tap on a push notification. It is for the phone's last consumer, if there was one. */
export const launchWithNotification = (
  notificationData: NotificationData,
  addressee?: string | null,
) => ({ type: LAUNCH_WITH_NOTIFICATION, notificationData, addressee }) as const;
export const clearLaunchNotification = () => ({ type: CLEAR_LAUNCH_NOTIFICATION }) as const;
