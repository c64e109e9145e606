import { Linking } from 'react-native';

/** The app's page in the phone's settings, where its permissions are given and taken back. */
export const openAppSettingsPage = (): Promise<void> => Linking.openSettings();
