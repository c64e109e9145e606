import { Platform } from 'react-native';
import { check, PERMISSIONS, RESULTS, request } from 'react-native-permissions';

/** What Android shows when it asks. */
export interface CameraRationale {
  title: string;
  message: string;
  buttonPositive: string;
}

/** Whether Android lets the app use the camera, without a question. An iPhone starts the app anew when that changes. */
export const hasCamera = async (): Promise<boolean> =>
  Platform.OS === 'android' && (await check(PERMISSIONS.ANDROID.CAMERA)) === RESULTS.GRANTED;

/** Whether the app may use the camera. An iPhone asks by itself when the camera opens. */
export async function requestCamera(rationale: CameraRationale): Promise<boolean> {
  if (Platform.OS === 'ios') return true;
  const { CAMERA } = PERMISSIONS.ANDROID;
  try {
    if ((await check(CAMERA)) === RESULTS.GRANTED) return true;
    return (await request(CAMERA, rationale)) === RESULTS.GRANTED;
  } catch {
    return false;
  }
}
