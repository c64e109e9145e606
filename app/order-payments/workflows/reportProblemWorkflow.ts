import { put, select, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import { appendPhoto } from '../../platform/photoLibrary';
import { doReportProblemRequest } from '../../services/api/orders';
import { request } from '../../services/requestActions';
import { errand } from '../../services/workflows/errand';
import { showOutcome } from '../../ui/toast/store/actions';
import {
  REPORT_PROBLEM_FAILURE,
  REPORT_PROBLEM_REQUEST,
  REPORT_PROBLEM_SUCCESS,
  type reportProblem,
} from '../store/reportProblemActions';
import { getImageFileList, getReason, getReasonDetail, getSubject } from '../store/selectors';

/** An upload may take minutes: who has left meanwhile hears by a toast how it ended. */
function* sendReport({ orderId }: ReturnType<typeof reportProblem>) {
  const form = formOf(yield* select((state: StoreState) => state));
  const { outcome, here } = yield* errand(
    request(
      doReportProblemRequest,
      [REPORT_PROBLEM_SUCCESS, REPORT_PROBLEM_FAILURE],
      orderId,
      form,
    ),
    { readAnew: () => [], failure: () => t('orders.reportProblem.failure') },
  );
  if (outcome === 'refused' || outcome === 'unsent') here.leadOn('reportFailure', { orderId });
  if (outcome === 'done' && !here.leadOn('reportResult', { orderId }))
    yield* put(showOutcome(t('orders.reportProblem.received'), 'SUCCESS'));
}

function formOf(state: StoreState) {
  const form = new FormData();
  form.append('reason', getReason(state) ?? '');
  form.append('reasonDetail', getReasonDetail(state) ?? '');
  form.append('subject', getSubject(state) ?? '');
  for (const photo of getImageFileList(state) ?? []) appendPhoto(form, 'files', photo);
  return form;
}

/** An upload has no time-out: a second submit is the way out of one that hangs. */
export const reportProblemWorkflow = guarded(
  takeLatest,
  REPORT_PROBLEM_REQUEST,
  untilSignOut(sendReport),
);
