import type { StackTable } from '../../../base/navigation/table';
import { backTo, noHeader, pushed } from './presentations';

/** Paying in a shop by barcode or QR code. */
export const inStoreStack = {
  kind: 'stack',
  defaults: (navigation) => ({ ...pushed, ...backTo('tabBar.inStore')(navigation) }),
  routes: [
    { name: 'preApproval', options: noHeader },
    { name: 'preApprovalPaymentList' },
    { name: 'addCardInPreApprovals', screen: 'addCard' },
    { name: 'addCardAddressSearch' },
    { name: 'addCardAddressManual' },
    { name: 'paymentAuthorization' },
  ],
} as const satisfies StackTable;
