import { cell } from '../cell';

/** Every call fails, as on a phone whose key memory is damaged. */
export const isBroken = cell(false);

/** Public keys by tag, in DER and base64. Nobody here decrypts, so the private ones are not kept. */
const publicKeys = cell<Readonly<Record<string, string>>>({}, 'keystore.publicKeys');

const algorithm = { name: 'RSA-OAEP', hash: 'SHA-256' };
const modulusBytes = 256;
/** What fits into one block beside the padding. */
const blockBytes = modulusBytes - 2 * 32 - 2;

export async function generateKeyPair(tag: string): Promise<string> {
  failIfBroken();
  const pair = await crypto.subtle.generateKey(
    {
      ...algorithm,
      modulusLength: modulusBytes * 8,
      publicExponent: new Uint8Array([1, 0, 1]),
    },
    false,
    ['encrypt', 'decrypt'],
  );
  const key = toBase64(await crypto.subtle.exportKey('spki', pair.publicKey));
  publicKeys.set({ ...publicKeys.get(), [tag]: key });
  const lines = key.match(/.{1,64}/g) ?? [];
  return ['-----BEGIN PUBLIC KEY-----', ...lines, '-----END PUBLIC KEY-----'].join('\n');
}

export async function encryptWithKeyPair(tag: string, text: string): Promise<string> {
  failIfBroken();
  const stored = publicKeys.get()[tag];
  if (!stored) throw new Error(`The keystore has no key pair "${tag}".`);
  const der = Uint8Array.from(atob(stored), (character) => character.charCodeAt(0));
  const key = await crypto.subtle.importKey('spki', der, algorithm, false, ['encrypt']);
  const bytes = new TextEncoder().encode(text);
  const blocks: Promise<ArrayBuffer>[] = [];
  for (let start = 0; start < bytes.length; start += blockBytes) {
    const block = bytes.slice(start, start + blockBytes);
    blocks.push(crypto.subtle.encrypt(algorithm, key, block));
  }
  return toBase64(...(await Promise.all(blocks)));
}

function failIfBroken() {
  if (isBroken.get()) throw new Error('The keystore does not answer.');
}

const toBase64 = (...blocks: ArrayBuffer[]) =>
  btoa(blocks.map((block) => String.fromCharCode(...new Uint8Array(block))).join(''));
