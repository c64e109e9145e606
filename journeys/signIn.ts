import type { Page } from 'playwright-core';
import {
  HAS_BEEN_PROMPTED_FOR_PIN_CODE,
  HAS_BEEN_PROMPTED_FOR_PUSH,
  HAS_BEEN_PROMPTED_FOR_TOUCH_ID,
} from '../app/base/constants/storageKeys';
import { SEEDED_PASSWORD } from '../server/seeds';

const declined = [
  HAS_BEEN_PROMPTED_FOR_PUSH,
  HAS_BEEN_PROMPTED_FOR_TOUCH_ID,
  HAS_BEEN_PROMPTED_FOR_PIN_CODE,
];

/** Logs in on a phone where what a first login offers was declined before, and these hints were seen. */
export async function logIn(page: Page, email: string, seen: readonly string[] = []) {
  const stored = Object.fromEntries([...declined, ...seen].map((key) => [key, 'true']));
  await page.evaluate(`phone.storage.items.set(${JSON.stringify(stored)})`);
  const app = page.frameLocator('iframe[name="app"]');
  await app.getByText('Log in instead').last().click();
  await app.getByLabel('Email').last().fill(email);
  await app.getByLabel('Password').last().fill(SEEDED_PASSWORD);
  await app.getByRole('button', { name: 'login' }).last().click();
}

/** The same, and waits for the tabs. */
export async function signIn(page: Page, email: string, seen?: readonly string[]) {
  await logIn(page, email, seen);
  const app = page.frameLocator('iframe[name="app"]');
  await app.getByRole('tab', { name: /Orders|Commandes/ }).waitFor();
}
