/*
 * Asks for the stores and products a category page lacks and reports how the stores stand. When
 * the page comes to the front, `askForWhatLacks` checks the current state and dispatches just the
 * requests that are needed. The result then combines the missing stores with the request's record
 * into loading, failure and further-page values. Progress of the products is not part of it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { RECOMMENDED_CATEGORY_ID } from '../../base/constants/limits';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { getState } from '../../base/workflows/dispatch';
import { t } from '../../i18n/translator';
import { runAfterInteractions } from '../../platform/runAfterInteractions';
import { getProductListingCategoryEnabled } from '../../services/flags/store/selectors';
import { listCategoryStores, preloadStores } from '../store/actions';
import { listCategoryProducts } from '../store/productActions';
import type { CategoryRecord } from '../store/records';
import { listOfCategory } from '../store/requestNumbers';
import { getListRequest } from '../store/selectors';
import { shouldFetchStores } from './categoryPageSelectors';

/**
 * Products are wanted once for each category: after their first fetch, a change of filters or sort
 * does not bring them back here.
 */
const lacksProducts = (state: StoreState, { id }: CategoryRecord) =>
  getProductListingCategoryEnabled(state) &&
  id !== RECOMMENDED_CATEGORY_ID &&
  !state.products.hasDoneFirstFetch[id];

/** Why a link finds no category, unless they are still on their way. */
function getCategoriesFailure({ categories }: StoreState) {
  // The state's own message comes first. A finished fetch without one still gives the general
  // text, as the hook reads this when it has no category to show.
  if (categories.isFetching) return null;
  return categories.errorMessage ?? (categories.hasDoneFirstFetch ? t('errors.default2') : null);
}

/** Asks for what the category's page lacks, and tells how that stands. */
export function useCategoryRequests(category?: CategoryRecord) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  // Holds back the failure until this page has asked for itself, so an error left over from an
  // earlier visit does not show before the new attempt.
  const [hasAsked, setHasAsked] = useState(false);
  const isMissing = useSelector(
    (state: StoreState) => !category || shouldFetchStores(state, category),
  );
  const list = listOfCategory(category?.id ?? '');
  const request = useSelector(getListRequest(list));
  const categoriesFailure = useSelector(getCategoriesFailure);
  const message = category ? request?.errorMessage : categoriesFailure;

  function askForWhatLacks() {
    setHasAsked(true);
    if (!category) return;
    // Both checks read `getState()` at the moment of asking, because the call comes after the
    // interactions and the values of the last render may be out of date.
    if (lacksProducts(getState(), category)) dispatch(listCategoryProducts(category));
    if (shouldFetchStores(getState(), category)) dispatch(listCategoryStores(category));
  }

  // Each time the page comes in front: a page over it may have changed the filters that all share.
  const onShown = useEffectEvent(askForWhatLacks);
  // The effect event sees the latest category without being a dependency, so focus alone triggers
  // the asking. What `runAfterInteractions` returns becomes the effect's cleanup.
  useEffect(() => (isFocused ? runAfterInteractions(() => onShown()) : undefined), [isFocused]);

  function fetchNextPage() {
    // Read afresh on each call, so a call that comes while this list is being fetched, or when
    // there is no `next` link, does nothing.
    const { listRequests, links } = getState().store;
    if (category && !listRequests[list]?.isFetching && links[category.id]?.next)
      dispatch(listCategoryStores(category, true));
  }

  // Without a category there are no stores of its own to ask for, so trying again dispatches
  // `preloadStores` instead.
  const onTryAgain = category ? askForWhatLacks : () => void dispatch(preloadStores());
  // `isFetching` already holds before the first request goes out, as long as stores are missing. A
  // further page is kept out of it and reported apart, so the stores already listed do not count
  // as loading again.
  return {
    isFetching: isMissing || Boolean(request?.isFetching && !request.isFurtherPage),
    failure: hasAsked && isMissing && message ? { message, onTryAgain } : undefined,
    furtherPage: request?.isFurtherPage ? request : undefined,
    onFilterChange() {
      if (category) dispatch(listCategoryStores(category));
    },
    fetchNextPage,
  };
}
