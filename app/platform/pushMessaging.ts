import { nativeModule, onNativeEvent } from './nativeModule';

/** The data record of a push message. The host tells only of messages that have one. */
export interface PushData {
  type?: string;
  payload?: string;
  [field: string]: string | undefined;
}
type Listen<T> = (listener: (event: T) => void) => () => void;

interface Host {
  getToken(): Promise<string>;
  getInitialNotification(): Promise<PushData | null>;
  isRegisteredForRemoteMessages(): Promise<boolean>;
  requestPermission(): Promise<unknown>;
}
const name = 'PushMessagingHelper';
const host = nativeModule<Host>(name);

/** By it the service addresses this phone. */
export const pushToken = async (): Promise<string> => host.getToken();
export const isRegisteredForRemoteMessages = async (): Promise<boolean> =>
  host.isRegisteredForRemoteMessages();
/** Ends when the phone's own dialog closes, whatever the consumer said. */
export async function requestPushPermission(): Promise<void> {
  await host.requestPermission();
}
/** The notification that launched the app, if one did. */
export const launchingNotification = async (): Promise<PushData | null> =>
  host.getInitialNotification();

export const onNewPushToken: Listen<string> = (listener) =>
  onNativeEvent(name, 'NewToken', listener);
/** Messages that come while the app is in front. */
export const onForegroundMessage: Listen<PushData> = (listener) =>
  onNativeEvent(name, 'ForegroundMessage', listener);
/** Notifications that the consumer taps while the app runs in the background. */
export const onOpenedNotification: Listen<PushData> = (listener) =>
  onNativeEvent(name, 'OpenedNotification', listener);
