import { isThisMachine } from '../server/isThisMachine';
import { countryCodes, moveTo } from './countries';
import { flagSets } from './flagSets';
import { program } from './parts/appState';
import { ahead } from './parts/clock';
import {
  chosen,
  devices,
  languages,
  navigation,
  navigations,
  textSize,
  textSizes,
} from './parts/device';
import { facts } from './parts/deviceFacts';
import * as flags from './parts/flags';
import { build } from './parts/host';
import { isOn as isKeyboardOn } from './parts/keyboard';
import { connections, state as network } from './parts/network';

/** What the page's address can set: `/?device=android&country=AU&flags=newest`. */
const settings: Record<string, (value: string) => void> = {
  device: (value) => chosen.set(oneOf(Object.keys(devices) as (keyof typeof devices)[], value)),
  navigation: (value) => navigation.set(oneOf(navigations, value)),
  textSize: (value) => textSize.set(oneOf(textSizes, value)),
  country: (value) => moveTo(oneOf(countryCodes, value)),
  language: (value) => languages.set([value]),
  brand: (appName) => build.set({ ...build.get(), appName }),
  region: (value) =>
    build.set({
      ...build.get(),
      region: oneOf(['OCEANIA', 'NORTH_AMERICA', 'EUROPE'] as const, value),
    }),
  service: (value) => build.set({ ...build.get(), service: onThisMachine(value) }),
  stores: (value) => build.set({ ...build.get(), stores: onThisMachine(value) }),
  connection: (value) =>
    network.set(connections[oneOf(['offline', 'wifi', 'cellular'] as const, value)]),
  contactless(value) {
    const isDeviceContactlessCompatible = oneOf(['yes', 'no'] as const, value) === 'yes';
    facts.set({ ...facts.get(), isDeviceContactlessCompatible });
  },
  keyboard: (value) => isKeyboardOn.set(oneOf(['on', 'off'] as const, value) === 'on'),
  /** The time at which the phone's clock starts: `2026-03-02T09:00`. */
  clock(value) {
    const start = new Date(value).getTime();
    if (Number.isNaN(start)) throw new Error(`The phone's address has "${value}" for a time.`);
    ahead.set(start - Date.now());
  },
  /** Names of sets and of single flags, with commas between them. */
  flags(value) {
    flags.values.set({});
    flags.ofCountry.set({});
    for (const name of value.split(',')) {
      if (Object.hasOwn(flagSets, name)) flags.addFlags(flagSets[name as keyof typeof flagSets]());
      else flags.switchFlag(name, true);
    }
  },
  /** While developing: a part of the kit in place of the app, or with an empty name their list. */
  ...(import.meta.env.DEV && {
    gallery: (name) => program.set(`/app/ui/gallery/gallery.html?${encodeURIComponent(name)}`),
  }),
};

export function applyAddress(search: string) {
  const query = [...new URLSearchParams(search)];
  // The country first: it brings what the others may change. The flags last: one of them names the service.
  const turn = (name: string) => Number(name === 'flags') - Number(name === 'country');
  query.sort(([a], [b]) => turn(a) - turn(b));
  for (const [name, value] of query) settings[oneOf(Object.keys(settings), name)]?.(value);
}

/** The app would send its credential there, and anybody can write a link to this page. */
function onThisMachine(address: string) {
  if (isThisMachine(address)) return new URL(address).href;
  throw new Error(`The phone's address has "${address}" where it can only name this machine.`);
}

function oneOf<T extends string>(known: readonly T[], value: string): T {
  const found = known.find((name) => name === value);
  if (found === undefined) {
    throw new Error(`The phone's address has "${value}" where it can have ${known.join(', ')}.`);
  }
  return found;
}
