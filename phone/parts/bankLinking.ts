/*
 * Plays the bank linking window as a small state machine. `open` shows it and returns a promise,
 * `go` moves from step to step, and `end` closes the window and resolves the promise. Along the
 * way `tell` reports each move on `events`, with the bank chosen so far.
 */
import type { LinkEvent, LinkOutcome } from '../../app/platform/bankLinking';
import { type BankId, publicTokenOf } from '../../server/bank-accounts/bankNames';
import { cell, signal } from '../cell';
import { ended } from './appState';

/**
 * The way leads from 'choose' to 'signIn', then over 'code' or 'website' to 'done'. A refusal on
 * the website leads back to 'signIn'. `bank` is missing until one is chosen.
 */
export interface BankWindow {
  linkToken: string;
  step: 'choose' | 'signIn' | 'code' | 'website' | 'done';
  bank?: BankId;
}

/** The window that lies over the app. */
export const shown = cell<BankWindow | null>(null);
export const events = signal<LinkEvent>();

let answer: (outcome: LinkOutcome) => void = () => {};

export function open(linkToken: string) {
  return new Promise<LinkOutcome>((resolve) => {
    answer = resolve;
    shown.set({ linkToken, step: 'choose' });
    tell('OPEN');
    // Comes last because `fail` needs `answer` and the window in place. The app then hears OPEN,
    // ERROR and EXIT, and the promise resolves with the error's code.
    if (!linkToken) fail('INVALID_LINK_TOKEN');
  });
}

export const choose = (bank: BankId) => go('SELECT_INSTITUTION', { step: 'signIn', bank });
export const signIn = () => go('SUBMIT_CREDENTIALS', { step: 'code' });
export const sendCode = () => go('SUBMIT_MFA', { step: 'done' });
export const openWebsite = () => go('OPEN_OAUTH', { step: 'website' });
export const allowOnWebsite = () => go('CLOSE_OAUTH', { step: 'done' });
export const refuseOnWebsite = () => go('FAIL_OAUTH', { step: 'signIn' });

export function finish() {
  const { bank, linkToken = '' } = shown.get() ?? {};
  // Without a chosen bank `publicToken` is undefined.
  end('HANDOFF', { success: { publicToken: bank && publicTokenOf(bank, linkToken) } });
}

export const finishWithoutToken = () => end('HANDOFF', { success: {} });
export const close = () => end('EXIT', { exit: {} });

export function fail(code = 'INSTITUTION_DOWN') {
  tell('ERROR', { errorCode: code });
  end('EXIT', { exit: { error: { code } } });
}

function go(event: string, next: Omit<BankWindow, 'linkToken'>) {
  const before = shown.get();
  if (!before) return;
  // `next` lies over the old state, so a step that names no bank keeps the chosen one. Set before
  // `tell`, so SELECT_INSTITUTION already carries the new bank.
  shown.set({ ...before, ...next });
  tell(event);
  tell('TRANSITION_VIEW');
}

function end(event: string, outcome: LinkOutcome) {
  // Must precede the clearing: `tell` reads the bank from `shown`, and the last event would lose
  // it.
  tell(event);
  shown.set(null);
  answer(outcome);
}

const tell = (event: string, more?: object) =>
  events.send({ event, metadata: { institution: shown.get()?.bank, ...more } });

// Closes without an event or an answer, unlike `close`.
ended.listen(() => shown.set(null));
