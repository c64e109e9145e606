import type { PushData } from '../../app/platform/pushMessaging';
import { cell, signal } from '../cell';
import { show } from './alert';
import { ended, leaveApp, openApp, restartApp } from './appState';
import { build } from './host';

/** By it the service addresses this phone. The app is told of a new one. */
export const token = cell('push-token-1', 'push.token');
export const tokenBehaviour = cell<'comes' | 'fails' | 'never comes'>('comes');
/** The consumer allowed notifications. */
export const isRegistered = cell(true, 'push.isRegistered');

export const isPermissionBroken = cell(false);

/** The phone's own dialog. */
export const askForPermission = () =>
  new Promise<void>((resolve, reject) => {
    if (isPermissionBroken.get()) return reject(new Error('The phone could not ask.'));
    const answer = (isAllowed: boolean) => () => {
      isRegistered.set(isAllowed);
      resolve();
    };
    show({
      isOfSystem: true,
      title: `“${build.get().appName}” would like to send you notifications`,
      buttons: [
        { text: 'Don’t allow', style: 'cancel', onPress: answer(false) },
        { text: 'Allow', onPress: answer(true) },
      ],
    });
  });

/** Messages that come while the app is in front. */
export const arrived = signal<PushData>();
/** Notifications that are tapped while the app runs in the background. */
export const opened = signal<PushData>();
/** The notification that launched the running app. */
export const launching = cell<PushData | null>(null);

export const renewToken = () =>
  token.set(token.get().replace(/\d*$/, (count) => String(Number(count) + 1)));

/** The app hears of the tap before it is in front again. */
export function tapInBackground(data: PushData) {
  leaveApp();
  opened.send(data);
  openApp();
}

let next: PushData | null = null;

export function launchWith(data: PushData) {
  next = data;
  restartApp();
}

ended.listen(() => {
  launching.set(next);
  next = null;
});
