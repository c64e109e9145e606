// Starts the app that phones run, logs in, looks at an order and draws every route. Usage: tsx tests/bundle/run.ts ios|android
import type * as phone from '../../app/platform/device';
import { build } from '../../phone/parts/host';
import { SEEDED_PASSWORD } from '../../server/seeds';
import { startService } from '../../server/startService';
import { drawEveryRoute } from './drawEveryRoute';
import { findTooEarly } from './findTooEarly';
import { ownModules } from './ownModules';
import { type App, startApp } from './startApp';
import { turnEverythingOn } from './turnEverythingOn';

const platform = process.argv[2] === 'android' ? 'android' : 'ios';
const service = await startService();
build.set({ ...build.get(), service: service.url, stores: service.storesUrl });

let place = 'start';
function fail(error: unknown): never {
  console.error(`The app for ${platform} does not work at "${place}":`, error);
  process.exit(1);
}
process.on('uncaughtException', fail);
process.on('unhandledRejection', fail);

async function logIn({ screen }: App, button: string) {
  await screen.press(button);
  await screen.type('email', 'au@example.com');
  await screen.type('password', SEEDED_PASSWORD);
  await screen.press('login');
  await screen.sees('Fashion');
}

const app = startApp(platform, fail);
const { TEST_DEV_PASSWORD: password } = process.env;
if (password && app.holds(password)) fail('It holds the developers’ password.');
const { screen } = app;
await screen.sees('Log in instead');
const early = app.modulesSoFar();
console.log(`The first screen needs ${early.length} modules.`);
await logIn(app, 'Log in instead');
const tooEarly = findTooEarly(app, early);
if (tooEarly.length) fail(`The first screen waits for ${tooEarly}.`);
await screen.press('Finch & Sons');
await app.opens('https://www.finch-sons.example/');
await screen.press('Orders');
await screen.press('Lumen Home', 'HISTORY');
await screen.sees('Change card');

const { device } = app.moduleWith<typeof phone>('device');
if (device.hasNotch !== (platform === 'ios')) fail('An iPhone of a later year has no Face ID.');

// Both designs are drawn, each on one platform: the newest with every feature on iPhones.
if (platform === 'ios') turnEverythingOn(app);
const count = await drawEveryRoute(app, (route) => {
  place = route;
});

place = 'a host without modules of its own';
await logIn(startApp(platform, fail, ownModules), 'Log In'); // without flags it has its first design
console.log(`The app for ${platform} works: it signed in, and drew ${count} routes.`);
process.exit();
