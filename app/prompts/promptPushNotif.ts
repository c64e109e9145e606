import { call, select, take } from 'typed-redux-saga';
import { HAS_BEEN_PROMPTED_FOR_PUSH } from '../base/constants/storageKeys';
import { POST_AUTH_NEXT } from '../base/launch/actions';
import { NavigationService } from '../base/navigation/NavigationService';
import { isIOS } from '../base/platformHelpers';
import { remember } from '../services/deviceMemory';
import { getRegistrationRedesignV1Enabled } from '../services/flags/store/selectors';
import { isAnySet } from './isAnySet';
import { oneTimePrompt, uncovered } from './oneTimePrompt';

/** Only iPhones want to be asked before the app may send push messages. */
export const promptPushNotif = oneTimePrompt(
  { message: 'PUSH NOTIFICATION PROMPT FAILED' },
  uncovered(function* offerPush() {
    const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
    if (!isIOS || (yield* call(isAnySet, HAS_BEEN_PROMPTED_FOR_PUSH))) return;
    const screen = isRedesigned ? 'registerForPushNotificationsV2' : 'registerForPushNotifications';
    NavigationService.navigate(screen);
    yield* take(POST_AUTH_NEXT);
    if (!isRedesigned) NavigationService.goBack();
    remember(HAS_BEEN_PROMPTED_FOR_PUSH, 'true');
  }),
);
