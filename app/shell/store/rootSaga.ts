import { all, call, fork, take } from 'typed-redux-saga';
import { recordError } from '../../services/reporting/errors';
import { features } from '../registry/features';

export const APP_DID_MOUNT = 'APP_DID_MOUNT';

/** In this order: who stands first is listening when a later one begins. */
export const roots = [
  'preloadRootSaga',
  'authRootSaga',
  'apiRequestRootSaga',
  'dataFetchRootSaga',
  'registrationRootSaga',
  'cardsRootSaga',
  'preApprovalsRootSaga',
  'consumerRootSaga',
  'addressValidationRootSaga',
  'deviceRootSaga',
  'ordersRootSaga',
  'orderPaymentsRootSaga',
  'orphanedRefundsRootSaga',
  'paymentMethodNavigationRootSaga',
  'orderReturnRootSaga',
  'reportProblemRootSaga',
  'bankAccountRootSaga',
  'storesRootSaga',
  'passwordResetRootSaga',
  'categoriesRootSaga',
  'searchRootSaga',
  'locationsRootSaga',
  'promoEventsRootSaga',
  'navigationRootSaga',
  'qrCodeRootSaga',
  'idCheckRootSaga',
  'helpCenterRoot',
  'flagAnalyticsRootSaga',
  'analyticsRootSaga',
  'TealiumEventsSaga',
  'deepLinkingRoot',
  'linkedAccountsRootSaga',
  'creditLimitRootSaga',
  'productsRoot',
  'applePayRootSaga',
  'tolvenarCardRootSaga',
  'loyaltyRoot',
  'referralRoot',
  'favoritesRootSaga',
  'snackBarRootSaga',
  'toastRootSaga',
  'storeOfferRootSaga',
];

type Workflow = () => Generator;
const brought: Record<string, Workflow> = Object.assign(
  {},
  ...features.map((feature) => feature.workflows),
);

export function* rootSaga(): Generator {
  yield* take(APP_DID_MOUNT);
  const present = roots.flatMap((name) => brought[name] ?? []);
  yield* all(present.map((root) => fork(keepRunning, root)));
}

/** A root that fails is recorded and begins anew, unless it failed before it waited for anything. */
export function* keepRunning(root: Workflow): Generator {
  for (let hasWaited = true; hasWaited; ) {
    hasWaited = false;
    queueMicrotask(() => {
      hasWaited = true;
    });
    try {
      yield* call(root);
      return;
    } catch (error) {
      recordError(error);
    }
  }
}
