import { Platform } from 'react-native';
import { check, PERMISSIONS, RESULTS, request } from 'react-native-permissions';

/** What Android shows when it asks. */
export interface CameraRationale {
  title: string;
  message: string;
  buttonPositive: string;
}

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
