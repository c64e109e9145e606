import type { Screens } from '../base/Feature';
import { CreditLimitDisclaimerBottomSheet } from './credit-limit/CreditLimitDisclaimerBottomSheet';
import { CreditLimitDisclaimerModal } from './credit-limit/CreditLimitDisclaimerModal';

export const screens: Screens = {
  creditLimitDisclaimerBottomSheet: CreditLimitDisclaimerBottomSheet,
  creditLimitDisclaimerModal: CreditLimitDisclaimerModal,
};
