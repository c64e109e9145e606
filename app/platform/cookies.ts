import { Platform } from 'react-native';
import { nativeModule } from './nativeModule';

interface Host {
  /** What requests and, on Android, web views were given. */
  clearAll(): Promise<void>;
  /** iPhones keep those of web views apart. */
  clearWebViews(): Promise<void>;
}
const host = nativeModule<Host>('CookieHelper');

/** Forgets every cookie, those of web views too. */
export async function clearCookies(): Promise<void> {
  await host.clearAll();
  if (Platform.OS === 'ios') await host.clearWebViews();
}
