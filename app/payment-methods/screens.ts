/*
 * Ties the route names of the payment feature to the components that draw them. The map is what
 * the app is given to open these screens, and the tests of the lists draw the app from it too.
 */
import type { Screens } from '../base/Feature';
import { LearnApplePaySheet } from '../ui/payments/LearnApplePaySheet';
import { AddCardScreen } from './add-card/AddCardScreen';
import { AddBankAccountScreen } from './bank-accounts/screens/AddBankAccountScreen';
import { BankAccountSuccessScreen } from './bank-accounts/screens/BankAccountSuccessScreen';
import {
  AccountSelectGenericErrorScreen,
  AccountSelectNoAccountsErrorScreen,
  AddBankErrorScreen,
  BankAccountEligibilityErrorScreen,
} from './bank-accounts/screens/errorScreens';
import { SelectBankAccountScreen } from './bank-accounts/screens/SelectBankAccountScreen';
import { SelectPaymentMethodBottomSheet } from './bank-accounts/screens/SelectPaymentMethodBottomSheet';
import { BillingAddressManualScreen } from './billing-address/BillingAddressManualScreen';
import { BillingAddressSearchScreen } from './billing-address/BillingAddressSearchScreen';
import { TolvenarCardPaymentListScreen } from './card-tab-list/TolvenarCardPaymentListScreen';
import { PaymentMethodsScreen } from './methods-screen/PaymentMethodsScreen';
import { PaymentListScreen } from './PaymentListScreen';
import { PreApprovalPaymentList } from './payment-list/PreApprovalPaymentList';
import { ThreeDSChallengeScreen } from './three-ds/ThreeDSChallengeScreen';

/**
 * The keys are the names that navigation uses: the tests open `paymentList` or
 * `tolvenarCardPaymentList` by them, so a renamed key must change wherever it is opened. A key
 * needn't resemble its component, as with `addCard3DSWebView`. `paymentList` and
 * `preApprovalPaymentList` end in the same screen, the second through a wrapper that turns the
 * done button on, while `paymentMethods` is the newer design with a component of its own.
 */
export const screens: Screens = {
  addBankAccount: AddBankAccountScreen,
  addCard: AddCardScreen,
  addCard3DSWebView: ThreeDSChallengeScreen,
  addCardAddressManual: BillingAddressManualScreen,
  addCardAddressSearch: BillingAddressSearchScreen,
  bankAccountErrorAccountSelectGeneric: AccountSelectGenericErrorScreen,
  bankAccountErrorAccountSelectNoAccounts: AccountSelectNoAccountsErrorScreen,
  bankAccountErrorAddBank: AddBankErrorScreen,
  bankAccountErrorEligibility: BankAccountEligibilityErrorScreen,
  bankAccountSuccessAccountSelect: BankAccountSuccessScreen,
  learnApplePayModal: LearnApplePaySheet,
  paymentList: PaymentListScreen,
  paymentMethods: PaymentMethodsScreen,
  preApprovalPaymentList: PreApprovalPaymentList,
  selectBankAccount: SelectBankAccountScreen,
  selectPaymentMethodBottomSheet: SelectPaymentMethodBottomSheet,
  tolvenarCardPaymentList: TolvenarCardPaymentListScreen,
};
