/*
 * Decides where the phone stands and whether the app may know it. `position` combines the country
 * of the first language with the index in `place`, and does not check the permission itself. `ask`
 * reads the permission and, while it is undecided, shows a system alert whose promise all waiting
 * callers share through `answer`.
 */
import type { CountryCode } from '../../app/base/settings';
import { cities } from '../../server/shop/cities';
import { cell } from '../cell';
import { close, type ShownAlert, show } from './alert';
import { ended } from './appState';
import { languages } from './device';

export type Permission = 'allowed' | 'not asked yet' | 'refused';
export type Reception = 'good' | 'slow fix' | 'no fix';

export const permission = cell<Permission>('allowed', 'geolocation.permission');
export const reception = cell<Reception>('good', 'geolocation.reception');
/** Which of `placesOf` the phone stands in. */
export const place = cell(0, 'geolocation.place');

export const SLOW_FIX_MS = 6000;

const farFromShops: Record<CountryCode, { latitude: number; longitude: number }> = {
  AU: { latitude: -25.6, longitude: 134.4 },
  NZ: { latitude: -45.4, longitude: 167.3 },
  US: { latitude: 46.9, longitude: -107.6 },
  CA: { latitude: 56.5, longitude: -99.5 },
  GB: { latitude: 58.2, longitude: -4.6 },
};

/** In the country of the phone's language. */
export function placesOf([language = '']: readonly string[]) {
  // 'en_AU' gives 'AU'. A code that `cities` lacks, or an empty list, falls back to 'AU'.
  const code = language.slice(-2);
  const country = code in cities ? (code as CountryCode) : 'AU';
  return [...cities[country], { name: 'Far from any shop', ...farFromShops[country] }];
}

export function position() {
  // The index can outlast a change of language. Where the new country has no place at it,
  // Australia's remote spot is used.
  const { latitude, longitude } = placesOf(languages.get())[place.get()] ?? farFromShops.AU;
  return { latitude, longitude };
}

let answer: Promise<void> | undefined;

/** Whether the app may know the position. Nobody has decided yet: the phone asks, once for all who wait. */
export async function ask(): Promise<boolean> {
  if (permission.get() === 'not asked yet') {
    answer ??= showQuestion();
    await answer;
  }
  return permission.get() === 'allowed';
}

function showQuestion() {
  const question: ShownAlert = {
    isOfSystem: true,
    title: 'Allow the app to use your location?',
    message: 'It shows the shops near you.',
    buttons: [
      { text: 'Don’t allow', style: 'cancel', onPress: () => permission.set('refused') },
      { text: 'Allow', onPress: () => permission.set('allowed') },
    ],
  };
  show(question);
  // The panel may answer, too.
  return new Promise<void>((resolve) => {
    // The buttons only set the permission; this subscription closes the alert and releases the
    // callers, whichever way the answer came. It removes itself first, so it runs once.
    const stopListening = permission.subscribe(() => {
      stopListening();
      close(question);
      // Lets a later `ask` show a new alert if the permission is set back to undecided.
      answer = undefined;
      resolve();
    });
  });
}

ended.listen(() => {
  answer = undefined;
});
