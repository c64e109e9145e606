import { all, fork, put, type SagaGenerator, takeLatest } from 'typed-redux-saga';
import { NavigationService } from '../../base/navigation/NavigationService';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import { EventTracker } from '../../services/analytics/EventTracker';
import { doAddFlyerDetails, doRemoveFlyerDetails } from '../../services/api/account';
import { type RequestAction, request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import { showToast } from '../../ui/toast/store/actions';
import { fetchConsumer } from '../store/consumerActions';
import * as linked from '../store/linkedAccountsActions';

function* link({ flyerDetails }: ReturnType<typeof linked.addLinkedAccountsFlyerDetails>) {
  const answers = [linked.ADD_FLYER_DETAILS_SUCCESS, linked.ADD_FLYER_DETAILS_FAILURE] as const;
  const isLinked = yield* change('add', request(doAddFlyerDetails, answers, { flyerDetails }));
  // Only the consumer record tells since when.
  if (isLinked) yield* put(fetchConsumer());
}

function* unlink({ flyerDetails }: ReturnType<typeof linked.removeLinkedAccountsFlyerDetails>) {
  const answers = [
    linked.REMOVE_FLYER_DETAILS_SUCCESS,
    linked.REMOVE_FLYER_DETAILS_FAILURE,
  ] as const;
  yield* change('remove', request(doRemoveFlyerDetails, answers, { flyerDetails }));
}

function* change(verb: 'add' | 'remove', call: RequestAction): SagaGenerator<boolean> {
  const { isSuccess, error } = yield* answerTo(call);
  if (isSuccess) {
    yield* put(showToast(t(`linkedAccounts.toast.${verb}FlyerDetailSuccess`)));
    NavigationService.navigate('updateProfile');
  } else {
    const metric = `failure_${error?.json?.errorCode ?? ''}`;
    EventTracker.trackEvent(`metric_consumer_update_${verb}_flyer`, { metric });
  }
  return isSuccess;
}

const watchConsumerFlyerDetailsAdd = guarded(
  takeLatest,
  linked.ADD_FLYER_DETAILS_REQUEST,
  untilSignOut(link),
);
const watchConsumerFlyerDetailsRemove = guarded(
  takeLatest,
  linked.REMOVE_FLYER_DETAILS_REQUEST,
  untilSignOut(unlink),
);

export function* linkedAccountsRootSaga(): Generator {
  yield* all([fork(watchConsumerFlyerDetailsAdd), fork(watchConsumerFlyerDetailsRemove)]);
}
