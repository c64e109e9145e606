import { call, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { fetchConsumerRegion } from '../../../profile/fetchConsumerRegion';
import { doEmailInformation as doEmailInformationRequest } from '../../../services/api/signIn';
import { getSeonDeviceInfo } from '../../../services/device/store/selectors';
import { getNotificationToken } from '../../../services/device/workflows/getNotificationToken';
import { getSeonManagementEmailLookupEnabled } from '../../../services/flags/store/selectors';
import { startTrace } from '../../../services/reporting/traces';
import { NavigationService } from '../../../shell/navigation/NavigationService';
import { guarded } from '../../../shell/store/guarded';
import * as reset from '../store/actions';
import { track } from './resetStep';

const name = 'email_information';

type EmailLookUp = ReturnType<typeof reset.fetchEmailInformation>;

interface EmailInformation {
  exists: boolean;
  mobile: string | null;
  shouldDisableEmailVerification: boolean;
}

/** Finds the account, and with it where a code can be sent. */
function* doEmailInformation({ email }: EmailLookUp): SagaGenerator<void> {
  const trace = startTrace({ name });
  try {
    const data = yield* lookUp(email);
    yield* put({ type: reset.EMAIL_INFORMATION_SUCCESS, data });
    if (data?.exists === true) {
      track(name, 'success');
      NavigationService.navigate('requestPasswordReset', { resetEmail: email });
    } else {
      track(name, 'failure_unknown-email');
      const error = { json: { errorCode: 'unknown-email' } };
      yield* put({ type: reset.EMAIL_INFORMATION_FAILURE, error });
    }
  } catch (error) {
    track(name, 'failure_email_information');
    yield* put({ type: reset.EMAIL_INFORMATION_FAILURE, error });
  } finally {
    trace.stop();
  }
}

function* lookUp(email: string) {
  const region = yield* fetchConsumerRegion(email);
  const pushToken = yield* getNotificationToken();
  const tellsDevice = yield* select(getSeonManagementEmailLookupEnabled);
  const deviceInfo = tellsDevice ? yield* select(getSeonDeviceInfo) : '';
  const reply = yield* call(doEmailInformationRequest, email, region, pushToken, deviceInfo);
  return reply as Partial<EmailInformation> | null;
}

export const watchEmailInformation = guarded<EmailLookUp>(
  takeLatest,
  reset.EMAIL_INFORMATION_REQUEST,
  doEmailInformation,
);
