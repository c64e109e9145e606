/*
 * Starts all workflows that concern the phone, side by side. Some read a fact once and end, others
 * watch for actions or events as long as the app runs. They share no variables here and meet
 * through the store and the request context.
 */
import { all, fork, select, takeEvery } from 'typed-redux-saga';
import { isIOS } from '../../../base/platformHelpers';
import { guard, guarded } from '../../../base/workflows/guarded';
import { requestContext } from '../../request/requestContext';
import { CONNECTION_STATUS_CHANGE } from '../store/actions';
import { getDeviceConnection } from '../store/selectors';
import {
  checkContactless,
  checkGooglePay,
  tellRequestsOfDevice,
  watchGooglePay,
} from './deviceFacts';
import { keepSeonFingerprint, watchThreatmetrixProfiling } from './deviceProfiling';
import { handleForegroundMessages } from './foregroundMessages';
import { getNotificationToken } from './getNotificationToken';
import { reportOpenedNotifications, watchOpenedNotifications } from './openedNotifications';
import { watchPrivacyCover } from './privacyCover';
import { watchNewPushTokens } from './pushTokens';

const watchConnection = guarded(takeEvery, CONNECTION_STATUS_CHANGE, function* tellRequests() {
  // The reducer has handled the action before a saga sees it, so this selects the new record,
  // already in header form.
  requestContext.setConnection(yield* select(getDeviceConnection));
});

/**
 * They are started in this order. The platform is looked at once, when the module loads.
 */
const workflows = [
  tellRequestsOfDevice,
  checkContactless,
  watchConnection,
  watchThreatmetrixProfiling,
  getNotificationToken,
  handleForegroundMessages,
  watchNewPushTokens,
  watchGooglePay,
  reportOpenedNotifications,
  checkGooglePay,
  ...(isIOS ? [watchPrivacyCover] : []),
  watchOpenedNotifications,
  keepSeonFingerprint,
];

/** What the app learns of the phone, and what the phone brings into the app. */
export function* deviceRootSaga(): Generator {
  // `fork` does not wait, so an endless watcher can't hold up those after it. Each has a guard of
  // its own.
  yield* all(workflows.map((workflow) => fork(guard(workflow))));
}
