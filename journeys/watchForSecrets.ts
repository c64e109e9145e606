import { expect } from 'vitest';
import type { Opened } from './openPhone';

/**
 * Keeps from now on all that the app stores, reports, prints or puts into an address: the phone
 * itself forgets older entries. Gives the look through it, for these secrets and for the codes,
 * tokens and credentials that went by.
 */
export async function watchForSecrets({ phone, service }: Opened) {
  const { page, panel } = phone;
  const printed: Promise<unknown>[] = [];
  const addresses: string[] = [];
  const tokens = new Set<string>();
  page.on('console', (message) => {
    const values = message.args().map((value) => value.jsonValue().catch(() => null));
    printed.push(Promise.all([message.text(), ...values]));
  });
  page.on('framenavigated', (frame) => addresses.push(frame.url()));
  page.on('request', (request) => {
    // The panel asks for the accounts' data beside the app.
    if (!request.url().includes('/control/')) addresses.push(request.url());
    const token = request.headers().authorization?.split(' ').at(-1);
    if (token) tokens.add(token);
  });
  await panel.world(({ reports, storage, links, keychain }) => {
    const cells = {
      ...reports,
      storage: storage.items,
      links: links.opened,
      keychain: keychain.entries,
    };
    const kept = Object.entries(cells).map(([place, cell]) => {
      const values = new Set<unknown>();
      const keep = () => {
        for (const value of [cell.get()].flat()) values.add(value);
      };
      keep();
      cell.subscribe(keep);
      return [place, values] as const;
    });
    Object.assign(window, {
      kept: () => Object.fromEntries(kept.map(([at, all]) => [at, [...all]])),
    });
  });

  return async function expectNoSecrets(typed: string[]) {
    const { keychain, ...kept } = await page.evaluate<Record<string, unknown[]>>('kept()');
    const codes = (await service.messages()).flatMap(({ text }) => text.match(/\d{6}/) ?? []);
    const credentials = textsIn(keychain).flatMap((text) => text.match(/[\w-]{43,}/g) ?? []);
    for (const found of [
      codes,
      [...tokens],
      credentials,
      kept.storage,
      kept.events,
      kept.actions,
    ]) {
      expect(found?.length).toBeGreaterThan(0);
    }

    const secrets = [...typed, ...codes, ...tokens, ...credentials].map(patternOf);
    const places = { ...kept, addresses, console: await Promise.all(printed) };
    const leaks = Object.entries(places).flatMap(([place, values]) =>
      [...new Set(textsIn(values))]
        .filter((text) => secrets.some((secret) => secret.test(text)))
        .map((text) => `${place}: ${text}`),
    );
    expect(leaks).toEqual([]);
  };
}

/** Without numbers: a duration or a count may equal a short code. */
function textsIn(value: unknown): string[] {
  if (typeof value === 'string') return [value.replace(/%(20|22|2C|3A|3D)/gi, ' ')];
  return value && typeof value === 'object' ? Object.entries(value).flat().flatMap(textsIn) : [];
}

/** A card's number also in groups; a short code only where it stands alone, not within an id. */
function patternOf(secret: string) {
  if (/^\d{16}$/.test(secret)) return new RegExp(secret.replace(/\d{4}\B/g, '$&[ +-]?'));
  if (/^\d+$/.test(secret)) return new RegExp(`(?<![\\w.-])${secret}(?![\\w-])`);
  return new RegExp(secret.replace(/\W/g, '\\$&'));
}
