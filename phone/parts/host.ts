/*
 * Expands the few values of a build into the full settings that the app expects. `appSettings`
 * reads the `build` cell at each call and forms the local addresses by appending paths to
 * `service` and `stores`. Other entries, such as the portal hosts and the keys, are fixed and do
 * not follow the build.
 */
import type { AppSettings, Region } from '../../app/base/settings';
import { merchants } from '../../server/apple-pay/merchants';
import { LOCAL_PLACES_KEY } from '../../server/places/placesKey';
import { cell } from '../cell';

interface Build {
  appName: string;
  region: Region;
  /** Addresses of the local service: consumer API and proxy, store directory. */
  service: string;
  /**
   * Like `service`, it has to end in a slash, because paths such as 'api/v1/' are appended
   * directly.
   */
  stores: string;
}

/** What the build of the app was made with. */
export const build = cell<Build>(
  {
    appName: 'Tolvenar',
    region: 'OCEANIA',
    service: 'http://127.0.0.1:4567/',
    stores: 'http://127.0.0.1:3000/',
  },
  'host.build',
);

/**
 * Puts one address under each region, so the app reaches the same local host whichever region it
 * works in.
 */
const everyRegion = (address: string) => ({
  OCEANIA: address,
  NORTH_AMERICA: address,
  EUROPE: address,
});

/**
 * The result is a snapshot: a later change of `build` shows only in the next call. The consumer
 * API gets 'v1/' behind `service`, while the proxy, conversions and places use `service` bare.
 */
export function appSettings(): AppSettings {
  const { appName, region, service, stores } = build.get();
  return {
    appName,
    defaultRegion: region,
    serverHostsByRegion: everyRegion(`${service}v1/`),
    mobileApiProxyHostByRegion: everyRegion(service),
    storeHost: `${stores}api/v1/`,
    zendesk: { appId_JWT: 'local-app', zendeskUrl_JWT: `${service}help`, clientId_JWT: 'local' },
    threatmetrix: { organisation: 'local' },
    amplitudeDevelopmentKey: 'local-development',
    amplitudeProductionKey: 'local-production',
    launchDarklyDevelopmentKey: 'local-development',
    launchDarklyProductionKey: 'local-production',
    applePayStripeMerchantId: merchants.first,
    applePayWorldPayMerchantId: merchants.second,
    ghostCardShopDirectoryId: '9001',
    marqetaWidgetBaseURL: `${service}card-issuer`,
    marqetaAppIdByCountry: { AU: 'local-au', NZ: 'local-nz', US: 'local-us' },
    legalHosts: {
      main: `${service}legal/main`,
      uk: `${service}legal/uk`,
      help: `${service}legal/help`,
      ukHelp: `${service}legal/uk-help`,
      static: `${service}legal/static`,
    },
    threeDSResultHosts: { production: 'secure.tolvenar.example', test: 'localhost' },
    creditBureauSites: {
      EQUIFAX: `${service}credit-bureaus/equifax`,
      EXPERIAN: `${service}credit-bureaus/experian`,
      ILLION: `${service}credit-bureaus/illion`,
    },
    portalHosts: {
      main: 'https://portal.tolvenar.example',
      uk: 'https://portal.dunshale.example',
    },
    conversions: { host: service, advertiserId: '1000001' },
    places: { host: service, key: LOCAL_PLACES_KEY },
  };
}
