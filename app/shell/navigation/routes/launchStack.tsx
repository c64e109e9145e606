import type { NavigationHandle, StackOptions, StackTable } from '../../../base/navigation/table';
import { ProductAnalytics } from '../../../services/analytics/ProductAnalytics';
import { headerConfig, onboardingNavigationOptions } from '../../../ui/header/header';
import { TLBackButton } from '../../../ui/iconButtons/TLBackButton';
import { noHeader, noSwipeBack, pushed } from './presentations';

const onboarding = onboardingNavigationOptions;
/** A flow waits for the prompt's answer, which a swipe would not give. */
const prompt: StackOptions = { ...noHeader, ...noSwipeBack };

const registerHeader = ({ state }: NavigationHandle) =>
  state.params?.registrationRedesignEnabled === true ? noHeader : onboarding;

const manualAddressHeader = ({ goBack }: NavigationHandle): StackOptions => {
  const back = () => {
    ProductAnalytics.logEvent('Onboarding - BackManualAddress - Clicked');
    goBack();
  };
  return { ...onboarding, headerLeft: () => <TLBackButton onPress={back} /> };
};

/** Signing in and signing up. */
export const launchStack = {
  kind: 'stack',
  defaults: (navigation) => ({ ...pushed, ...headerConfig(navigation) }),
  routes: [
    { name: 'launchRoot', path: '/launch', hasParamInputs: true, options: noHeader },
    { name: 'login', path: '/login', options: onboarding },
    { name: 'twoFactorAuthPrompt', hasParamInputs: true },
    { name: 'twoFactorAuthCheck', hasParamInputs: true },
    { name: 'emailRecoveryPrompt', hasParamInputs: true },
    { name: 'requestPasswordReset', path: '/password-reset/request', hasParamInputs: true },
    { name: 'resetPasswordEmailEntry', path: '/password-reset/email-entry', hasParamInputs: true },
    { name: 'resetPasswordCheck', hasParamInputs: true },
    { name: 'resetPassword', hasParamInputs: true },
    { name: 'register', options: registerHeader },
    { name: 'registerName', options: onboarding },
    { name: 'registrationContainer', options: noHeader },
    { name: 'registerAddressSearch', options: onboarding },
    { name: 'registerAddressManual', options: manualAddressHeader },
    { name: 'registerAddCard', options: { ...onboarding, ...noSwipeBack } },
    { name: 'registerAddCardV2', options: { ...noHeader, ...noSwipeBack } },
    { name: 'registerForPushNotifications', options: prompt },
    { name: 'registerForPushNotificationsV2', options: prompt },
    { name: 'quickLoginOptionsPrompt', options: prompt },
    { name: 'preApprovedSpendPrompt', options: prompt },
    { name: 'biometricsRegistrationPrompt', options: prompt },
    { name: 'verify', hasParamInputs: true, options: onboarding },
    { name: 'pinCodeRegistration', hasParamInputs: true, options: onboarding },
    { name: 'pinCodePrompt', options: prompt },
    { name: 'addCardAddressSearch' },
    { name: 'addCardAddressManual' },
  ],
} as const satisfies StackTable;
