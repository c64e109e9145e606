import { all, fork, put, takeEvery } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import { nameAsSent } from '../../register/checks/nameAsSent';
import { EventTracker } from '../../services/analytics/EventTracker';
import { doAddFlyerDetails, doRemoveFlyerDetails } from '../../services/api/account';
import { type ChangeRequest, request } from '../../services/requestActions';
import { errand } from '../../services/workflows/errand';
import { showToast } from '../../ui/toast/store/actions';
import { fetchConsumer } from '../store/consumerActions';
import * as linked from '../store/linkedAccountsActions';
import { getFlyerMemberId, getIsFlyerLinked } from '../store/linkedAccountsSelectors';

function* link({ flyerDetails: typed }: ReturnType<typeof linked.addLinkedAccountsFlyerDetails>) {
  const flyerDetails = { ...typed, surname: nameAsSent(typed.surname) };
  const answers = [linked.ADD_FLYER_DETAILS_SUCCESS, linked.ADD_FLYER_DETAILS_FAILURE] as const;
  yield* change(
    'add',
    request(doAddFlyerDetails, answers, { flyerDetails }),
    (state) => getFlyerMemberId(state) === flyerDetails.memberId,
  );
}

function* unlink({ flyerDetails }: ReturnType<typeof linked.removeLinkedAccountsFlyerDetails>) {
  const answers = [
    linked.REMOVE_FLYER_DETAILS_SUCCESS,
    linked.REMOVE_FLYER_DETAILS_FAILURE,
  ] as const;
  yield* change(
    'remove',
    request(doRemoveFlyerDetails, answers, { flyerDetails }),
    (state) => !getIsFlyerLinked(state),
  );
}

function* change(
  verb: 'add' | 'remove',
  call: ChangeRequest,
  isMade: (state: StoreState) => boolean,
) {
  const text = (outcome: 'Success' | 'Failure') =>
    t(`linkedAccounts.toast.${verb}FlyerDetail${outcome}`);
  const { outcome, error } = yield* errand(call, {
    readAnew: fetchConsumer, // only the consumer record tells since when
    failure: () => text('Failure'),
    isMade,
    *onceMade(here) {
      yield* put(showToast(text('Success')));
      here.leadOn('updateProfile');
    },
    reply: ({ linkedAccounts }) => linkedAccounts.qantasFrequentFlyer,
  });
  if (outcome !== 'done') {
    const metric = `failure_${error?.json?.errorCode ?? ''}`;
    EventTracker.trackEvent(`metric_consumer_update_${verb}_flyer`, { metric });
  }
}

const watchConsumerFlyerDetailsAdd = guarded(
  takeEvery,
  linked.ADD_FLYER_DETAILS_REQUEST,
  untilSignOut(link),
);
const watchConsumerFlyerDetailsRemove = guarded(
  takeEvery,
  linked.REMOVE_FLYER_DETAILS_REQUEST,
  untilSignOut(unlink),
);

export function* linkedAccountsRootSaga(): Generator {
  yield* all([fork(watchConsumerFlyerDetailsAdd), fork(watchConsumerFlyerDetailsRemove)]);
}
