/*
 * Checks which combinations of path, host and origin the service lets in. Each row asks a newly
 * created service, so no row depends on another.
 */
import { expect, test } from 'vitest';
import { createService } from './service';

// A 401 counts as let in: the call got past the check of host and origin and lacks only a sign-in.
// "%63" is an encoded "c", so the control path must stay closed to a foreign origin in that
// spelling, too.
test.each([
  ['/control/accounts', '127.0.0.1:4567', undefined, 200],
  ['/control/accounts', 'localhost:4567', 'http://127.0.0.1:8081', 200],
  ['/control/accounts', '127.0.0.1:4567', 'https://evil.example', 403],
  ['/control/accounts', '127.0.0.1:4567', 'null', 403],
  ['/%63ontrol/accounts', '127.0.0.1:4567', 'https://evil.example', 403],
  ['/control/accounts', 'shop.example.localhost:4567', undefined, 403],
  ['/control/accounts', 'evil.example:4567', undefined, 403],
  ['/v1/consumers', 'localhost.evil.example', undefined, 403],
  ['/v1/consumers', '127.0.0.1:4567', 'https://other.example', 403],
  ['/v1/consumers', '127.0.0.1:4567', 'null', 403],
  ['/v1/consumers', '127.0.0.1:4567', 'http://localhost:8081', 401],
  ['/v1/consumers', '127.0.0.1:4567', 'http://shop.example.localhost:4567', 401],
])('%s at %s from %s gives %i', async (path, host, origin, status) => {
  // An undefined origin spreads to nothing, so no such header is sent. That differs from the text
  // "null", which browsers send for an opaque origin.
  const reply = await createService().request(path, {
    headers: { host, ...(origin && { origin }) },
  });
  expect(reply.status).toBe(status);
});
