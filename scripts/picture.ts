// Makes the pictures in README.md. Usage: tsx scripts/picture.ts
import { build, preview } from 'vite';
import {
  HAS_SHOWN_CARD_CTA_PROMPT,
  HAS_SHOWN_FAVORITES_INTRO_TOOLTIP,
} from '../app/base/constants/storageKeys';
import { launchBrowser } from '../journeys/launchBrowser';
import { signIn } from '../journeys/signIn';
import { startService } from '../server/startService';

/**
 * A folder of its own, which may be emptied without touching another build.
 */
const outDir = 'dist/picture';
await build({ logLevel: 'warn', build: { outDir, emptyOutDir: true } });
const server = await preview({ build: { outDir } });
const [address] = server.resolvedUrls?.local ?? [];
const service = await startService();
const browser = await launchBrowser();
const page = await browser.newPage({ viewport: { width: 1360, height: 920 } });
/**
 * The app runs in a frame inside the phone's page, so its texts are sought there, while the
 * phone's own parts are reached through the page.
 */
const app = page.frameLocator('iframe[name="app"]');

/**
 * The same text may stand in several places; the last visible one is taken.
 */
const shown = (text: string | RegExp) => app.getByText(text).filter({ visible: true }).last();
const press = (text: string | RegExp) => shown(text).click();
const openTab = (name: string) => app.getByRole('tab', { name }).last().click();
/**
 * Pictures in the order of the keepScreen calls, which is also their order in docs/screens.png.
 */
const screens: string[] = [];
async function keepScreen(text: string | RegExp) {
  await shown(text).waitFor();
  await page.waitForTimeout(1500); // until nothing moves any more
  // Only the phone's screen, written into the tag itself, so that the final page has no files to
  // load.
  const picture = await page.locator('.phone .screen').screenshot();
  screens.push(`<img src="data:image/png;base64,${picture.toString('base64')}">`);
}

const { url, storesUrl } = service;
/**
 * The phone reads these from its address; they point it at the service started above.
 */
const settings = { flags: 'everything', contactless: 'no', service: url, stores: storesUrl };
await page.goto(`${address}?${new URLSearchParams(settings)}`);
await signIn(page, 'regular@example.com');
// Without the hints of a first visit.
const seen = { [HAS_SHOWN_CARD_CTA_PROMPT]: 'true', [HAS_SHOWN_FAVORITES_INTRO_TOOLTIP]: 'true' };
// Runs in the phone's page, not in the app's frame. Spreading the stored items first keeps what
// signing in has left there.
await page.evaluate(
  `phone.storage.items.set({ ...phone.storage.items.get(), ...${JSON.stringify(seen)} })`,
);
// Comes after the storage is filled, so that the app starts with the hints marked as seen.
await page.evaluate('phone.appState.restartApp()');
await keepScreen('Search brands');
// The whole page, with all that surrounds the phone, unlike the pictures kept for the row.
await page.screenshot({ path: 'docs/phone.png' });

await openTab('In-Store');
await press('Next');
await press('Got it');
await press('Create a barcode');
await keepScreen(/Expires in/);

await openTab('Rewards');
await press('Skip');
await keepScreen('Unlock next offer');

await openTab('Orders');
// A part of the text is enough to match, so the amount after the sign doesn't matter.
await keepScreen('Pay $');
await press('Pay $');
await keepScreen('Make payment');

// Replaces the phone with a row of the five kept pictures. The app is gone from here on, so every
// screen must have been kept before.
await page.setContent(`<style>
  main { display: inline-flex; gap: 16px; padding: 24px; background: #b2fce4 }
  img { width: 290px; border-radius: 32px }
</style><main>${screens.join('')}</main>`);
await page.locator('main').screenshot({ path: 'docs/screens.png' });

// The servers are closed last, once no page needs them; one left open would keep the script from
// ending.
await browser.close();
await server.close();
service.stop();
