import type { Action } from 'redux';

// What is under way, and how it last ended, by the base name of the action types: "auth/LOGIN" for
// "auth/LOGIN_REQUEST" and "auth/LOGIN_SUCCESS". The store's request statuses are another list with other rules.

export const PENDING_STATE = 'PENDING';

type LoadingState = Readonly<Record<string, string>>;

declare global {
  interface StoreState {
    loading: LoadingState;
  }
}

const outcome = /_(SUCCESS|FAILURE|PAUSED|COMPLETED|CANCELLED)$/;
const start = /^(?:INITIATE_|CONTINUE_)|_REQUEST$/;
const bothMarkers = /^(?:INITIATE_|CONTINUE_).*_REQUEST$/s;

export function loadingReducer(state: LoadingState = {}, { type }: Action<string>): LoadingState {
  const end = outcome.exec(type);
  if (end?.[1]) return { ...state, [type.slice(0, end.index)]: end[1] };
  if (!start.test(type)) return state;
  return { ...state, [getActionNameFromRequestAction(type)]: PENDING_STATE };
}

/** The base name of a type that starts something; the empty text for any other. */
export function getActionNameFromRequestAction(type: string): string {
  if (bothMarkers.test(type)) {
    console.warn(
      `NOTE: The loading state for action ${type} can't be tracked as it uses an unexpected pattern.\n      Ensure that the action name either starts with INITIATE_ or CONTINUE_ or ends with _REQUEST - but not a combo of those.`,
    );
  }
  return start.test(type) ? type.replace(/^(INITIATE_|CONTINUE_)|_REQUEST$/g, '') : '';
}
