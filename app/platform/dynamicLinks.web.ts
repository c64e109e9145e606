/*
 * Takes links from the simulated phone, where they are bare addresses, and wraps each into the
 * object that callers of the phones' version expect.
 */
import type { DynamicLink } from './dynamicLinks';
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';

const { launching, arrived } = phonePart('dynamicLinks');

export async function launchingLink(): Promise<DynamicLink | null> {
  const url = launching.get();
  return url ? { url } : null;
}

export const onDynamicLink = (listener: (link: DynamicLink) => void) =>
  untilRestart(arrived.listen((url) => listener({ url })));
