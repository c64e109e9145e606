/*
 * Brings tapped notifications into the app by two ways. A tap in the running app becomes an
 * action, whose watcher waits for the addressee and then hands the data to its feature. The
 * notification that launched the app goes to the launch action instead, together with the last
 * user's email.
 */
import { call, put, type SagaGenerator, takeEvery, takeLatest } from 'typed-redux-saga';
import { LAST_USER_EMAIL } from '../../../base/constants/storageKeys';
import { launchWithNotification } from '../../../base/launch/actions';
import { guard, guarded } from '../../../base/workflows/guarded';
import { launchingNotification, onOpenedNotification } from '../../../platform/pushMessaging';
import { getItem } from '../../../platform/storage';
import {
  type NotificationData,
  OPEN_WITH_NOTIFICATION,
  openWithNotification,
} from '../store/actions';
import { channelOf } from './channelOf';
import { handleNotificationData } from './handleNotificationData';
import { ifTold } from './ifTold';
import { waitForAddressee } from './waitForAddressee';

/** Tells the store of each notification that the consumer taps. */
export function* reportOpenedNotifications(): SagaGenerator<void> {
  // Listening starts before the launching notification is asked for, so a tap during that wait is
  // kept.
  const opened = channelOf<NotificationData>(onOpenedNotification);
  yield* takeEvery(opened, guard(tellOfTap));
  const data = yield* call(ifTold<NotificationData | null>, launchingNotification);
  // Null means that no notification launched the app, undefined that the question failed; neither
  // dispatches anything.
  if (data) yield* put(launchWithNotification(data, yield* call(getItem, LAST_USER_EMAIL)));
}

function* tellOfTap(data: NotificationData) {
  yield* put(openWithNotification(data));
}

/** Only the newest waits for a sign-in: the consumer wants to see what was tapped last. */
export const watchOpenedNotifications = guarded(
  takeLatest,
  OPEN_WITH_NOTIFICATION,
  function* open({ notificationData }: ReturnType<typeof openWithNotification>) {
    // If the wait ends with a falsy result, the message is dropped.
    if (yield* waitForAddressee()) yield* handleNotificationData(notificationData);
  },
);
