import { isIOS } from '../base/platformHelpers';
import { BiometricAuth } from '../login/credentials/BiometricAuth';

/** An iPhone is not asked: it would show its own question at once. */
export async function isBiometricLoginAvailable(): Promise<boolean> {
  if (isIOS) return true;
  const { result, didUserCancel } = await BiometricAuth.isTouchIDAvailable();
  return result && !didUserCancel;
}
