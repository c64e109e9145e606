import forge from 'node-forge';
import { encryptWithKeyPair } from '../../platform/keystore';
import { randomBytes } from '../../platform/randomBytes';
import { keyForMobileKeypair } from '../store/deviceKeyNames';

const SHA1_BYTES = 20;

/** First under the service's key, the base64 body of a certificate, then under this phone's. */
export async function encryptPin(message: string, serverKey: string, consumerId: string) {
  const pem = `-----BEGIN CERTIFICATE-----\n  ${serverKey}\n  -----END CERTIFICATE-----`;
  const publicKey = forge.pki.certificateFromPem(pem).publicKey as forge.pki.rsa.PublicKey;
  // Left to itself, the library falls back on weak random numbers where it finds no better ones.
  const seed = String.fromCharCode(...randomBytes(SHA1_BYTES));
  const sealed = publicKey.encrypt(message, 'RSA-OAEP', { seed });
  return encryptWithKeyPair(keyForMobileKeypair(consumerId), forge.util.encode64(sealed));
}
