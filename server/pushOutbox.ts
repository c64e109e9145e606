import { z } from 'zod';
import type { Account } from './Account';
import { accountNamed, perAccount } from './accounts';
import type { Data } from './Data';
import type { Family } from './Family';
import { readBody } from './readBody';

const outboxes = perAccount((): Record<string, string>[] => []);

/** Waits until the account's phone fetches it. Fields that are no texts go as JSON, absent ones not at all. */
export function sendPush(
  data: Data,
  account: Account,
  fields: { type: string } & Record<string, unknown>,
) {
  const texts = Object.entries(fields)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => [name, typeof value === 'string' ? value : JSON.stringify(value)]);
  data.get(outboxes)(account).push(Object.fromEntries(texts));
}

/** Stands in for the push service: each message is handed out once. */
export const pushOutbox: Family = (routes, data) => {
  routes.post('/control/push-messages', async (c) => {
    const { consumer } = await readBody(c, z.object({ consumer: z.string() }));
    return c.json(data.get(outboxes)(accountNamed(data, consumer)).splice(0));
  });
};
