import type { Action } from 'redux';

/** The route that a record names. A reset and a step back name none. */
export const sceneKeyFromAction = (action: Action & { routeName?: string }): string | null =>
  action.routeName ?? null;
