import { generateKeyPairSync } from 'node:crypto';

const YEAR = 365 * 24 * 60 * 60 * 1000;

let certificate: Promise<string> | undefined;

/** The base64 body of the certificate under whose key apps encrypt a PIN. */
export function pinCertificate() {
  certificate ??= makeCertificate();
  return certificate;
}

/** The private key signs and is then forgotten: nobody here opens a PIN. */
async function makeCertificate() {
  const { pki, asn1, md, util } = (await import('node-forge')).default;
  const pair = generateKeyPairSync('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs1', format: 'pem' },
  });
  const made = pki.createCertificate();
  const name = [{ name: 'commonName', value: 'Local card PINs' }];
  made.publicKey = pki.publicKeyFromPem(pair.publicKey);
  made.serialNumber = '01';
  made.validity.notAfter = new Date(Date.now() + YEAR);
  made.setSubject(name);
  made.setIssuer(name);
  made.sign(pki.privateKeyFromPem(pair.privateKey), md.sha256.create());
  return util.encode64(asn1.toDer(pki.certificateToAsn1(made)).getBytes());
}
