import { put, type SagaGenerator } from 'typed-redux-saga';
import { clearLaunchNotification } from '../../../base/launch/actions';
import * as orderNotificationTypes from '../../../orders/store/orderNotificationTypes';
import { OPEN_DEEP_LINK_NOTIFICATION } from '../../links/store/actions';
import { wellFormed } from '../../request/wellFormed';
import type { NotificationData } from '../store/actions';

/** Messages that a feature acts on: they become actions of the same type. */
const actionTypes: readonly string[] = [
  ...Object.values(orderNotificationTypes),
  OPEN_DEEP_LINK_NOTIFICATION,
];

/** Hands a push message to the feature that acts on it. */
export function* handleNotificationData({ type, payload }: NotificationData): SagaGenerator<void> {
  if (!type || !actionTypes.includes(type)) {
    yield* put(clearLaunchNotification());
    return;
  }
  const record = payload && recordIn(payload);
  yield* put(record ? { type, payload: record } : { type });
}

function recordIn(json: string): object | undefined {
  try {
    const value: unknown = wellFormed(JSON.parse(json));
    return typeof value === 'object' && value ? value : undefined;
  } catch {
    return undefined; // as good as none
  }
}
