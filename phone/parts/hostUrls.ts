import { cell, signal } from '../cell';
import { ended } from './appState';

/** Addresses that the host keeps until the app asks for the next one. */
export const waiting = cell<readonly string[]>([]);
export const handedOver = signal<string>();

let isAsked = false;

export function send(url: string) {
  waiting.set([...waiting.get(), url]);
  handOver();
}

export function askForNext() {
  isAsked = true;
  handOver();
}

function handOver() {
  const [url, ...others] = waiting.get();
  if (!isAsked || url === undefined) return;
  isAsked = false;
  waiting.set(others);
  setTimeout(() => handedOver.send(url)); // the app listens only after it has asked
}

ended.listen(() => {
  isAsked = false;
});
