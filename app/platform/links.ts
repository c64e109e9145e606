import { Linking } from 'react-native';

/** Android tells of other apps only what the host has asked about, but every phone opens web pages. */
export const canOpenUrl = async (url: string): Promise<boolean> =>
  /^https?:/i.test(url) || Linking.canOpenURL(url);
/** Gives the address to the phone: its browser, its telephone, another app. */
export const openUrl = async (url: string): Promise<void> => void (await Linking.openURL(url));
