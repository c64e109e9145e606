import { type AppSettings, type CountryCode, settings } from '../../../base/settings';

type Page = { site: keyof AppSettings['portalHosts']; path: string };

const pages: Record<CountryCode, Page> = {
  AU: { site: 'main', path: '/au/login-email' },
  NZ: { site: 'main', path: '/nz/login-email' },
  US: { site: 'main', path: '/us/login-email' },
  CA: { site: 'main', path: '/ca/login-email' },
  GB: { site: 'uk', path: '/uk/login-email' },
};

/** Where consumers under a payment arrangement see what they pay and when. */
export function getPortalPage(country: CountryCode) {
  const { site, path } = pages[country];
  return settings.portalHosts[site] + path;
}
