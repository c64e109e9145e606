/** The public half of an RSA pair, as the service reads it. */
interface PublicKey {
  kty: 'RSA';
  n: string;
  e: string;
}

/** From the PEM text that the phone's keystore gives. */
export function readPublicKey(pem: string): PublicKey {
  const base64 = pem.replace(/-----[^-]+-----|\s/g, '');
  const der = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
  const [modulus, exponent] = integersIn(der);
  if (!modulus || !exponent) throw new Error('The keystore gave no RSA key.');
  return { kty: 'RSA', n: base64Url(modulus), e: base64Url(exponent) };
}

const INTEGER = 0x02;
const BIT_STRING = 0x03;
const SEQUENCE = 0x30;

/** The numbers in it, whatever they are wrapped in. */
function* integersIn(der: Uint8Array): Generator<Uint8Array> {
  for (let rest = der; rest.length > 0; ) {
    const [tag, first = 0] = rest;
    // A length over 127 takes further bytes, and the first one says how many.
    const start = first > 127 ? 2 + first - 128 : 2;
    const length = first > 127 ? toNumber(rest.subarray(2, start)) : first;
    const content = rest.subarray(start, start + length);
    if (tag === INTEGER) yield content;
    if (tag === SEQUENCE) yield* integersIn(content);
    if (tag === BIT_STRING) yield* integersIn(content.subarray(1)); // the first byte counts unused bits
    rest = rest.subarray(start + length);
  }
}

const toNumber = (bytes: Uint8Array) => bytes.reduce((sum, byte) => sum * 256 + byte, 0);

function base64Url(integer: Uint8Array): string {
  const digits = integer[0] === 0 ? integer.subarray(1) : integer; // a leading zero only says "not negative"
  return btoa(String.fromCharCode(...digits))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '');
}
