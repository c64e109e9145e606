import * as keys from '../../base/constants/storageKeys';
import type { CountryCode, Region } from '../../base/settings';
import { getItem, removeItems, setItem } from '../../platform/storage';
import { recordError } from '../../services/reporting/errors';
import { isSameEmail } from '../isSameEmail';
import { CredentialStore } from './CredentialStore';
import { wrongPins } from './wrongPins';

type Maybe<T> = T | null | undefined;

/** With the copy of the device credential that a fingerprint or a PIN unlocks. */
interface QuickLogin {
  refreshToken: string;
  region: Region | null;
  countryCode: CountryCode | null;
}

/**
 * For the starts of the next hour. After a login by password, whose e-mail is given, the quick logins of the same
 * consumer take the new credential over.
 */
export async function saveLoginCreds(
  credential: string,
  email: Maybe<string>,
  region: Maybe<Region>,
  countryCode: Maybe<CountryCode>,
) {
  await CredentialStore.storeDeviceCredential(credential);
  // A full storage must not cost the consumer the session.
  await rememberLogin(credential, email, region, countryCode).catch(recordError);
}

async function rememberLogin(
  credential: string,
  email: Maybe<string>,
  region: Maybe<Region>,
  countryCode: Maybe<CountryCode>,
) {
  if (email) {
    await setItem(keys.LAST_USER_EMAIL, email);
    if (isSameEmail(await getItem(keys.TOUCH_ID_ENABLED_FOR), email)) {
      await CredentialStore.storeCredentialTouchID(credential);
    }
    if (isSameEmail(await getItem(keys.PIN_CODE_ENABLED_FOR), email)) {
      await CredentialStore.storeCredentialPinCode(credential);
    }
  }
  await keep(keys.BASIC_LOGIN_REGION, region);
  await keep(keys.BASIC_LOGIN_COUNTRY_CODE, countryCode);
}

/** False when it could not be stored. Nothing of it is left then. */
export const enableTouchId = (
  email: Maybe<string>,
  region: Maybe<Region>,
  countryCode: Maybe<CountryCode>,
) =>
  storeAll(email, disableTouchId, async (owner, credential) => {
    await CredentialStore.storeCredentialTouchID(credential);
    await setItem(keys.TOUCH_ID_ENABLED_FOR, owner);
    await keep(keys.TOUCH_ID_REGION, region);
    await keep(keys.TOUCH_ID_COUNTRY_CODE, countryCode);
  });

/** False when it could not be stored. Nothing of it is left then. */
export const enablePin = (
  pinCode: string,
  email: Maybe<string>,
  region: Maybe<Region>,
  countryCode: Maybe<CountryCode>,
) =>
  storeAll(email, disablePin, async (owner, credential) => {
    // First, or for a moment the new PIN would open the account of whoever had one before.
    await CredentialStore.deleteCredentialPinCode();
    await CredentialStore.storePinCode(owner, pinCode);
    await CredentialStore.storeCredentialPinCode(credential);
    await setItem(keys.PIN_CODE_ENABLED_FOR, owner);
    await keep(keys.PIN_REGION, region);
    await keep(keys.PIN_COUNTRY_CODE, countryCode);
    await wrongPins.forget();
  });

export async function disableTouchId() {
  await CredentialStore.deleteCredentialTouchID();
  await removeItems(keys.TOUCH_ID_ENABLED_FOR, keys.TOUCH_ID_REGION, keys.TOUCH_ID_COUNTRY_CODE);
}

/** The PIN itself stays until the next one takes its place; it opens nothing. */
export async function disablePin() {
  await CredentialStore.deleteCredentialPinCode();
  await removeItems(keys.PIN_CODE_ENABLED_FOR, keys.PIN_REGION, keys.PIN_COUNTRY_CODE);
}

/** Empty without a copy. The copy becomes the device credential, good for the next starts within an hour. */
export async function getTouchIdCreds(): Promise<Partial<QuickLogin>> {
  const copy = await CredentialStore.getDeviceCredentialTouchID();
  if (!copy) return {};
  const region = await regionAt(keys.TOUCH_ID_REGION);
  const countryCode = await countryAt(keys.TOUCH_ID_COUNTRY_CODE);
  await saveLoginCreds(copy.password, null, region, countryCode);
  return { refreshToken: copy.password, region, countryCode };
}

/** Empty without a copy. The device credential stays as it is. */
export async function getPinCreds(): Promise<Partial<QuickLogin & { pinCode: string | null }>> {
  const copy = await CredentialStore.getDeviceCredentialPinCode();
  if (!copy) return {};
  return {
    refreshToken: copy.password,
    region: await regionAt(keys.PIN_REGION),
    countryCode: await countryAt(keys.PIN_COUNTRY_CODE),
    pinCode: await CredentialStore.getPinCode(),
  };
}

async function storeAll(
  email: Maybe<string>,
  undo: () => Promise<void>,
  store: (email: string, credential: string) => Promise<void>,
) {
  try {
    const credential = await CredentialStore.getDeviceCredential(true);
    if (credential && email) {
      await store(email, credential);
      return true;
    }
  } catch (error) {
    recordError(error);
  }
  await undo().catch(recordError);
  return false;
}

async function keep(key: string, value: Maybe<string>) {
  if (value) await setItem(key, value);
}

const regionAt = (key: string) => getItem(key) as Promise<Region | null>;
const countryAt = (key: string) => getItem(key) as Promise<CountryCode | null>;
