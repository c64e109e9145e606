import { readFileSync } from 'node:fs';
import { createContext, Script } from 'node:vm';
import * as storageKeys from '../../app/base/constants/storageKeys';
import { appSettings } from '../../phone/parts/host';
import { installedFonts } from './installedFonts';
import { createNativeModules } from './nativeModules';
import { createScreen, until } from './nativeScreen';

type Factory = () => { emit(event: string, value: unknown): void };
export interface Module {
  exports: unknown;
}
type Define = (factory: (...inputs: unknown[]) => void, ...rest: unknown[]) => void;

const applePayKinds = [
  'InStoreBlack',
  'InStoreWhiteOutline',
  'PlainBlackOutline',
  'PlainWhiteOutline',
  'SetUpBlack',
];
/** Views that tell their inputs at run time: the host's own, and one of a library. */
const oldStyleViews = [
  'RNSScreen',
  'TLBlurView',
  ...applePayKinds.map((kind) => `ApplePayButton${kind}`),
];

const viewManagers = {
  RN$LegacyInterop_UIManager_getConstants: () =>
    Object.fromEntries(oldStyleViews.map((name) => [name, {}])),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
};

/** Runs the bundle as a phone does. */
export function startApp(
  platform: 'ios' | 'android',
  fail: (error: unknown) => void,
  missing: readonly string[] = [],
) {
  const callable = new Map<string, Factory>();
  const screen = createScreen(installedFonts(platform), fail);
  const opened: string[] = [];
  const findModule = createNativeModules({
    platform,
    stored: {
      [storageKeys.HAS_BEEN_PROMPTED_FOR_PUSH]: 'true',
      [storageKeys.HAS_BEEN_PROMPTED_FOR_TOUCH_ID]: 'true',
      [storageKeys.HAS_BEEN_PROMPTED_FOR_PIN_CODE]: 'true',
      [storageKeys.HAS_SHOWN_HIW]: 'true',
    },
    emit: (event, value) => callable.get('RCTDeviceEventEmitter')?.().emit(event, value),
    missing,
    open: (url) => opened.push(url),
    fail,
  });

  /** A phone's engine knows the language and these, nothing of a browser or of Node. */
  const phone = createContext({
    setTimeout,
    clearTimeout,
    setInterval,
    clearInterval,
    setImmediate,
    clearImmediate,
    requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(Date.now()), 16),
    cancelAnimationFrame: clearTimeout,
    btoa,
    atob,
    TextEncoder,
    nativeLoggingHook: (message: string, level: number) => level > 2 && fail(message),
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, factory: Factory) => callable.set(name, factory),
    ...viewManagers,
    __nativeComponentRegistry__hasComponent: () => true,
    __turboModuleProxy: findModule,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => findModule(String(name)) }),
    nativeFabricUIManager: screen.renderer,
  });
  phone.global = phone;

  // The bundle names its modules to `__d`, which it brings itself. Their fifth input is the module.
  const modules: Module[] = [];
  let define: Define;
  const defineKept: Define = (factory, ...rest) =>
    define(
      (...inputs) => {
        modules.push(inputs[4] as Module);
        factory(...inputs);
      },
      ...rest,
    );
  Object.defineProperty(phone, '__d', {
    get: () => defineKept,
    set(own: Define) {
      define = own;
    },
  });

  const filename = `dist/${platform}/app.js`;
  const source = readFileSync(filename, 'utf8');
  new Script(source, { filename }).runInContext(phone);
  phone.RN$AppRegistry.runApplication('TolvenarMobile', {
    fabric: true,
    rootTag: 11,
    initialProps: { appSettings: appSettings() },
  });

  return {
    screen,
    /** Waits until the app has given this address to the phone. */
    async opens(address: string) {
      const isOpened = await until(() => opened.includes(address) || undefined);
      if (!isOpened) throw new Error(`${address} was not opened, only ${opened}.`);
    },
    /** Those that have run, the first to run first. */
    modulesSoFar: () => [...modules],
    holds: (text: string) => source.includes(text),
    /** Also by a module that has not run. */
    isExported: (name: string) =>
      source.includes(`exports.${name} = `) || source.includes(`(exports, "${name}"`),
    /** The app's own module that has all these exports. The bundle keeps no file names. */
    moduleWith<Exports extends object>(...names: (keyof Exports & string)[]): Exports {
      const found = modules.find(
        ({ exports }) =>
          typeof exports === 'object' && exports && names.every((name) => name in exports),
      );
      if (!found) throw new Error(`No module that has run exports ${names.join(' and ')}.`);
      return found.exports as Exports;
    },
  };
}

export type App = ReturnType<typeof startApp>;
