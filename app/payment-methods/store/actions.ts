export const LIST_CARDS_REQUEST = 'LIST_CARDS_REQUEST';
export const TOKENIZE_CARD_FAILURE = 'TOKENIZE_CARD_FAILURE';
export const COMPLETE_CARD_ADD_FAILURE = 'COMPLETE_CARD_ADD_FAILURE';
export const CLOSE_FAILURE_MODAL = 'CLOSE_FAILURE_MODAL';

/** Loads the consumer's saved cards. */
export const listCards = () => ({ type: LIST_CARDS_REQUEST }) as const;
