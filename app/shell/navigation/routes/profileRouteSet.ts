import type { RouteEntry } from '../../../base/navigation/table';
import { onboardingNavigationOptions } from '../../../ui/header/header';
import { noBackTitle, noHeader } from './presentations';

/** The profile's screens, for its tab and for the stack that replaces the tab. */
export const profileRouteSet = (profileHeaderShown = false, withoutRewards = false) =>
  [
    {
      name: 'profile',
      hasParamInputs: true,
      initialParams: { hasHeader: profileHeaderShown },
      options: { headerShown: profileHeaderShown },
    },
    { name: 'updateProfile', path: 'update' },
    { name: 'settings', path: 'settings' },
    { name: 'loginSettings', path: 'settings', screen: 'settings' },
    { name: 'marketing', path: 'marketing' },
    { name: 'biometricsAndPin', path: 'biometricsAndPin' },
    {
      name: 'debugFeatureFlags',
      path: 'debugFeatureFlags',
      options: { title: 'Set overrides', ...noBackTitle },
    },
    {
      name: 'pinCodeEnable',
      path: 'settings/pin',
      screen: 'pinCodeRegistration',
      hasParamInputs: true,
      initialParams: { hideCancel: true },
      options: onboardingNavigationOptions,
    },
    {
      name: 'paymentList',
      path: 'payments',
      hasParamInputs: true,
      initialParams: { saveOnSelect: true },
    },
    { name: 'paymentMethods', path: 'paymentMethods', hasParamInputs: true },
    { name: 'addCard', path: 'card' },
    { name: 'bankAccountErrorEligibility', path: 'bankAccount/error/eligibility' },
    { name: 'addBankAccount', path: 'bankAccount/add' },
    { name: 'bankAccountErrorAddBank', path: 'bankAccount/error/addBank' },
    { name: 'addCardAddressSearch', path: 'card/address/search' },
    { name: 'addCardAddressManual', path: 'card/address/manual' },
    { name: 'updateAddress', path: 'update/address', options: noBackTitle },
    { name: 'addDeliveryAddressForm', path: 'add/deliveryAddressForm', options: noBackTitle },
    { name: 'addDeliveryAddress', path: 'add/deliveryAddress', options: noBackTitle },
    { name: 'updateDeliveryAddress', path: 'update/deliveryAddress', options: noBackTitle },
    { name: 'updateEmail', path: 'update/email', options: noBackTitle },
    { name: 'updateMobile', path: 'update/mobile', options: noBackTitle },
    { name: 'updateFrequentFlyer', path: 'update/frequentFlyer', options: noBackTitle },
    { name: 'updateVerificationStep' },
    { name: 'tolvenarCardSettings', path: 'tolvenarCardSettings' },
    { name: 'flightEligibilityCriteria', path: 'flightEligibilityCriteria' },
    { name: 'codepush', path: 'codepush', hasParamInputs: true },
    ...(withoutRewards ? [] : [{ name: 'loyalty', path: 'loyalty', options: noHeader } as const]),
    { name: 'favorites', path: 'favorites' },
  ] as const satisfies RouteEntry[];
