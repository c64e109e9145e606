// Starts the app that phones run, logs in and looks at an order. Usage: tsx tests/bundle/run.ts ios|android
import { readFileSync } from 'node:fs';
import { createContext, Script } from 'node:vm';
import * as storageKeys from '../../app/base/constants/storageKeys';
import { appSettings, build } from '../../phone/parts/host';
import { SEEDED_PASSWORD } from '../../server/seeds';
import { startService } from '../../server/startService';
import { createNativeModules } from './nativeModules';
import { createScreen } from './nativeScreen';

const platform = process.argv[2] === 'android' ? 'android' : 'ios';
const service = await startService();
build.set({ ...build.get(), service: service.url, stores: service.storesUrl });

function fail(error: unknown): never {
  console.error(`The app for ${platform} does not work:`, error);
  process.exit(1);
}
process.on('uncaughtException', fail);
process.on('unhandledRejection', fail);

type Factory = () => { emit(event: string, value: unknown): void };
const callable = new Map<string, Factory>();
const screen = createScreen(fail);
const findModule = createNativeModules({
  platform,
  stored: {
    [storageKeys.HAS_BEEN_PROMPTED_FOR_PUSH]: 'true',
    [storageKeys.HAS_BEEN_PROMPTED_FOR_TOUCH_ID]: 'true',
    [storageKeys.HAS_BEEN_PROMPTED_FOR_PIN_CODE]: 'true',
  },
  emit: (event, value) => callable.get('RCTDeviceEventEmitter')?.().emit(event, value),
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
  RN$LegacyInterop_UIManager_getConstants: () => ({ RNSScreen: {} }),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
  __nativeComponentRegistry__hasComponent: () => true,
  __turboModuleProxy: findModule,
  nativeModuleProxy: new Proxy({}, { get: (_, name) => findModule(String(name)) }),
  nativeFabricUIManager: screen.renderer,
});
phone.global = phone;

// The bundle names its modules to `__d`, which it brings itself.
type Define = (factory: (...inputs: unknown[]) => void, ...rest: unknown[]) => void;
let modulesRun = 0;
let define: Define;
const defineCounted: Define = (factory, ...rest) =>
  define(
    (...inputs) => {
      modulesRun++;
      factory(...inputs);
    },
    ...rest,
  );
Object.defineProperty(phone, '__d', {
  get: () => defineCounted,
  set(own: Define) {
    define = own;
  },
});

const filename = `dist/${platform}/app.js`;
new Script(readFileSync(filename, 'utf8'), { filename }).runInContext(phone);
phone.RN$AppRegistry.runApplication('TolvenarMobile', {
  fabric: true,
  rootTag: 11,
  initialProps: { appSettings: appSettings() },
});

await screen.sees('Log in instead');
console.log(`The first screen needs ${modulesRun} modules.`);
await screen.press('Log in instead');
await screen.type('email', 'au@example.com');
await screen.type('password', SEEDED_PASSWORD);
await screen.press('login');
await screen.sees('Fashion');
await screen.press('Orders');
await screen.press('Lumen Home', 'HISTORY');
await screen.sees('Change card');
console.log(`The app for ${platform} works: it signed in, and showed the shop and an order.`);
process.exit();
