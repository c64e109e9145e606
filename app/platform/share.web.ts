/*
 * Plays the share sheet: one set to fail is answered before it opens, and a falsy answer from it
 * counts as cancelled.
 */
import { phonePart } from './phonePart';
import type { ShareContent, ShareOutcome } from './share';

export async function share(content: ShareContent): Promise<ShareOutcome> {
  const { isFailing, open } = phonePart('share');
  if (isFailing.get()) return { status: 'failed', error: new Error('The share sheet fails.') };
  if (await open(content)) return { status: 'completed' };
  return { status: 'cancelled', error: new Error('User did not share') };
}
