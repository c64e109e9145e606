/**
 * Names the app's main tabs in English, one short label for each key.
 */
export const tabBar = {
  shop: 'Shop',
  orders: 'Orders',
  inStore: 'In-Store',
  card: 'Card',
  profile: 'Profile',
  rewards: 'Rewards',
};
