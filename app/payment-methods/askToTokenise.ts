import { ask } from '../base/workflows/ask';
import { TOKENIZE_CARD_FAILURE, TOKENIZE_CARD_SUCCESS, tokenizeCard } from './store/actions';

/** Gives either of the two answers. */
export const askToTokenise = (...tokenisation: Parameters<typeof tokenizeCard>) =>
  ask(tokenizeCard(...tokenisation), [TOKENIZE_CARD_SUCCESS, TOKENIZE_CARD_FAILURE]);
