/*
 * Ties the route names of the profile part to the components that draw them. Screens reach each
 * other by these names alone, through `navigation.navigate`, and the tests open them in the same
 * way. The referral screen, for one, opens its terms as `referralTandC` without importing their
 * component.
 */
import type { Screens } from '../base/Feature';
import { AddDeliveryAddressFormScreen } from './addresses/AddDeliveryAddressFormScreen';
import { AddDeliveryAddressScreen } from './addresses/AddDeliveryAddressScreen';
import { DeliveryAddressesScreen } from './addresses/DeliveryAddressesScreen';
import { UpdateAddressScreen } from './addresses/UpdateAddressScreen';
import { CreditLimitDisclaimerBottomSheet } from './credit-limit/CreditLimitDisclaimerBottomSheet';
import { CreditLimitDisclaimerModal } from './credit-limit/CreditLimitDisclaimerModal';
import { ProfileDetailsScreen } from './details/ProfileDetailsScreen';
import { UpdateEmailScreen } from './details/UpdateEmailScreen';
import { UpdateMobileScreen } from './details/UpdateMobileScreen';
import { VerificationStepScreen } from './details/VerificationStepScreen';
import { FrequentFlyerEligibilityScreen } from './frequent-flyer/FrequentFlyerEligibilityScreen';
import { UpdateFrequentFlyerScreen } from './frequent-flyer/UpdateFrequentFlyerScreen';
import { ReferralScreen } from './referral/ReferralScreen';
import { ReferralTandCWebView } from './referral/ReferralTandCWebView';
import { BiometricsAndPinScreen } from './settings/BiometricsAndPinScreen';
import { NotificationSettingsScreen } from './settings/NotificationSettingsScreen';
import { SettingsScreen } from './settings/SettingsScreen';
import { ProfileTabRoot } from './tab/ProfileTabRoot';

/**
 * The key counts, not the component's name, and the two often differ: `marketing` draws the
 * notification settings and `updateProfile` the profile details. Whoever renames a key must change
 * the calls that navigate to it. `settings` and `biometricsAndPin` are separate screens that share
 * the quick-login switches, so a change to those shows on both.
 */
export const screens: Screens = {
  profile: ProfileTabRoot,
  updateProfile: ProfileDetailsScreen,
  updateEmail: UpdateEmailScreen,
  updateMobile: UpdateMobileScreen,
  updateVerificationStep: VerificationStepScreen,
  updateAddress: UpdateAddressScreen,
  updateDeliveryAddress: DeliveryAddressesScreen,
  addDeliveryAddress: AddDeliveryAddressScreen,
  addDeliveryAddressForm: AddDeliveryAddressFormScreen,
  settings: SettingsScreen,
  biometricsAndPin: BiometricsAndPinScreen,
  marketing: NotificationSettingsScreen,
  updateFrequentFlyer: UpdateFrequentFlyerScreen,
  flightEligibilityCriteria: FrequentFlyerEligibilityScreen,
  referral: ReferralScreen,
  referralTandC: ReferralTandCWebView,
  creditLimitDisclaimerBottomSheet: CreditLimitDisclaimerBottomSheet,
  creditLimitDisclaimerModal: CreditLimitDisclaimerModal,
};
