import { all, fork } from 'typed-redux-saga';
import { watchFetchSdkToken, watchSubmitCheck } from './captureDocument';
import {
  watchCreditHeaderRequest,
  watchShowIdCheckResultOrFinish,
  watchSoftIdCheckAddressVerified,
  watchVerifyConsumerProfile,
} from './checkProfile';
import { watchFetchPassportCountries, watchSelectPassportCountryCode } from './passportCountries';
import {
  watchFetchConsumerIdentities,
  watchRefreshIdentityStatus,
} from './refreshConsumerIdentities';
import {
  watchLeavingByLink,
  watchNavigateBack,
  watchStartIdCheckFromFailedPreApproval,
  watchStartIdCheckFromProfile,
  watchStartIdCheckWorkflow,
} from './startIdCheck';
import { watchVerifyLicence, watchVerifyMedicare, watchVerifyPassport } from './verifyDocument';

const watchers = [
  watchStartIdCheckWorkflow,
  watchCreditHeaderRequest,
  watchVerifyLicence,
  watchVerifyMedicare,
  watchVerifyPassport,
  watchVerifyConsumerProfile,
  watchShowIdCheckResultOrFinish,
  watchFetchSdkToken,
  watchSubmitCheck,
  watchFetchPassportCountries,
  watchSoftIdCheckAddressVerified,
  watchNavigateBack,
  watchLeavingByLink,
  watchStartIdCheckFromProfile,
  watchStartIdCheckFromFailedPreApproval,
  watchSelectPassportCountryCode,
  watchFetchConsumerIdentities,
  watchRefreshIdentityStatus,
];

export function* idCheckRootSaga(): Generator {
  yield* all(watchers.map((watch) => fork(watch)));
}
