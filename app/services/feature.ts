/*
 * Bundles the reducers and the long-running workflows of the services into one record, so that the
 * app can take them in as a single feature.
 */
import type { Feature } from '../base/Feature';
import { analyticsRootSaga } from './analytics/workflows/analyticsRootSaga';
import { TealiumEventsSaga } from './analytics/workflows/TealiumEventsSaga';
import { deviceReducer } from './device/store/reducer';
import { deviceRootSaga } from './device/workflows/deviceRootSaga';
import { flagAnalyticsRootSaga } from './flags/flagAnalyticsRootSaga';
import { featureFlagsReducer } from './flags/store/reducer';
import { helpCenterRoot } from './helpdesk/helpCenterRoot';
import { loadingReducer } from './loading/reducer';
import { dataFetchRootSaga } from './typed/apiCache';
import { apiRequestRootSaga } from './workflows/requests';

/**
 * Some of these workflows only listen: flagAnalyticsRootSaga hears SET_FLAGS from the moment it
 * runs, so flags that were set before it started are not told to analytics.
 */
export const feature: Feature = {
  reducers: { device: deviceReducer, featureFlags: featureFlagsReducer, loading: loadingReducer },
  workflows: {
    apiRequestRootSaga,
    dataFetchRootSaga,
    deviceRootSaga,
    helpCenterRoot,
    flagAnalyticsRootSaga,
    analyticsRootSaga,
    TealiumEventsSaga,
  },
};
