import { Platform } from 'react-native';
import { nativeModule } from './nativeModule';

interface Host {
  /** What requests and, on Android, web views were given. */
  clearAll(): Promise<void>;
  /** iPhones keep those of web views apart. */
  clearWebViews(): Promise<void>;
  /** What pages in web views have stored besides: local storage, databases, caches. */
  clearSiteData(): Promise<void>;
}
const host = nativeModule<Host>('CookieHelper');

/** Forgets every cookie, and whatever else sites keep in the web views. */
export async function forgetSites(): Promise<void> {
  await Promise.all([
    host.clearAll(),
    host.clearSiteData(),
    Platform.OS === 'ios' && host.clearWebViews(),
  ]);
}
