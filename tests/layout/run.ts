// Draws every route on an Android with three buttons, and names what can't be read or pressed there.
// Usage: tsx tests/layout/run.ts [TEXT SIZE] [PART OF A ROUTE], as in 1.3 profile
import { createServer } from 'vite';
import { launchBrowser } from '../../journeys/launchBrowser';
import { signIn } from '../../journeys/signIn';
import { startService } from '../../server/startService';
import { patience } from '../patience';

/** The height of the bar with the buttons. */
const BAR = 48;
const [textSize = '1.3', part = ''] = process.argv.slice(2);

// The app's page can import the app's own modules from here, and open routes to which no press leads.
const server = await createServer({
  server: { host: '127.0.0.1', port: 0, strictPort: false, hmr: false },
  logLevel: 'warn',
});
await server.listen();
const { url, storesUrl } = await startService();
const browser = await launchBrowser();
const page = await browser.newPage({ viewport: { width: 1000, height: 980 } });
page.setDefaultTimeout(4 * patience); // the first start prepares all packages
const phone = { device: 'android', flags: 'everything', textSize, service: url, stores: storesUrl };
await page.goto(`${server.resolvedUrls?.local[0]}?${new URLSearchParams(phone)}`);
await signIn(page, 'au@example.com');
await page.frameLocator('iframe[name="app"]').getByRole('tab', { name: 'Orders' }).last().click();

const app = page.frame({ name: 'app' });
const ask = (question: string) =>
  app?.evaluate(
    `import('/tests/layout/routes.ts').then((routes) => routes.${question})`,
  ) as Promise<string[]>;
const paths = await ask('listRoutes()');
let count = 0;
for (const [place, path] of paths.entries()) {
  if (!path.includes(part)) continue;
  const faults = await ask(`lookAt(${place}, ${BAR})`);
  if (faults.length) console.log([path, ...faults].join('\n  '));
  count += faults.length;
}
console.log(`${count} faults at a text size of ${textSize}.`);
process.exit(count ? 1 : 0);
