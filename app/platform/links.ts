import { Linking } from 'react-native';

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url);
/** Gives the address to the phone: its browser, its telephone, another app. */
export const openUrl = async (url: string): Promise<void> => void (await Linking.openURL(url));
