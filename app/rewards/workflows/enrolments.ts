import { put, select, takeEvery } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import {
  doChangeEnrollmentRequest,
  doGetNPUFEnrollmentRequest,
  doPutNPUFEnrollmentRequest,
} from '../../services/api/rewards';
import { mobileApiProxyRequest } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import * as loyalty from '../store/actions';
import { getLoyaltyV2FeaturedOffersEnabled } from '../store/selectors';

function* changeEnrollment({ optIn }: ReturnType<typeof loyalty.changeEnrollment>) {
  const { isSuccess } = yield* answerTo(
    mobileApiProxyRequest(
      doChangeEnrollmentRequest,
      [loyalty.CHANGE_ENROLLMENT_SUCCESS, loyalty.CHANGE_ENROLLMENT_FAILURE],
      optIn,
    ),
  );
  if (isSuccess) yield* put(loyalty.getOffers(yield* select(getLoyaltyV2FeaturedOffersEnabled)));
}

export const watchChangeEnrollment = guarded(
  takeEvery,
  loyalty.CHANGE_ENROLLMENT_REQUEST,
  untilSignOut(changeEnrollment),
);

export const watchGetNPUFEnrollment = guarded(
  takeEvery,
  loyalty.GET_NPUF_ENROLLMENT_REQUEST,
  function* read() {
    yield* put(
      mobileApiProxyRequest(doGetNPUFEnrollmentRequest, [
        loyalty.GET_NPUF_ENROLLMENT_SUCCESS,
        loyalty.GET_NPUF_ENROLLMENT_FAILURE,
      ]),
    );
  },
);

export const watchChangeNPUFEnrollment = guarded<ReturnType<typeof loyalty.changeNPUFEnrollment>>(
  takeEvery,
  loyalty.CHANGE_NPUF_ENROLLMENT_REQUEST,
  function* change({ enrollNPUF }) {
    yield* put(
      mobileApiProxyRequest(
        doPutNPUFEnrollmentRequest,
        [loyalty.CHANGE_NPUF_ENROLLMENT_SUCCESS, loyalty.CHANGE_NPUF_ENROLLMENT_FAILURE],
        enrollNPUF,
      ),
    );
  },
);
