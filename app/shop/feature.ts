/*
 * Gathers the reducers and workflows of the shop into one `Feature` value; it starts nothing
 * itself.
 */
import type { Feature } from '../base/Feature';
import { categoriesReducer } from './store/categoriesReducer';
import { locationsReducer } from './store/locationsReducer';
import { offersReducer } from './store/offersReducer';
import { productsReducer } from './store/productsReducer';
import { storeReducer } from './store/reducer';
import { searchReducer } from './store/searchReducer';
import { categoriesRootSaga } from './workflows/categoriesRootSaga';
import { locationsRootSaga } from './workflows/locationsRootSaga';
import { productsRoot } from './workflows/productsRoot';
import { searchRootSaga } from './workflows/searchRootSaga';
import { storeOfferRootSaga } from './workflows/storeOfferRootSaga';
import { storesRootSaga } from './workflows/storesRootSaga';

/**
 * The reducer keys match the slice names that selectors read: `getCategoryBySlug`, for example,
 * looks at `state.categories.hasDoneFirstFetch`. Renaming a key means changing those readers and
 * the `StoreState` type along with it.
 */
export const feature: Feature = {
  reducers: {
    store: storeReducer,
    search: searchReducer,
    categories: categoriesReducer,
    products: productsReducer,
    offers: offersReducer,
    locations: locationsReducer,
  },
  workflows: {
    storesRootSaga,
    searchRootSaga,
    categoriesRootSaga,
    productsRoot,
    storeOfferRootSaga,
    locationsRootSaga,
  },
};
