import { forceLocal, isDev } from '../../base/buildSwitches';
import {
  DEFAULT_COUNTRY_CODES_BY_REGION,
  DEFAULT_LANGUAGE_BY_COUNTRY_CODE,
} from '../../base/constants/regions';
import { isAndroid } from '../../base/platformHelpers';
import { type Region, settings } from '../../base/settings';
import { requestContext } from './requestContext';

/** Requests go to mock servers on the development machine. */
export const FORCE_LOCAL = isDev && forceLocal;
/** The Android emulator reaches the development machine under an address of its own. */
export const LOCAL_HOST = isAndroid ? '10.0.2.2' : 'localhost';
export const LOCAL_BASE = `http://${LOCAL_HOST}:4567/`;
export const LOCAL_KESSELCORP_ENDPOINT = `${LOCAL_BASE}v1/`;
export const LOCAL_STORES_BASE = `http://${LOCAL_HOST}:3000/api/v1/`;

const baseOf = (hosts: Record<Region, string>, region?: Region | null) =>
  hosts[region || settings.defaultRegion] ?? hosts[settings.defaultRegion];

/** Base of the consumer API; it ends with the version, "v1/". */
export const endpointBaseKesselCorp = (region?: Region | null) =>
  FORCE_LOCAL ? LOCAL_KESSELCORP_ENDPOINT : baseOf(settings.serverHostsByRegion, region);

export const buildKesselCorpUrl = (path: string, region?: Region | null) =>
  endpointBaseKesselCorp(region) + path.replace(/^\//, '');

/** The few calls of the consumer API that have a second version. */
export const buildCoreV2Url = (path: string, region?: Region | null) =>
  endpointBaseKesselCorp(region).replace(/v1\/$/, 'v2/') + path;

export const mobileApiProxyBase = (region?: Region | null) =>
  FORCE_LOCAL ? LOCAL_BASE : baseOf(settings.mobileApiProxyHostByRegion, region);

export const buildMobileApiProxyUrl = (countryCode: string, path: string, region?: Region | null) =>
  `${mobileApiProxyBase(region)}${countryCode.toLowerCase()}/${path}`;

/** Address in the store directory. */
export function buildStoresUrl(path: string, allLocales?: boolean) {
  const base = FORCE_LOCAL ? LOCAL_STORES_BASE : settings.storeHost;
  const query = `locale=${requestLocale()}${allLocales ? '&all_locales=true' : ''}`;
  return `${base}${path}${path.includes('?') ? '&' : '?'}${query}`;
}

/** In which language the service shall answer. */
export const requestLocale = () =>
  requestContext.getCurrentLocale() ??
  DEFAULT_LANGUAGE_BY_COUNTRY_CODE[DEFAULT_COUNTRY_CODES_BY_REGION[settings.defaultRegion]];

export const buildFilterQuery = (filters: readonly string[], sortBy = '') =>
  [['sort_by', sortBy], ...[...new Set(filters)].map((filter) => [filter, 'true'])]
    .map((pair) => pair.map((part) => encodeURIComponent(part)).join('='))
    .join('&');
