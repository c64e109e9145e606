import { call, delay, put, type SagaGenerator, select, take, takeLatest } from 'typed-redux-saga';
import { fromHere, type Here } from '../../base/navigation/fromHere';
import { moveNow } from '../../base/navigation/moveNow';
import { plain } from '../../base/navigation/navigationActions';
import { isNavigation } from '../../base/navigation/records';
import type { Region } from '../../base/settings';
import { guarded } from '../../base/workflows/guarded';
import { currentLocale } from '../../i18n/translator';
import { getRegion } from '../../profile/store/consumerSelectors';
import { EventTracker } from '../../services/analytics/EventTracker';
import {
  do2FAVerificationCheckRequest,
  do2FAVerificationCodeRequest,
} from '../../services/api/signIn';
import { CONNECTION_STATUS_CHANGE } from '../../services/device/store/actions';
import { getIsOffline } from '../../services/device/store/selectors';
import { getNotificationToken } from '../../services/device/workflows/getNotificationToken';
import { startTrace } from '../../services/reporting/traces';
import { outcomeOfFailure } from '../../services/request/ApiError';
import { isLoggingIn } from '../isLoggingIn';
import { readAccessToken } from '../readAccessToken';
import { DO_POST_EMAIL_LOGIN_FLOW, LOGIN_ERROR } from '../store/actions';
import * as twoFactor from '../store/twoFactorActions';
import { trackLogin } from './emailLogin';
import { failureCode } from './failure';
import { isRefused } from './isRefused';
import { requestEmailInformation } from './requestEmailInformation';
import { untilNextLogin } from './untilNextLogin';

interface TwoFactorStart {
  type: typeof twoFactor.START_2FA_FLOW;
  email: string;
  region?: Region;
}

/** Lets the consumer choose where the code goes, unless they have left the login meanwhile. */
function* doStart2FAFlow({ email, region }: TwoFactorStart): SagaGenerator<void> {
  try {
    const account = yield* requestEmailInformation(email, region);
    if (!account) throw new Error('unknown_error');
    const { mobile = null } = account;
    if (isLoggingIn()) moveNow(plain('twoFactorAuthPrompt', { mobile, email }));
  } catch (error) {
    trackLogin('failure_email_information_request');
    yield* put({ type: LOGIN_ERROR, error });
  }
}

type CodeRequest = ReturnType<typeof twoFactor.requestVerificationCode>;

function* doRequest2FACode({ email, sendBy }: CodeRequest): SagaGenerator<void> {
  const trace = startTrace({ name: 'request_2FA_code' });
  const here = fromHere();
  try {
    const region = yield* select(getRegion);
    yield* call(do2FAVerificationCodeRequest, email, sendBy, region, currentLocale());
    yield* put({ type: twoFactor.REQUEST_2FA_VERIFICATION_CODE_SUCCESS });
    here.leadOn('twoFactorAuthCheck', { email, sendBy });
  } catch (error) {
    const code = failureCode(error);
    EventTracker.trackEvent('metric_request_2FA_code', { metric: `failure_${code}` });
    if (code === 'verification_code_generation_not_allowed') yield* leaveFirst(here);
    yield* put({ type: twoFactor.REQUEST_2FA_VERIFICATION_CODE_FAILURE, error });
  } finally {
    trace.stop();
  }
}

type CodeCheck = ReturnType<typeof twoFactor.request2FAVerificationCheck>;

function* doCheck2FACode({ email, code: typed }: CodeCheck): SagaGenerator<void> {
  const trace = startTrace({ name: 'check_2FA_code' });
  const here = fromHere();
  try {
    const region = yield* select(getRegion);
    const pushToken = yield* getNotificationToken();
    const check = () => do2FAVerificationCheckRequest(email, typed, pushToken, region);
    const data = readAccessToken(yield* sendCode(check, here));
    yield* put({ type: twoFactor.REQUEST_2FA_VERIFICATION_CHECK_SUCCESS });
    yield* put({ type: DO_POST_EMAIL_LOGIN_FLOW, data, email });
  } catch (error) {
    const code = failureCode(error);
    EventTracker.trackEvent('metric_check_2FA_code', { metric: `failure_${code}` });
    if (code === CODE_IN_DOUBT) {
      here.leadOn('login');
      yield* delay(MOVE_TIME);
    } else if (code === 'max_sms_code_attempts' || code === 'sms_code_not_found') {
      yield* leaveFirst(here);
    }
    yield* put({ type: twoFactor.REQUEST_2FA_VERIFICATION_CHECK_FAILURE, error });
  } finally {
    trace.stop();
  }
}

const CODE_IN_DOUBT = 'code_in_doubt';

/**
 * The service takes a right code once. When the answer gets lost, a second try tells whether it has: then the login
 * must begin anew, since only the password opens the way to another code.
 */
function* sendCode(check: () => Promise<unknown>, here: Here): SagaGenerator<unknown> {
  const wasOffline = yield* select(getIsOffline);
  try {
    return yield* call(check);
  } catch (error) {
    const isOffline = wasOffline && (yield* select(getIsOffline));
    if (outcomeOfFailure(error, isOffline) !== 'unknown') throw error;
  }
  // Whoever has left the code's screen by then is not logged in over what they do now.
  if (!(yield* isStillHereOnceConnected(here))) throw { key: CODE_IN_DOUBT };
  try {
    return yield* call(check);
  } catch (error) {
    const isStillGood = isRefused(error) && failureCode(error) !== 'sms_code_not_found';
    throw isStillGood ? error : { key: CODE_IN_DOUBT };
  }
}

/** A call may fail a moment before the phone says that the connection is gone. */
const TIME_TO_NOTICE = 1000;

function* isStillHereOnceConnected(here: Here): SagaGenerator<boolean> {
  yield* delay(TIME_TO_NOTICE);
  while (here.isInFront() && (yield* select(getIsOffline))) {
    yield* take([CONNECTION_STATUS_CHANGE, isNavigation]);
  }
  return here.isInFront();
}

/** Until another screen stands. The text of the failure belongs to that one. */
const MOVE_TIME = 350;

/** No code can help here any more. */
function* leaveFirst(here: Here) {
  here.goBack();
  yield* delay(MOVE_TIME);
}

export const watch2FARequest = guarded<TwoFactorStart>(
  takeLatest,
  twoFactor.START_2FA_FLOW,
  untilNextLogin(doStart2FAFlow),
);
export const watch2FAVerificationCodeRequest = guarded<CodeRequest>(
  takeLatest,
  twoFactor.REQUEST_2FA_VERIFICATION_CODE,
  untilNextLogin(doRequest2FACode),
);
export const watch2FAVerificationCheckRequest = guarded<CodeCheck>(
  takeLatest,
  twoFactor.REQUEST_2FA_VERIFICATION_CHECK,
  untilNextLogin(doCheck2FACode),
);
