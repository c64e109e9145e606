/*
 * Takes an RSA public key, sent as JSON text in base64, and keeps it by account and then by the
 * device of the session. A later key from the same device replaces the earlier one.
 */
import { z } from 'zod';
import { perAccount } from '../accounts';
import type { Family } from '../Family';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { sessionOf, signedIn } from '../signedIn';

/**
 * Zod drops fields that are not named here, so nothing else from the sent key is kept.
 */
const publicKey = z.object({ kty: z.literal('RSA'), n: z.string(), e: z.string() });

const keysByDevice = perAccount(() => new Map<string, z.output<typeof publicKey>>());

/** The public half of the key that a device proves its PIN with. */
export const deviceKeys: Family = (routes, data) => {
  routes.post('/v1/consumers/pos-card/public-key', async (c) => {
    const keys = data.get(keysByDevice)(signedIn(c));
    const { base64EncodedPublicKey } = await readBody(
      c,
      z.object({ base64EncodedPublicKey: z.base64() }),
    );
    const key = publicKey.safeParse(
      parse(Buffer.from(base64EncodedPublicKey, 'base64').toString()),
    );
    if (!key.success) return refuse('invalid_object');
    keys.set(sessionOf(c).deviceId, key.data);
    return c.json({});
  });
};

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    // The schema turns null down, so unreadable text ends in the same `invalid_object` as a wrong
    // key.
    return null;
  }
}
