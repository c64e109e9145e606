import type { Action } from 'redux';
import { ask } from '../base/workflows/ask';
import { TOKENIZE_CARD_FAILURE, TOKENIZE_CARD_SUCCESS, tokenizeCard } from './store/actions';

const answers: string[] = [TOKENIZE_CARD_SUCCESS, TOKENIZE_CARD_FAILURE];
let asked = 0;

/** Gives either of the two answers, and none to another card: a payment may begin while one is still being saved. */
export function askToTokenise(...tokenisation: Parameters<typeof tokenizeCard>) {
  const requestId = ++asked;
  return ask(
    { ...tokenizeCard(...tokenisation), requestId },
    ({ type, inAnswerTo }: Action<string> & { inAnswerTo?: number }) =>
      answers.includes(type) && inAnswerTo === requestId,
  );
}
