import type { Screens } from '../shell/registry/Feature';
import { AvailableToSpendModal } from './notices/AvailableToSpendModal';
import { OrderAmountPendingBottomSheet } from './notices/OrderAmountPendingBottomSheet';
import { OrderMain } from './order-main/OrderMain';

export const screens: Screens = {
  availableToSpendModal: AvailableToSpendModal,
  orderAmountPendingBottomSheet: OrderAmountPendingBottomSheet,
  orderMain: OrderMain,
};
