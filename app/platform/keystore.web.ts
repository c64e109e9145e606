/*
 * Hands on the simulated phone's key functions under the same names.
 */
import { phonePart } from './phonePart';

export const { generateKeyPair, encryptWithKeyPair } = phonePart('keystore');
