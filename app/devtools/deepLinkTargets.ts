// Placeholders: enter the sites, short links and samples of the deployment.

const mainSite = 'https://www.tolvenar.example';
const stagingSite = 'https://staging.tolvenar.example';
const portal = 'https://portal.sandbox.tolvenar.example';
const shortLinks = 'https://go.tolvenar.example';
const sandboxShortLinks = 'https://go.sandbox.tolvenar.example';

const sampleOrder = '200001001';
const sampleStore = { id: '10400', name: 'Otter & Pine' };
const sampleLocations = `${sampleStore.id}/locations?storeName=${encodeURIComponent(sampleStore.name)}`;

type Row = [label: string, internal: string, external?: string];

const rows: Row[] = [
  ['Refer a Friend', `${mainSite}/en-US/refer`, `${shortLinks}/refer`],
  ['Shop Tab', `${mainSite}/`, `${shortLinks}/shop`],
  ['Shop Tab - In-Store', `${mainSite}/?inStore=true`, `${shortLinks}/in-store`],
  ['Shop Stack', `${stagingSite}/en-NZ`, `${shortLinks}/shop-stack`],
  ['Category', `${stagingSite}/en-NZ/categories/mens`, `${shortLinks}/category`],
  [
    'Payments',
    `${portal}/nz/payment-schedule?sort=dueDate&direction=ascending&page=1`,
    `${shortLinks}/payments`,
  ],
  ['Order', `${portal}/nz/order/${sampleOrder}`, `${shortLinks}/order`],
  ['Edit Profile', `${portal}/nz/account`, `${shortLinks}/profile`],
  ['Pre Approval', `${portal}/au/billing`, `${shortLinks}/pre-approval`],
  ['Tolvenar Card', `${portal}/au/card`, `${shortLinks}/card`],
  ['Loyalty Program', `${mainSite}/en-AU/loyalty`, `${shortLinks}/loyalty`],
  ['Loyalty Program V2', `${mainSite}/en-AU/loyalty-opt-in`, `${shortLinks}/loyalty-opt-in`],
  ['Refunds Orphan', `${mainSite}/en-AU/refunds-orphan`, `${shortLinks}/refunds`],
  ['Favorites', `${mainSite}/en-AU/favorites`],
  ['Loyalty Gift Cards', `${mainSite}/en-AU/loyalty-gift-cards`],
  [
    'Loyalty Available offers',
    `${mainSite}/en-AU/loyalty-available-offers`,
    `${sandboxShortLinks}/offers`,
  ],
  ['Store Locations Modal', `${mainSite}/en-AU/stores/${sampleLocations}`],
];

/** An internal link is a page of the web site; an external one a short link that leads there from outside the app. */
export const deepLinkTargets = rows.map(([label, internal, external = '']) => ({
  label,
  internal,
  external,
}));
