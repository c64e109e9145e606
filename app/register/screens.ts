/*
 * Ties the route names of the sign-up to the components that draw them, for the older step-by-step
 * screens, the redesigned container, the sheets and the prompts alike. Navigation to one of these
 * names, as the tests do with `register` or `registrationContainer`, ends at the component listed
 * here.
 */
import type { Screens } from '../base/Feature';
import { RegisterAddCard } from './five-steps/RegisterAddCard';
import { RegisterAddressManual } from './five-steps/RegisterAddressManual';
import { RegisterAddressSearch } from './five-steps/RegisterAddressSearch';
import { RegisterName } from './five-steps/RegisterName';
import { Verify } from './five-steps/Verify';
import { PreApprovedSpendPrompt } from './prompts/PreApprovedSpendPrompt';
import { RegisterAddCardV2 } from './prompts/RegisterAddCardV2';
import { RegisterForPushNotifications } from './prompts/RegisterForPushNotifications';
import { RegisterForPushNotificationsV2 } from './prompts/RegisterForPushNotificationsV2';
import { Register } from './Register';
import { RegistrationContainer } from './redesign/RegistrationContainer';
import { RegisterAddressBottomSheet } from './sheets/RegisterAddressBottomSheet';
import { RegisterSkipBottomSheet } from './sheets/RegisterSkipBottomSheet';

/**
 * The keys are shared names: `signUpSteps` looks for several of them among the open routes, so a
 * renamed key has to change there and wherever it is navigated to.
 */
export const screens: Screens = {
  register: Register,
  verify: Verify,
  registerName: RegisterName,
  registerAddressSearch: RegisterAddressSearch,
  registerAddressManual: RegisterAddressManual,
  registerAddCard: RegisterAddCard,
  registrationContainer: RegistrationContainer,
  registerAddressBottomSheet: RegisterAddressBottomSheet,
  registerSkipBottomSheet: RegisterSkipBottomSheet,
  registerAddCardV2: RegisterAddCardV2,
  registerForPushNotifications: RegisterForPushNotifications,
  registerForPushNotificationsV2: RegisterForPushNotificationsV2,
  preApprovedSpendPrompt: PreApprovedSpendPrompt,
};
