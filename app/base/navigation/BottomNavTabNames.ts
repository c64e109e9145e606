/** Every tab, in the order of the bar. `getTabsToDisplay` tells which of them the consumer has. */
export const BottomNavTabNames = [
  'stores',
  'orders',
  'preApprovals',
  'walletTab',
  'profileTab',
  'loyalty',
] as const;

export type TabName = (typeof BottomNavTabNames)[number];
