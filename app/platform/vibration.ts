import { Vibration } from 'react-native';

/** Once, as the phone does it by itself. */
export const vibrate = (): void => Vibration.vibrate();
