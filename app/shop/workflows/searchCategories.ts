/*
 * Searches the categories already in the state, without asking the service. The request brings a
 * text, the matches go out with the success action, and an error becomes the failure action that
 * ends the combined search.
 */
import { put, select, takeLatest } from 'typed-redux-saga';
import { inOrder } from '../../base/responseNormalizers';
import { guarded } from '../../base/workflows/guarded';
import {
  SEARCH_CATEGORIES_FAILURE,
  SEARCH_CATEGORIES_REQUEST,
  SEARCH_CATEGORIES_SUCCESS,
} from '../store/categoryActions';
import { getCategoryItems } from '../store/categorySelectors';
import {
  type CategoryRecord,
  type CategorySearchResult,
  isCategory,
  type Keyed,
} from '../store/records';

/** The categories with the text in their name, each followed by its sub-categories. */
function find(items: Keyed<CategoryRecord>, query: string) {
  const text = query.toLowerCase();
  // The map keeps the order of finding and drops repeats by id: the first result for an id wins.
  const found = new Map<string, CategorySearchResult>();
  for (const parent of Object.values(items)) {
    // This is a plain comparison of texts in small letters, so '(' or '.*' has no special meaning.
    // A category without a name is skipped.
    if (!isCategory(parent) || !parent.name?.toLowerCase().includes(text)) continue;
    // An id that has no item gives an empty list, which flatMap removes.
    const children = inOrder(parent.children).flatMap(({ id }) => items[id] ?? []);
    for (const result of [parent, ...children.map((child) => ({ ...child, parent }))]) {
      if (result.name && !found.has(result.id)) found.set(result.id, result);
    }
  }
  return [...found.values()];
}

function* searchCategories({ query }: { type: typeof SEARCH_CATEGORIES_REQUEST; query: string }) {
  try {
    const searchResults = find(yield* select(getCategoryItems), query);
    yield* put({ type: SEARCH_CATEGORIES_SUCCESS, searchResults });
  } catch (error) {
    yield* put({ type: SEARCH_CATEGORIES_FAILURE, error });
  }
}

export const watchSearchCategories = guarded(
  takeLatest,
  SEARCH_CATEGORIES_REQUEST,
  searchCategories,
);
