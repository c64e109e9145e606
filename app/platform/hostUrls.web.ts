/*
 * Forwards requests for the next address to the simulated phone, and wraps each address it hands
 * over.
 */
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';

const { askForNext, handedOver } = phonePart('hostUrls');

export const rnReady = askForNext;

export const onHostUrl = (listener: (event: { url: string }) => void) =>
  untilRestart(handedOver.listen((url) => listener({ url })));
