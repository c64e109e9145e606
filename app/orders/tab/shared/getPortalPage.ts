import type { CountryCode } from '../../../shell/settings';

// Placeholders that lead nowhere: enter the sites of the deployment.
const portal = 'https://portal.tolvenar.example';
const ukPortal = 'https://portal.dunshale.example';

const pages: Record<CountryCode, string> = {
  AU: `${portal}/au/login-email`,
  NZ: `${portal}/nz/login-email`,
  US: `${portal}/us/login-email`,
  CA: `${portal}/ca/login-email`,
  GB: `${ukPortal}/uk/login-email`,
};

/** Where consumers under a payment arrangement see what they pay and when. */
export const getPortalPage = (country: CountryCode) => pages[country];
