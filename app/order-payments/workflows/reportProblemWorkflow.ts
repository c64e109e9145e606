import { put, select, takeLatest } from 'typed-redux-saga';
import { fromHere } from '../../base/navigation/fromHere';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import { appendPhoto } from '../../platform/photoLibrary';
import { doReportProblemRequest } from '../../services/api/orders';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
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
  const here = fromHere();
  const form = formOf(yield* select((state: StoreState) => state));
  const { isSuccess } = yield* answerTo(
    request(
      doReportProblemRequest,
      [REPORT_PROBLEM_SUCCESS, REPORT_PROBLEM_FAILURE],
      orderId,
      form,
    ),
  );
  if (!here.leadOn(isSuccess ? 'reportResult' : 'reportFailure', { orderId })) {
    const message = t(`orders.reportProblem.${isSuccess ? 'received' : 'failure'}`);
    yield* put(showOutcome(message, isSuccess ? 'SUCCESS' : 'FAILURE'));
  }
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
