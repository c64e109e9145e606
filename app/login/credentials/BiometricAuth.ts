import { moveNow } from '../../base/navigation/moveNow';
import { plain } from '../../base/navigation/navigationActions';
import { isIOS } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { askForFaceOrFinger, fingerprintSensor } from '../../platform/biometrics';
import { appleUnlocking } from '../store/appleUnlocking';

interface Availability {
  result: boolean;
  didUserCancel: boolean;
}

interface Biometrics {
  /** Ends once the consumer was recognised. */
  authenticate(): Promise<void>;
  isTouchIDAvailable(): Promise<Availability>;
  /** "Log in with your fingerprint" */
  authenticationCopy(): string;
  /** What the method is called: "Fingerprint". */
  authenticationMethod(lowercase?: boolean): string;
}

const text = (name: string, values?: Record<string, string>) =>
  t(`helper.biometrics.${name}`, values);

const android: Biometrics = {
  /** The screen that it opens tells of a cancel by an action; then this never ends. */
  authenticate: () =>
    new Promise((resolve) => {
      moveNow(plain('authAndroidTouchID', { touchIDSuccess: resolve }));
    }),
  async isTouchIDAvailable() {
    const has = await Promise.all([
      fingerprintSensor.isHardwarePresent(),
      fingerprintSensor.isPermissionGranted(),
      fingerprintSensor.hasEnrolledFingers(),
    ]);
    return { result: has.every(Boolean), didUserCancel: false };
  },
  authenticationCopy: () => text('authenticationCopyAndroid'),
  authenticationMethod: (lowercase = false) =>
    text(`authenticationMethod${lowercase ? 'Lowercase' : 'Uppercase'}Android`),
};

const ios: Biometrics = {
  authenticate: () => askForFaceOrFinger(ios.authenticationCopy()),
  /** Asks for face or finger: only so does the system ask for the permission. */
  async isTouchIDAvailable() {
    try {
      await ios.authenticate();
      return { result: true, didUserCancel: false };
    } catch (error) {
      return { result: false, didUserCancel: isUserCancel(error) };
    }
  },
  authenticationCopy: () => text('authenticationCopyIos', { authenticationMethod: appleUnlocking }),
  authenticationMethod: () => appleUnlocking,
};

export const BiometricAuth = isIOS ? ios : android;

/** The consumer closed the iPhone's question. */
export const isUserCancel = (error: unknown) => (error as Error)?.name === 'LAErrorUserCancel';
