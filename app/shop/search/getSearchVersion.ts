import { getFeatureFlags } from '../../services/flags/store/selectors';

/** For the search events. Unlike the requests, they ignore what was overridden on this phone. */
export function getSearchVersion(state: StoreState) {
  const flag = getFeatureFlags(state)['search-bar-version'];
  return `SearchV${flag?.enabled ? flag.version : 2}`;
}
