import { createPublicKey, generateKeyPairSync } from 'node:crypto';
import { expect, test } from 'vitest';
import { readPublicKey } from './readPublicKey';

test.each(['spki', 'pkcs1'] as const)('a public key written as %s', (type) => {
  const { publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  const pem = publicKey.export({ type, format: 'pem' }).toString();
  expect(readPublicKey(pem)).toEqual(createPublicKey(pem).export({ format: 'jwk' }));
});
