/*
 * Waits for the loading indicator on a newly opened Android phone, then searches the scripts of
 * the web build for the developers' password.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { openPhone } from './openPhone';

test('the app starts on a phone of its own', async () => {
  const { phone } = await openPhone({ device: 'android' });
  await phone.app.getByLabel('appLoadingIndicator').waitFor();
});

const { TEST_DEV_PASSWORD: password = '', WEB_BUILD: build = 'dist/web' } = process.env;

// `npm test` builds the app with one.
test.runIf(password)('the built app holds no password of its developers', () => {
  const scripts = readdirSync(`${build}/assets`).filter((name) => name.endsWith('.js'));
  // Without this an empty folder would pass, as the loop would have nothing to read.
  expect(scripts).not.toEqual([]);
  for (const name of scripts) {
    expect(readFileSync(`${build}/assets/${name}`, 'utf8').includes(password), name).toBe(false);
  }
});
