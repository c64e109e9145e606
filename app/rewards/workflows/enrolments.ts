import { put, select, takeEvery, takeLeading } from 'typed-redux-saga';
import { getState } from '../../base/workflows/dispatch';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import {
  doChangeEnrollmentRequest,
  doGetNPUFEnrollmentRequest,
  doPutNPUFEnrollmentRequest,
} from '../../services/api/rewards';
import { mobileApiProxyRequest } from '../../services/requestActions';
import { errand } from '../../services/workflows/errand';
import * as loyalty from '../store/actions';
import {
  getIsEnrolled,
  getLoyaltyStatus,
  getLoyaltyV2FeaturedOffersEnabled,
  getNPUFEnrollment,
} from '../store/selectors';
import { changing, upToDate } from './overlaps';

function* changeEnrollment({ optIn }: ReturnType<typeof loyalty.changeEnrollment>) {
  const isMade = (state: StoreState) => getIsEnrolled(state) === optIn;
  const isBusy = (state: StoreState) => getLoyaltyStatus(state).isFetching;
  const { outcome } = yield* errand(
    mobileApiProxyRequest(
      changing(doChangeEnrollmentRequest),
      [loyalty.CHANGE_ENROLLMENT_SUCCESS, loyalty.CHANGE_ENROLLMENT_FAILURE],
      optIn,
    ),
    {
      // The answer itself brings the news. A status that is still busy has had none, whatever else was read.
      readAnew: () => (isBusy(getState()) || !isMade(getState()) ? loyalty.getLoyaltyStatus() : []),
      failure: () => t('errors.default'),
      isMade,
      reply: () => ({ isEnrolled: optIn }),
    },
  );
  if (outcome === 'done')
    yield* put(loyalty.getOffers(yield* select(getLoyaltyV2FeaturedOffersEnabled)));
}

// Presses may arrive together, before the button shows that it is busy.
export const watchChangeEnrollment = guarded(
  takeLeading,
  loyalty.CHANGE_ENROLLMENT_REQUEST,
  untilSignOut(changeEnrollment),
);

export const watchGetNPUFEnrollment = guarded(
  takeEvery,
  loyalty.GET_NPUF_ENROLLMENT_REQUEST,
  function* read() {
    yield* put(
      mobileApiProxyRequest(upToDate(doGetNPUFEnrollmentRequest), [
        loyalty.GET_NPUF_ENROLLMENT_SUCCESS,
        loyalty.GET_NPUF_ENROLLMENT_FAILURE,
      ]),
    );
  },
);

export const watchChangeNPUFEnrollment = guarded<ReturnType<typeof loyalty.changeNPUFEnrollment>>(
  takeLeading,
  loyalty.CHANGE_NPUF_ENROLLMENT_REQUEST,
  untilSignOut(function* change({ enrollNPUF }) {
    yield* errand(
      mobileApiProxyRequest(
        changing(doPutNPUFEnrollmentRequest),
        [loyalty.CHANGE_NPUF_ENROLLMENT_SUCCESS, loyalty.CHANGE_NPUF_ENROLLMENT_FAILURE],
        enrollNPUF,
      ),
      {
        readAnew: () => (getNPUFEnrollment(getState()).error ? loyalty.getNPUFEnrollment() : []),
        failure: () => t('errors.default'),
        isMade: (state) => getNPUFEnrollment(state).isEnrolled === enrollNPUF,
        reply: () => ({ npufEnrollment: enrollNPUF }),
      },
    );
  }),
);
