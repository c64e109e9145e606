import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { Action } from 'redux';
import { createSelector } from 'reselect';
import { now } from '../../platform/clock';

// How the latest request of each kind went. The `loading` slice of the services is another list with rules of its own.

export const REQUEST_STATUS_NAMESPACE = 'requestStatus';

interface RequestStatus {
  isLoading: boolean;
  hasFailed: boolean;
  hasSucceeded: boolean;
  errorMessage?: string;
  lastUpdate: Date;
}

type RequestStatuses = Readonly<Record<string, RequestStatus>>;
type MaybeFailed = Action<string> & { payload?: { errorMessage?: string } };

declare global {
  interface StoreState {
    requestStatus: RequestStatuses;
  }
}

export function requestStatusReducer(
  state: RequestStatuses = {},
  action: MaybeFailed,
): RequestStatuses {
  const [, name, status] = /^(.*)_(REQUEST|SUCCESS|FAILURE)/s.exec(action.type) ?? [];
  if (name === undefined) return state;
  return {
    ...state,
    [name]: {
      isLoading: status === 'REQUEST',
      hasFailed: status === 'FAILURE',
      hasSucceeded: status === 'SUCCESS',
      errorMessage: action.payload?.errorMessage,
      lastUpdate: new Date(now()),
    },
  };
}

/** The entry of a request's base name: "auth/SIGN_OUT" for "auth/SIGN_OUT_REQUEST". */
export const createRequestStatusSelector = (name: string) =>
  createSelector(
    (state: StoreState) => state[REQUEST_STATUS_NAMESPACE],
    (statuses): RequestStatus | undefined => statuses[name],
  );

export const useRequestStatus = (name: string) =>
  useSelector(useMemo(() => createRequestStatusSelector(name), [name]));
