/*
 * Turns navigation records into analytics. takeEvery runs trackScreen for the records isNavigation
 * accepts; it tells EventTracker the route name and then, if the logging flag is on, logView sends
 * ProductAnalytics a named event. A record without a scene key ends the path at once.
 */
import { select, takeEvery } from 'typed-redux-saga';
import { TRACK_SCREEN_NAMES } from '../../../base/constants/trackScreenNames';
import { isNavigation, type NavigateRecord } from '../../../base/navigation/records';
import { sceneKeyFromAction } from '../../../base/navigation/sceneKeyFromAction';
import { guarded } from '../../../base/workflows/guarded';
import {
  getOrderRedesignV1Enabled,
  getPaymentsRedesignV1Enabled,
  getScreenAnalyticsLoggingEnabled,
} from '../../flags/store/selectors';
import { EventTracker } from '../EventTracker';
import { ProductAnalytics } from '../ProductAnalytics';

/** The store hears of each record that brought the consumer to another screen. */
export const trackScreens = guarded(
  takeEvery,
  isNavigation,
  function* trackScreen(record: NavigateRecord) {
    const routeName = sceneKeyFromAction(record);
    if (!routeName) return;
    EventTracker.trackScreen(routeName);
    // One snapshot serves both the logging flag here and the redesign flags in viewOf.
    const state: StoreState = yield* select();
    if (getScreenAnalyticsLoggingEnabled(state)) logView(routeName, record.params, state);
  },
);

function logView(routeName: string, params: NavigateRecord['params'], state: StoreState) {
  const screenName = TRACK_SCREEN_NAMES[routeName];
  if (!screenName) {
    // The splash screen may go without a name quietly; another unnamed route leaves a warning.
    // Neither is logged.
    if (routeName !== 'splashScreen') {
      console.warn(`Missing TRACK_SCREEN_NAMES key for : ${routeName}`);
    }
    return;
  }
  // Only a literal true holds the event back, and EventTracker has already been told of the screen
  // by then.
  if (params?.bypassEventLog === true) return;
  ProductAnalytics.logEventWithProps(`Viewed ${viewOf(routeName, state) ?? screenName}`, {
    screenName,
    routeName,
    logParams: params?.logParams,
  });
}

/** What redesigned screens are called in their event. */
function viewOf(routeName: string, state: StoreState) {
  // Only the event's title changes: it reads "Viewed Orders Tab - V2", while the screenName
  // property keeps the name from the table.
  if (routeName === 'orders' && getOrderRedesignV1Enabled(state)) return 'Orders Tab - V2';
  if (routeName === 'customPaymentBottomSheet' && getPaymentsRedesignV1Enabled(state)) {
    return 'Custom Amount';
  }
}
