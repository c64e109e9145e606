import { EventTracker } from '../../services/analytics/EventTracker';

export const STORE_TAB_SELECTED = 'store/STORE_TAB_SELECTED';
export const CLEAR_SEARCH_RESULTS = 'search/CLEAR_SEARCH_RESULTS';

/** Each call is an event, too. */
export function storeTabSelected(tab: string) {
  EventTracker.trackEvent('tab_change_stores', { tab });
  return { type: STORE_TAB_SELECTED, tab } as const;
}
export const clearSearchResults = () => ({ type: CLEAR_SEARCH_RESULTS }) as const;
