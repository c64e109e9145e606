import type { Page } from 'playwright-core';
import { build, preview } from 'vite';
import { launchBrowser } from '../journeys/launchBrowser';
import { signIn } from '../journeys/signIn';
import { startService } from '../server/startService';
import { bytesSentUntil } from './bytesSentUntil';
import { measureBundle } from './measureBundle';
import { printTable } from './printTable';
import { locationsOf, orders, shopsAt } from './records';

// How fast the app is beside something plain, made by the same tools and measured in the same run: the machine's
// own speed matters little then.

const outDir = 'dist/bench';
const pageOf = (name: string) => `bench/pages/${name}.html`;

console.log('Building and measuring, some minutes…');
await build({
  logLevel: 'warn',
  build: {
    outDir,
    emptyOutDir: true,
    rolldownOptions: { input: ['app', 'empty', 'lines'].map(pageOf) },
  },
});
const server = await preview({ build: { outDir } });
const [address = ''] = server.resolvedUrls?.local ?? [];
const service = await startService();
const browser = await launchBrowser();

/** A phone of its own that runs this page in place of the app. */
async function openPhone(content: string, flags = 'shipped') {
  const context = await browser.newContext({ viewport: { width: 1000, height: 980 } });
  const page = await context.newPage();
  // Whoever has a route does without the browser's cache.
  await page.route('**/app.html', (route) => route.continue({ url: address + content }));
  const { url, storesUrl } = service;
  await page.goto(`${address}?${new URLSearchParams({ service: url, stores: storesUrl, flags })}`);
  const frame = await (await page.waitForSelector('iframe[name="app"]')).contentFrame();
  if (!frame) throw new Error('The phone runs nothing.');
  return {
    page,
    frame,
    ask: (question: string) => frame.evaluate(question) as Promise<number>,
    close: () => context.close(),
  };
}

/** Milliseconds until the page has drawn its main text, and the bytes that it loaded for that. */
async function measureStart(content: string, text: string) {
  const { page, frame, ask, close } = await openPhone(content);
  await frame.getByText(text).waitFor();
  const time = await ask(`new Promise((resolve) =>
    new PerformanceObserver((list) => resolve(list.getEntries().at(-1).startTime))
      .observe({ type: 'largest-contentful-paint', buffered: true }))`);
  const bytes = await bytesSentUntil(
    time + (await ask('performance.timeOrigin')),
    page,
    outDir,
    content,
  );
  await close();
  return { time, bytes };
}

async function signInOn(page: Page) {
  await signIn(page, 'new.au@example.com');
  // The app runs by now. With the route, each of its requests would make a detour through this script.
  await page.unrouteAll();
}

/** The app on its list of paid orders, with its store within reach. */
async function openPaidOrders() {
  const phone = await openPhone(pageOf('app'));
  await signInOn(phone.page);
  await phone.frame.getByRole('tab', { name: 'Orders' }).click();
  await phone.frame.getByText('History').click();
  return phone;
}

/** The middle one of several rounds. Both take turns, so that whatever else the machine does meets them alike. */
async function compare(
  rounds: number,
  app: () => Promise<number>,
  plain: () => Promise<number>,
): Promise<[app: number, plain: number]> {
  const results: [number, number][] = [];
  while (results.length < rounds) results.push([await app(), await plain()]);
  return [middle(results.map(([time]) => time)), middle(results.map(([, time]) => time))];
}

const middle = (times: number[]) =>
  times.toSorted((a, b) => a - b)[times.length >> 1] ?? Number.NaN;

const app = () => measureStart('app.html', 'Log in instead');
const emptyApp = () => measureStart(pageOf('empty'), 'Hello');
const bytes = [(await app()).bytes, (await emptyApp()).bytes] as const;
const starts = await compare(
  5,
  async () => (await app()).time,
  async () => (await emptyApp()).time,
);

const shops = shopsAt(service.storesUrl);
const withoutOrders = await openPaidOrders();
await service.replyNext('GET consumers/orders', { status: 200, body: orders });
await service.replyNext('GET consumers/orders', { status: 200, body: [] }); // there is no second page
const withOrders = await openPaidOrders();
await withOrders.frame.getByText('ONLINE # 1', { exact: true }).waitFor();
await withOrders.ask(`bench.keep(${JSON.stringify(shops)})`);
const kept = await withOrders.ask('bench.countRecords()');
if (kept !== orders.length + shops.length) throw new Error(`The store has ${kept} records.`);
// Both show the same, and the browser compiles what an action runs before it counts.
for (const { frame, ask } of [withOrders, withoutOrders]) {
  await frame.getByText('Payments Due').click();
  await ask('bench.timeOfAction()');
}
const actions = await compare(
  9,
  () => withOrders.ask('bench.timeOfAction()'),
  () => withoutOrders.ask('bench.timeOfAction()'),
);
await withoutOrders.close();
await withOrders.frame.getByText('History').click();

const lines = await openPhone(pageOf('lines'));
const pauses = await compare(
  5,
  () => withOrders.ask(`bench.longestPause('ONLINE # 1000')`),
  () => lines.ask(`bench.longestPause('Line 1000')`),
);
await lines.close();
await withOrders.close();
const besideOrders = (measure: () => Promise<number>) => compare(5, measure, async () => pauses[0]);

await service.replyNext('GET categories/shoes/stores', { status: 200, body: { data: shops } });
const withShops = await openPhone(pageOf('app'));
await signInOn(withShops.page);
await withShops.page.evaluate(
  `phone.dynamicLinks.arrived.send('https://www.tolvenar.example/categories/shoes')`,
);
await withShops.frame.getByText('Shop 1', { exact: true }).waitFor();
const shopPauses = await besideOrders(() => withShops.ask(`bench.longestPause('Shop 1000')`));
const hearts = await besideOrders(() => withShops.ask('bench.timeOfHeart()'));
await withShops.close();

const withMap = await openPhone(pageOf('app'), 'shop-directory-in-store');
await signInOn(withMap.page);
await withMap.frame.getByTestId('closeFavoritesIntro').click();
await withMap.frame.getByRole('tab', { name: 'In-Store' }).click();
await withMap.frame.getByText('in-store locations nearby').waitFor();
const locations = JSON.stringify({ data: locationsOf(shops), included: shops });
const showLocations = (figure: 'time' | 'pause') =>
  withMap.ask(`bench.timeOfLocations(${locations}).then((times) => times.${figure})`);
const replies = await besideOrders(() => showLocations('time'));
const replyPauses = await besideOrders(() => showLocations('pause'));
const dragPauses = await besideOrders(async () => {
  const { page, frame, ask } = withMap;
  const map = await frame.getByTestId('map').boundingBox();
  if (!map) throw new Error('There is no map.');
  await page.mouse.move(map.x + 40, map.y + 40);
  await ask('void (window.stopWatching = bench.watchPauses())');
  await page.mouse.down();
  await page.mouse.move(map.x + 240, map.y + 240, { steps: 60 });
  await page.mouse.move(map.x + 50, map.y + 50, { steps: 60 });
  await page.mouse.up();
  return ask('stopWatching()');
});
const rowPauses = await besideOrders(() =>
  withMap.ask(`bench.longestPause('No. 1000 Long Street', false)`),
);
await withMap.frame.getByRole('tab', { name: 'All Stores' }).click();
const homePauses = await besideOrders(() => withMap.ask(`bench.longestPause('Kids')`));

await browser.close();
await server.close();
service.stop();

const milliseconds = (time: number) => `${time < 1 ? time.toFixed(3) : Math.round(time)} ms`;
const kilobytes = (size: number) => `${Math.round(size / 1000)} kB`;
printTable([
  ['From opening the app to its first screen', starts, milliseconds, 'an empty app'],
  ['Sent for that, gzipped and with the phone’s page', bytes, kilobytes, 'an empty app'],
  [
    'One action with 1,000 orders and 1,000 shops in the store',
    actions,
    milliseconds,
    'with none of them',
  ],
  ['Longest pause as 1,000 orders scroll by', pauses, milliseconds, '1,000 plain lines'],
  ['Longest pause as 1,000 shops scroll by', shopPauses, milliseconds, 'the orders’ pause'],
  ['A press on a heart among 1,000 shops', hearts, milliseconds, 'the orders’ pause'],
  ['From a reply with 5,000 locations to map and list', replies, milliseconds, 'the orders’ pause'],
  ['Longest pause until they are there', replyPauses, milliseconds, 'the orders’ pause'],
  ['Longest pause as their map is dragged', dragPauses, milliseconds, 'the orders’ pause'],
  ['Longest pause as 1,000 of them scroll by', rowPauses, milliseconds, 'the orders’ pause'],
  [
    'Longest pause as the shop’s home scrolls beside them',
    homePauses,
    milliseconds,
    'the orders’ pause',
  ],
]);

const android = measureBundle();
console.log(
  `\nAndroid runs ${android.modules} modules before its first screen, out of ${(android.bytes / 1e6).toFixed(1)} MB of bytecode.`,
);
