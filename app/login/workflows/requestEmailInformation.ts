import { call, type SagaGenerator, select } from 'typed-redux-saga';
import type { Region } from '../../base/settings';
import { doEmailInformation } from '../../services/api/signIn';
import { getSeonDeviceInfoIf } from '../../services/device/store/selectors';
import { getNotificationToken } from '../../services/device/workflows/getNotificationToken';
import { getSeonManagementEmailLookupEnabled } from '../../services/flags/store/selectors';

interface EmailInformation {
  exists: boolean;
  /** Partly hidden. */
  mobile: string | null;
  shouldDisableEmailVerification: boolean;
}

/** What the service tells of an account to someone who is not signed in: where it can send a code. */
export function* requestEmailInformation(
  email: string,
  region: Region | undefined,
): SagaGenerator<Partial<EmailInformation> | null> {
  const pushToken = yield* getNotificationToken();
  const deviceInfo = yield* select(getSeonDeviceInfoIf(getSeonManagementEmailLookupEnabled));
  const reply = yield* call(doEmailInformation, email, region, pushToken, deviceInfo);
  return reply as Partial<EmailInformation> | null;
}
