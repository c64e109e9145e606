import { call, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import * as keys from '../../base/constants/storageKeys';
import { guarded } from '../../base/workflows/guarded';
import { currentLocale } from '../../i18n/translator';
import { CredentialStore } from '../../login/credentials/CredentialStore';
import { getRegionFromCountryCode } from '../../login/credentials/regionHelpers';
import { forgetSites } from '../../platform/cookies';
import { removeItems, setItem } from '../../platform/storage';
import { getConsumerId } from '../../profile/store/consumerSelectors';
import { takeRegionOver } from '../../profile/takeRegionOver';
import { doRegisterRequest } from '../../services/api/signIn';
import { getNotificationToken } from '../../services/device/workflows/getNotificationToken';
import { recordError } from '../../services/reporting/errors';
import { startTrace } from '../../services/reporting/traces';
import { requestContext } from '../../services/request/requestContext';
import { isBackAtSignUp } from '../signUpSteps';
import {
  REGISTER_ERROR,
  REGISTER_REQUEST,
  type register,
  registerSuccess,
  resetStep,
  verifyRequired,
} from '../store/actions';
import { forgetHeldConsumer } from './forgetHeldConsumer';

function* doRegister({
  email,
  password,
  mobile,
  countryCode,
}: ReturnType<typeof register>): SagaGenerator<void> {
  const trace = startTrace({ name: 'register' });
  try {
    const token = yield* getNotificationToken();
    const region = getRegionFromCountryCode(countryCode);
    // The registration must go where its code will go, not where the last login went.
    requestContext.setRegion(region);
    requestContext.setCountryCode(countryCode);
    const { data } = yield* call(() =>
      doRegisterRequest(email, password, mobile, countryCode, token, currentLocale()),
    );
    if (!(yield* isBackAtSignUp())) {
      // Somebody else may be signed in by now: nothing of theirs must give way.
      yield* put({ type: REGISTER_ERROR });
      return;
    }
    forgetSites().catch(recordError); // of whoever used the phone before
    // Somebody who went back to the first step, or whose sign-in failed, was never signed out.
    const isSomebodyHeld = Boolean(yield* select(getConsumerId));
    if (isSomebodyHeld) yield* call(CredentialStore.deleteDeviceCredential);
    yield* call(CredentialStore.storeRegistrationId, data.id);
    yield* call(rememberNewcomer, {
      [keys.LAST_USER_EMAIL]: email,
      [keys.LAST_USER_MOBILE]: mobile,
      [keys.BASIC_LOGIN_REGION]: region,
      [keys.BASIC_LOGIN_COUNTRY_CODE]: countryCode,
    });
    if (isSomebodyHeld) yield* forgetHeldConsumer({ region, countryCode });
    yield* put(registerSuccess(data.id, email, mobile));
    yield* takeRegionOver(region, countryCode);
    yield* put(verifyRequired());
  } catch (error) {
    yield* put({ type: REGISTER_ERROR, error });
    yield* put(resetStep());
  } finally {
    trace.stop();
  }
}

/** The service has the account by now: a full storage must not make the sign-up look refused. */
async function rememberNewcomer(items: Record<string, string>) {
  try {
    await removeItems(...keys.ONBOARDING_FLAGS);
    await Promise.all(Object.entries(items).map(([key, value]) => setItem(key, value)));
  } catch (error) {
    recordError(error);
  }
}

export const watchRegister = guarded(takeLatest, REGISTER_REQUEST, doRegister);
