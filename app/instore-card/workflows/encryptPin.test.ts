import { generateKeyPairSync, privateDecrypt } from 'node:crypto';
import forge from 'node-forge';
import { expect, test, vi } from 'vitest';
import { encryptPin } from './encryptPin';

// The phone's keystore keeps no private key: here it hands back what it was given.
vi.mock('../../platform/keystore', () => ({
  encryptWithKeyPair: async (tag: string, text: string) => `${tag} ${text}`,
}));

test('the service’s private key opens the inner layer, which differs every time', async () => {
  const { publicKey, privateKey } = generateKeyPairSync('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs1', format: 'pem' },
  });
  const certificate = forge.pki.createCertificate();
  certificate.publicKey = forge.pki.publicKeyFromPem(publicKey);
  certificate.sign(forge.pki.privateKeyFromPem(privateKey));
  const body = forge.pki.certificateToPem(certificate).replace(/-----.+-----|\s/g, '');

  const encrypt = () => encryptPin('{"pin":"4826"}', body, '7');
  const [tag, inner = ''] = (await encrypt()).split(' ');
  const opened = privateDecrypt(
    { key: privateKey, oaepHash: 'sha1' },
    Buffer.from(inner, 'base64'),
  );
  expect([tag, opened.toString()]).toEqual(['@Tolvenar:mobileKeypair:7', '{"pin":"4826"}']);
  expect(await encrypt()).not.toContain(inner);
});
