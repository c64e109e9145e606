import type { ShareContent } from '../../app/platform/share';
import { cell, log } from '../cell';
import { ended } from './appState';

/** What the sheet that lies over the app would send. */
export const shown = cell<ShareContent | null>(null);
export const sent = log<ShareContent>();
export const isFailing = cell(false, 'share.isFailing');

let answer: ((isSent: boolean) => void) | undefined;

/** True when the person sent it. */
export function open(content: ShareContent) {
  cancel();
  shown.set(content);
  return new Promise<boolean>((resolve) => {
    answer = resolve;
  });
}

export function complete() {
  const content = shown.get();
  if (content) sent.add(content);
  close(true);
}

export const cancel = () => close(false);

function close(isSent: boolean) {
  shown.set(null);
  answer?.(isSent);
  answer = undefined;
}

ended.listen(cancel);
