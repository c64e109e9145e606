/*
 * Plays the host's push messaging from the state and events of the simulated phone. Token,
 * registration and launching notification are read at the moment of the call, while listeners stay
 * subscribed until their stop function runs or the frame goes away.
 */
import { phonePart } from './phonePart';
import type { PushData } from './pushMessaging';
import { untilRestart } from './untilRestart';

const push = phonePart('pushMessaging');

export const pushToken = (): Promise<string> =>
  new Promise((resolve, reject) => {
    // Read once per call: a behaviour other than these two leaves the promise pending, and whoever
    // awaits it goes no further.
    const behaviour = push.tokenBehaviour.get();
    if (behaviour === 'comes') resolve(push.token.get());
    if (behaviour === 'fails') reject(new Error('The push service gave no token.'));
  });
export const isRegisteredForRemoteMessages = async () => push.isRegistered.get();
export const requestPushPermission = (): Promise<void> =>
  push.askForPermission().catch(({ message }: Error) => {
    throw new Error(message); // an error of the page's window is none to the app's
  });
export const launchingNotification = async (): Promise<PushData | null> => push.launching.get();

export const onNewPushToken = (listener: (token: string) => void) =>
  untilRestart(push.token.subscribe(() => listener(push.token.get())));
export const onForegroundMessage = (listener: (data: PushData) => void) =>
  untilRestart(push.arrived.listen(listener));
export const onOpenedNotification = (listener: (data: PushData) => void) =>
  untilRestart(push.opened.listen(listener));
