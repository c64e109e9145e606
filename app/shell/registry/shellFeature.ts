import type { Feature } from '../../base/Feature';
import { launchReducer } from '../launch/store/reducer';
import { preloadRootSaga } from '../launch/workflows/preloadRootSaga';
import { deepLinkingRoot } from '../links/deepLinkingRoot';
import { navigationRootSaga } from '../navigation/clearErrors';

export const feature: Feature = {
  reducers: { launch: launchReducer },
  workflows: { deepLinkingRoot, navigationRootSaga, preloadRootSaga },
};
