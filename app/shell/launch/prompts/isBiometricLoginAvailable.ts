import { isIOS } from '../../platformHelpers';

/** iPhones find out when they ask for the finger or face. On Android there is no fingerprint login yet. */
export const isBiometricLoginAvailable = async (): Promise<boolean> => isIOS;
