import * as stores from './actions';
import { failureOf } from './failures';
import type { Keyed } from './records';
import { FULL_SEARCH, listOfCategory } from './requestNumbers';
import type { ShopAction } from './ShopAction';

/** How the last request for one list stands, while it is under way and after a failure. */
export interface ListRequest {
  isFetching: boolean;
  isFurtherPage: boolean;
  errorMessage: string | null;
}

/** By list, named as in `shownAnswers`. */
export type ListRequests = Keyed<ListRequest>;

const begun = (isFurtherPage = false): ListRequest => ({
  isFetching: true,
  isFurtherPage,
  errorMessage: null,
});

function failed({ isFurtherPage }: ListRequest, action: ShopAction): ListRequest | undefined {
  const failure = failureOf(action, 'errors.default2');
  return failure && { isFetching: false, isFurtherPage, errorMessage: failure.errorMessage };
}

export function listRequestsAfter(requests: ListRequests, action: ShopAction): ListRequests {
  const { category, pagination, autocomplete } = action;
  const change = (list: string, request?: ListRequest) => {
    const { [list]: _, ...others } = requests;
    return request ? { ...others, [list]: request } : others;
  };
  /** A further page may be answered after the list was asked for anew. */
  const end = (list: string, request?: ListRequest) =>
    pagination && !requests[list]?.isFurtherPage ? requests : change(list, request);
  const ofCategory = listOfCategory(category?.id ?? '');
  switch (action.type) {
    case stores.LIST_CATEGORY_STORES_REQUEST:
      return change(ofCategory, begun(pagination));
    case stores.LIST_CATEGORY_STORES_SUCCESS:
      return end(ofCategory);
    case stores.LIST_CATEGORY_STORES_FAILURE:
      return end(ofCategory, failed(begun(pagination), action));
    case stores.SEARCH_STORES_REQUEST:
      return autocomplete ? requests : change(FULL_SEARCH, begun());
    case stores.SEARCH_STORES_PAGINATE:
      return change(FULL_SEARCH, begun(true));
    case stores.SEARCH_STORES_SUCCESS:
      return end(FULL_SEARCH);
    case stores.SEARCH_STORES_FAILURE:
      return autocomplete ? requests : end(FULL_SEARCH, failed(begun(pagination), action));
    default:
      return requests;
  }
}
