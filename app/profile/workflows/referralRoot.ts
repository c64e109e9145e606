import { put, select, takeEvery } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { doReferralLinkRequest } from '../../services/api/rewards';
import { mobileApiProxyRequest } from '../../services/requestActions';
import { getConsumerId, getEmail, getNames } from '../store/consumerSelectors';
import * as referral from '../store/referralActions';

function* requestLink() {
  const id = yield* select(getConsumerId);
  const email = yield* select(getEmail);
  const { givenNames, surname } = yield* select(getNames);
  yield* put(
    mobileApiProxyRequest(
      doReferralLinkRequest,
      [referral.GET_REFERRAL_LINK_SUCCESS, referral.GET_REFERRAL_LINK_FAILURE],
      id ?? '',
      email ?? '',
      givenNames,
      surname,
    ),
  );
}

export const referralRoot = guarded(takeEvery, referral.GET_REFERRAL_LINK, requestLink);
