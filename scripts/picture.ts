// Makes docs/phone.png, the picture in README.md. Usage: tsx scripts/picture.ts
import { build, preview } from 'vite';
import { launchBrowser } from '../journeys/launchBrowser';
import { signIn } from '../journeys/signIn';
import { startService } from '../server/startService';

const outDir = 'dist/picture';
await build({ logLevel: 'warn', build: { outDir, emptyOutDir: true } });
const server = await preview({
  build: { outDir },
  preview: { host: '127.0.0.1', port: 0, strictPort: false },
});
const [address] = server.resolvedUrls?.local ?? [];
const service = await startService();
const browser = await launchBrowser();
const page = await browser.newPage({
  viewport: { width: 1360, height: 920 },
  deviceScaleFactor: 1.5,
});

const { url, storesUrl } = service;
const query = new URLSearchParams({ flags: 'newest', service: url, stores: storesUrl });
await page.goto(`${address}?${query}`);
await signIn(page, 'regular@example.com');
const app = page.frameLocator('iframe[name="app"]');
await app.getByRole('tab', { name: 'Orders' }).click();
await app.getByText('Pay $').first().waitFor();
await page.waitForTimeout(1000); // until nothing moves any more
await page.screenshot({ path: 'docs/phone.png' });

await browser.close();
await server.close();
service.stop();
