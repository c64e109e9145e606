/*
 * Asks the service for a new code for a registration under way and puts the outcome into the
 * store. The old design is done with that, while the redesign also queues a snack bar.
 */
import { call, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { t } from '../../i18n/translator';
import { getRegion } from '../../profile/store/consumerSelectors';
import { doResendVerifyRequest } from '../../services/api/signIn';
import { getRegistrationRedesignV1Enabled } from '../../services/flags/store/selectors';
import { queueSnackBar } from '../../ui/snackBar/store/actions';
import * as register from '../store/actions';

function* resendVerifyCode({
  registrationId,
}: ReturnType<typeof register.resendVerifyCode>): SagaGenerator<void> {
  try {
    const region = yield* select(getRegion);
    // Read before the request, so the notice suits the design in which the code was asked for.
    const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
    yield* call(doResendVerifyRequest, registrationId, region);
    yield* put({ type: register.RESEND_VERIFY_SUCCESS });
    if (!isRedesigned) return;
    const message = t('register.reducer.RESEND_VERIFY_SUCCESS.successNoticeV2');
    yield* put(queueSnackBar({ message }));
  } catch (error) {
    // An id that the service doesn't know ends here, with 'registration_not_found' as the
    // errorKey.
    yield* put({ type: register.RESEND_VERIFY_FAILURE, error });
  }
}

export const watchResendVerifyCode = guarded(
  takeLatest,
  register.RESEND_VERIFY_REQUEST,
  resendVerifyCode,
);
