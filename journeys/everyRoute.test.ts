/*
 * Builds the app once with a script added to it, serves that build, and walks its routes in two
 * tests. Each test opens a phone and signs in; `walk` then asks the script inside the app's frame
 * for a list of paths, opens the chosen ones in turn and gathers their faults. Both expect an
 * empty list, so a failure prints the faulty paths with what is wrong on each.
 */
import { build, type Plugin, type PreviewServer, preview } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import {
  HAS_SHOWN_CARD_CTA_PROMPT,
  HAS_SHOWN_CHANGE_NEXT_PAYMENT_TOOLTIP,
  HAS_SHOWN_FAVORITES_INTRO_TOOLTIP,
  HAS_SHOWN_INSTORE_TOOL_TIP,
  SHOULD_HIDE_VIBILE_LIMIT_INFOTIP,
} from '../app/base/constants/storageKeys';
import type { TextSize } from '../phone/parts/device';
import { NO_HEADING } from './everyRoute/findFaults';
import { type Opened, openPhone } from './openPhone';
import { signIn } from './signIn';

/**
 * ROUTE narrows the first test to paths that contain it: "orders" keeps
 * "tabRoot/orders/orderMain".
 */
const { TEXT_SIZE = '1.3', ROUTE = '', FLAGS = 'everything' } = process.env;

/** Seen before: each lies over a screen until it is closed. */
const hints = [
  HAS_SHOWN_CARD_CTA_PROMPT,
  HAS_SHOWN_CHANGE_NEXT_PAYMENT_TOOLTIP,
  HAS_SHOWN_FAVORITES_INTRO_TOOLTIP,
  HAS_SHOWN_INSTORE_TOOL_TIP,
  SHOULD_HIDE_VIBILE_LIMIT_INFOTIP,
];
/** Waits, pictures, and lists that consumers see under the orders tab's heading. */
const untitled = [
  'appLoad',
  'splashScreen',
  'licenceHelpModal',
  'medicareHelpModal',
  'paymentsDue',
  'paidOrders',
];
/** The phone in its page. */
const clip = { x: 24, y: 24, width: 434, height: 932 };
/**
 * Build and preview must name the same folder, or the server would not serve what was just built.
 */
const outDir = 'dist/everyRoute';

/** Brings what opens routes to which no press leads, and has screens stand still. The app that ships has neither. */
const guide: Plugin = {
  name: 'guide',
  enforce: 'pre',
  transform(code, id) {
    // Vite's ids are whole paths, so only their ends are compared. The import is appended as a
    // dynamic one and settles at a time of its own, which is why `walk` waits for `routes`.
    if (id.endsWith('/app/start.web.ts')) {
      return `${code}\nimport('/journeys/everyRoute/guide.ts');`;
    }
    // Depends on this exact text in the module: without a match, `replace` returns the code
    // unchanged and raises no error.
    if (id.endsWith('/navigation/transitions.ts')) return code.replace('isTest ?', 'true ?');
    return null;
  },
};

let server: PreviewServer;
beforeAll(async () => {
  await build({ plugins: [guide], build: { outDir }, logLevel: 'warn' });
  server = await preview({ build: { outDir }, logLevel: 'warn' });
}, 120_000);
afterAll(() => server.close());

/** Names what can't be read or pressed on these routes. Those of an order show one of this channel. */
async function walk({ phone }: Opened, channel: string, isMeant: (path: string) => boolean) {
  const app = phone.page.frame('app');
  await app?.waitForFunction('globalThis.routes');
  // The question is spliced into an expression, so `ask('open(3)')` runs `routes.open(3)` in the
  // app's document and waits for its promise.
  const ask = (question: string) => app?.evaluate(`routes.${question}`) as Promise<string[]>;
  const faults: string[] = [];
  // The place is an index into the full list that the script keeps. Filtering the paths before
  // numbering them would shift the places and open other routes.
  for (const [place, path] of (await ask(`list('${channel}')`)).entries()) {
    if (!isMeant(path)) continue;
    // Looks at the last part of the path only, and forgives only the missing heading. Other faults
    // on these screens still count.
    const mayLackHeading = untitled.includes(path.split('/').at(-1) ?? '');
    const found = (await ask(`open(${place})`)).filter(
      (fault) => !(mayLackHeading && fault === NO_HEADING),
    );
    if (found.length) {
      // Slashes become spaces, so that a path gives one file name and no nested folders. The
      // picture is taken before the route closes.
      const picture = `dist/shots/${FLAGS} ${TEXT_SIZE} ${path.replaceAll('/', ' ')}.png`;
      await phone.page.screenshot({ path: picture, clip });
      faults.push(...found.map((fault) => `${path}: ${fault}`));
    }
    await ask(`close(${place})`);
  }
  return faults;
}

test('reads and presses all that any route shows, in larger letters', async () => {
  const opened = await openPhone(
    { device: 'android', textSize: TEXT_SIZE as TextSize, flags: FLAGS },
    server.resolvedUrls?.local[0],
  );
  await signIn(opened.phone.page, 'au@example.com', hints);
  await opened.phone.press('Orders');
  expect(await walk(opened, 'ONLINE', (path) => path.includes(ROUTE))).toEqual([]);
}, 600_000);

test('keeps amounts and buttons whole in French, on a narrow phone', async () => {
  const opened = await openPhone(
    { device: 'android', textSize: '1.3', language: 'fr_CA', flags: 'everything' },
    server.resolvedUrls?.local[0],
  );
  const { page, panel, press } = opened.phone;
  // Its owner has the whole display enlarged.
  await panel.world(({ device }) => Object.assign(device.devices.android, { width: 320 }));
  // Comes after the new width and before signing in, so that the journey starts on the narrow
  // display.
  await panel.restart();
  await signIn(page, 'ca@example.com', hints);
  await press('Commandes');
  const routes = [
    'tabRoot/orders/ordersManagement',
    'tabRoot/orders/orderMain',
    'tabRoot/preApprovals/paymentAuthorization',
    'loyaltyActiveOffers',
    'tolvenarCardPreApprovalSuccessModal',
  ];
  // Here a path must equal an entry, not just contain it. A route that is renamed in the app needs
  // its new name in the list to stay covered.
  expect(await walk(opened, 'IN_STORE', (path) => routes.includes(path))).toEqual([]);
});
