import { call, delay, put, race, type SagaGenerator, select } from 'typed-redux-saga';
import * as keys from '../../base/constants/storageKeys';
import { type CountryCode, type Region, settings } from '../../base/settings';
import { initialiseLocale, loadTextsForPhone } from '../../i18n/locale';
import { currentLocale } from '../../i18n/translator';
import { getItem } from '../../platform/storage';
import { takeRegionOver } from '../../profile/takeRegionOver';
import { loadAnonymousFeatureFlags } from '../../services/flags/loadFeatureFlags';
import { identifyDeviceForErrors, recordError } from '../../services/reporting/errors';
import { CredentialStore } from '../credentials/CredentialStore';
import { PIN_CODE_SET, TOUCH_ID_SET, USER_EMAIL_SET } from '../store/actions';
import { getAuth } from '../store/selectors';

/** Who has signed out sees nothing but the spinner meanwhile. */
const LONGEST_WAIT = 2000;

/** What the phone remembers of the last consumer, and the language and flags that follow from it. */
export function* loadStoredLoginState({ isSignedOut = false } = {}): SagaGenerator<void> {
  const [touchIDEnabledFor, pinCodeEnabledFor, userEmail, storedRegion, storedCountry] =
    yield* call(readAll);
  // The store keeps both over a sign-out, but a sign-up ends those of whoever had the phone before.
  const held = yield* select(getAuth);
  if (touchIDEnabledFor || held.touchIDEnabledFor) {
    yield* put({ type: TOUCH_ID_SET, touchIDEnabledFor });
  }
  if (pinCodeEnabledFor || held.pinCodeEnabledFor) {
    yield* put({ type: PIN_CODE_SET, pinCodeEnabledFor });
  }
  if (userEmail) yield* put({ type: USER_EMAIL_SET, userEmail });

  const region = ((userEmail && storedRegion) || settings.defaultRegion) as Region;
  const countryCode = ((userEmail && storedCountry) || null) as CountryCode | null;
  yield* call(loadTextsForPhone);
  initialiseLocale(region, countryCode);
  yield* takeRegionOver(region, countryCode);

  if (isSignedOut) {
    yield* race({
      loaded: call(loadFlagsOfNobody, region, countryCode),
      late: delay(LONGEST_WAIT),
    });
  } else if (!(yield* call(CredentialStore.getDeviceCredential))) {
    yield* loadFlagsOfNobody(region, countryCode);
  }
  yield* call(identifyDeviceForErrors);
}

const readAll = () =>
  Promise.all(
    [
      keys.TOUCH_ID_ENABLED_FOR,
      keys.PIN_CODE_ENABLED_FOR,
      keys.LAST_USER_EMAIL,
      keys.BASIC_LOGIN_REGION,
      keys.BASIC_LOGIN_COUNTRY_CODE,
    ].map(getItem),
  );

/** Without them the app goes by the flags it has. */
export function* loadFlagsOfNobody(
  region: Region | null,
  countryCode: CountryCode | null,
): SagaGenerator<void> {
  try {
    yield* loadAnonymousFeatureFlags({ region, countryCode, locale: currentLocale() });
  } catch (error) {
    recordError(error);
  }
}
