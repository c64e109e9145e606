/*
 * Calls a service in memory and gives back the status and the parsed body. One `authorization`
 * header is shared by the calls of a client: `signIn` and `useToken` set it, and `call` sends it
 * from then on. Replies outside `/control/` must also come through the app's `wellFormed`
 * unchanged, or the test fails.
 */
import { expect } from 'vitest';
import { wellFormed } from '../app/services/request/wellFormed';
import type { CallName } from './controlClient';
import type { Message } from './messages';
import { SEEDED_PASSWORD } from './seeds';
import { createService } from './service';

/** Asks a service of its own without a port: `call('GET consumers')`, as whoever is signed in. */
export function testClient(service = createService()) {
  let authorization: string | undefined;

  async function call(name: CallName, body?: unknown) {
    const [method, path = ''] = name.split(' ');
    // 'GET consumers' asks `/v1/consumers`; a path with a leading slash is taken as it stands.
    const reply = await service.request(path.startsWith('/') ? path : `/v1/${path}`, {
      method,
      headers: { 'content-type': 'application/json', ...(authorization && { authorization }) },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await reply.text();
    // An empty reply becomes null, since `JSON.parse` throws on empty text.
    const sent = JSON.parse(text || 'null');
    if (!path.startsWith('/control/')) {
      // The check gets a copy, so `sent` stays as it came.
      expect(wellFormed(structuredClone(sent)), 'what the app keeps of it').toEqual(sent);
    }
    return { status: reply.status, body: sent };
  }

  return {
    service,
    call,
    /** The reply's error code, or its status when all went well. */
    async outcome(name: CallName, body?: unknown): Promise<string | number> {
      const reply = await call(name, body);
      return reply.body?.errorCode ?? reply.status;
    },
    useToken(accessToken?: string) {
      // Without a token, later calls carry no header.
      authorization = accessToken && `Bearer ${accessToken}`;
    },
    async signIn(email: string, password = SEEDED_PASSWORD) {
      const { body } = await call('POST /v2/login/basic', { email, password, deviceId: 'phone-1' });
      authorization = `Bearer ${body.accessToken}`;
    },
    async lastCode() {
      const sent: Message[] = (await call('GET /control/messages')).body;
      return sent.at(-1)?.text.match(/\d{6}/)?.[0] ?? '';
    },
  };
}
