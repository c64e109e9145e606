/*
 * Shows the push permission screen of the current design once on an iPhone and waits until the
 * consumer moves on. A failure has no area here, so it logs no analytics event and only puts the
 * non-critical failure action.
 */
import { call, select, take } from 'typed-redux-saga';
import { HAS_BEEN_PROMPTED_FOR_PUSH } from '../base/constants/storageKeys';
import { POST_AUTH_NEXT } from '../base/launch/actions';
import { leave } from '../base/navigation/leave';
import { moveNow } from '../base/navigation/moveNow';
import { plain } from '../base/navigation/navigationActions';
import { isIOS } from '../base/platformHelpers';
import { remember } from '../services/deviceMemory';
import { getRegistrationRedesignV1Enabled } from '../services/flags/store/selectors';
import { isAnySet } from './isAnySet';
import { oneTimePrompt, uncovered } from './oneTimePrompt';

/** Only iPhones want to be asked before the app may send push messages. */
export const promptPushNotif = oneTimePrompt(
  { message: 'PUSH NOTIFICATION PROMPT FAILED' },
  uncovered(function* offerPush() {
    // Read once, before the wait, so the screen left below is the one that was opened even if the
    // flag changes meanwhile.
    const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
    // The platform is tested first, so other phones never read the storage here.
    if (!isIOS || (yield* call(isAnySet, HAS_BEEN_PROMPTED_FOR_PUSH))) return;
    const screen = isRedesigned ? 'registerForPushNotificationsV2' : 'registerForPushNotifications';
    moveNow(plain(screen));
    yield* take(POST_AUTH_NEXT);
    if (!isRedesigned) leave(screen);
    remember(HAS_BEEN_PROMPTED_FOR_PUSH, 'true');
  }),
);
