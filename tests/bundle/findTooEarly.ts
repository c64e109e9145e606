import type * as registry from '../../app/shell/registry/laterScreens';
import type { App, Module } from './startApp';

/** Libraries that only later screens need, by a name that each exports. */
const heavy = {
  'the checks of replies': 'ZodType',
  'the map': 'MapMarker',
  'the camera': 'useCameraDevice',
  'the encryption of PINs': 'encryptPin',
  'the password’s strength': 'estimatePassword',
  'the French texts': 'french',
};

/** Names what `early` modules hold though the first screen does without it. Asked once all screens are there. */
export function findTooEarly(app: App, early: readonly Module[]) {
  const renamed = Object.values(heavy).filter((name) => !app.isExported(name));
  if (renamed.length) throw new Error(`No library exports ${renamed} any more.`);
  const { laterScreens } = app.moduleWith<typeof registry>('laterScreens');
  // A module that passes others on does so by getters: those would run what has not run yet.
  const own = early.flatMap(({ exports }) =>
    Object.entries(Object.getOwnPropertyDescriptors(exports ?? {})),
  );
  const names = new Set(own.map(([name]) => name));
  const held = new Set(own.map(([, { value }]) => value));
  return [
    ...Object.entries(laterScreens).flatMap(([name, screen]) => (held.has(screen) ? name : [])),
    ...Object.entries(heavy).flatMap(([library, name]) => (names.has(name) ? library : [])),
  ];
}
