import type { AppAnalytics } from './appAnalytics';
import { eventChannel } from './eventChannel';

const tell = eventChannel('app analytics');

export const appAnalytics: AppAnalytics = {
  setCollectionEnabled() {},
  logEvent: tell,
  setCurrentScreen: (name) => tell('setCurrentScreen', name),
  setUserId: (id) => tell('setUserId', id),
  setUserProperty: (name, value) => tell('setUserProperty', { [name]: value }),
};
