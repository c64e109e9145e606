/**
 * Lists tab names; `as const` keeps them as literal types.
 */
export const tabNames = [
  'storeDirectoryTab',
  'ordersTab',
  'preApprovalTab',
  'walletTab',
  'profileTab',
  'loyaltyTab',
] as const;
