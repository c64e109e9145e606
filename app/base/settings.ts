export type Region = 'OCEANIA' | 'NORTH_AMERICA' | 'EUROPE';
export type CountryCode = 'AU' | 'NZ' | 'US' | 'CA' | 'GB';

/** What the host hands the app at start. No value is built into the app. */
export interface AppSettings {
  appName: string;
  defaultRegion: Region;
  serverHostsByRegion: Record<Region, string>;
  mobileApiProxyHostByRegion: Record<Region, string>;
  storeHost: string;
  zendesk: { appId_JWT: string; zendeskUrl_JWT: string; clientId_JWT: string };
  threatmetrix: Record<string, unknown>;
  amplitudeDevelopmentKey: string;
  amplitudeProductionKey: string;
  launchDarklyDevelopmentKey: string;
  launchDarklyProductionKey: string;
  applePayStripeMerchantId: string;
  applePayWorldPayMerchantId: string;
  ghostCardShopDirectoryId: string;
  marqetaWidgetBaseURL: string;
  marqetaAppIdByCountry: Partial<Record<CountryCode, string>>;
  /** Web sites that hold the legal documents and the help articles. */
  legalHosts: { main: string; uk: string; help: string; ukHelp: string; static: string };
  /** Public web sites of the credit reporting agencies that check an identity. */
  creditBureauSites: { EQUIFAX: string; EXPERIAN: string; ILLION: string };
  /** Web sites on which consumers see their payment arrangement. */
  portalHosts: { main: string; uk: string };
  /** Host names: a bank's 3-D Secure challenge ends with a page on one of them. */
  threeDSResultHosts: { production: string; test: string };
  /** Where advertising conversions are reported, and the advertiser they count for. */
  conversions: { host: string; advertiserId: string };
  /** The maps service that suggests addresses. */
  places: { host: string; key: string };
}

/** Read it when it is needed, never while a module loads: the host sets it at start. */
export let settings: AppSettings;

export function setSettings(next: AppSettings) {
  settings = next;
}
