import type { Action } from 'redux';
import { put, select, take, takeLatest } from 'typed-redux-saga';
import { getActiveRouteName } from '../../../base/navigation/activeRoute';
import { leave } from '../../../base/navigation/leave';
import { NavigationService } from '../../../base/navigation/NavigationService';
import { plain } from '../../../base/navigation/navigationActions';
import { guarded } from '../../../base/workflows/guarded';
import { GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST } from '../../../payment-methods/apple-pay/store/actions';
import { fieldInUse } from '../../../platform/keyboard';
import { runAfterInteractions } from '../../../platform/runAfterInteractions';
import { IsLoading } from '../../loading/isLoading';
import {
  APP_DID_ENTER_BACKGROUND,
  APP_DID_ENTER_FOREGROUND,
  APP_STATE_CHANGE_FINISHED,
  type appDidEnterBackground,
  type appDidEnterForeground,
  appStateChangeFinished,
} from '../store/actions';
import { getIsSplashScreenEnabled } from '../store/selectors';

const COVER = 'splashScreen';

/** True for the moves by which the cover comes and goes: the consumer stays where they were. */
export const isOfCover = ({ routeName, key }: Action & { routeName?: string; key?: string }) =>
  routeName === COVER || key === COVER;

/** What the consumer was typing in when the cover came. */
let coveredField: ReturnType<typeof fieldInUse> = null;

type AppMove = ReturnType<typeof appDidEnterBackground | typeof appDidEnterForeground>;

/** An iPhone keeps a picture of the app for its list of open apps: nobody's orders may be on it. */
function* cover({ type }: AppMove) {
  const route = getActiveRouteName();
  const isFetchingApplePayToken = yield* select(IsLoading, GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST);
  if (route !== COVER && isFetchingApplePayToken) return;

  if (type === APP_DID_ENTER_FOREGROUND) {
    if (route === COVER) {
      leave(COVER, { keepsErrors: true });
      runAfterInteractions(() => coveredField?.focus());
    }
  } else if (route !== 'tolvenarCardBottomSheet' && (yield* select(getIsSplashScreenEnabled))) {
    coveredField = fieldInUse();
    NavigationService.dispatch({ ...plain(COVER), keepsErrors: true });
  }
  yield* put(appStateChangeFinished());
}

export const watchPrivacyCover = guarded<AppMove>(
  takeLatest,
  [APP_DID_ENTER_BACKGROUND, APP_DID_ENTER_FOREGROUND],
  cover,
);

/** What is opened over the cover takes its place, although the app is still out of sight. */
export function* waitForUncovering() {
  while (getActiveRouteName() === COVER) yield* take(APP_STATE_CHANGE_FINISHED);
}
