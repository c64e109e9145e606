import { nativeModule } from './nativeModule';

type Keystore = {
  /** Gives the public key as PEM. */
  generateKeyPair(tag: string): Promise<string>;
  encrypt(tag: string, text: string): Promise<string>;
};
const keystore = () => nativeModule<Keystore>('KeystoreHelper');

/** Makes an RSA pair under the tag, in place of an older one. Gives the public key as PEM. */
export const generateKeyPair = async (tag: string): Promise<string> =>
  keystore().generateKeyPair(tag);

/** Encrypts with the pair under the tag; the result is base64. */
export const encryptWithKeyPair = async (tag: string, text: string): Promise<string> =>
  keystore().encrypt(tag, text);
