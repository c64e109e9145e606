import { put, type SagaGenerator, takeLatest } from 'typed-redux-saga';
import { fromHere } from '../../../base/navigation/fromHere';
import { guarded } from '../../../base/workflows/guarded';
import { fetchConsumerRegion } from '../../../profile/fetchConsumerRegion';
import { startTrace } from '../../../services/reporting/traces';
import { requestEmailInformation } from '../../workflows/requestEmailInformation';
import * as reset from '../store/actions';
import { track } from './resetStep';

const name = 'email_information';

type EmailLookUp = ReturnType<typeof reset.fetchEmailInformation>;

/** Finds the account, and with it where a code can be sent. */
function* doEmailInformation({ email }: EmailLookUp): SagaGenerator<void> {
  const trace = startTrace({ name });
  const here = fromHere();
  try {
    const region = yield* fetchConsumerRegion(email);
    const data = yield* requestEmailInformation(email, region);
    yield* put({ type: reset.EMAIL_INFORMATION_SUCCESS, data });
    if (data?.exists === true) {
      track(name, 'success');
      here.leadOn('requestPasswordReset', { resetEmail: email });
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

export const watchEmailInformation = guarded<EmailLookUp>(
  takeLatest,
  reset.EMAIL_INFORMATION_REQUEST,
  doEmailInformation,
);
