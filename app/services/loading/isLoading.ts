import { useSelector } from 'react-redux';
import { getActionNameFromRequestAction, PENDING_STATE } from './reducer';

/** Whether what `type` starts is under way: "auth/LOGIN_REQUEST", "INITIATE_USER_LOCATION_FLOW". */
export const IsLoading = ({ loading }: StoreState, type: string) =>
  loading[getActionNameFromRequestAction(type)] === PENDING_STATE;

/** Whether what `type` starts ended well the last time, and has not begun anew. */
export const getHasSucceeded = ({ loading }: StoreState, type: string) =>
  loading[getActionNameFromRequestAction(type)] === 'SUCCESS';

/** Whether what `type` starts ended badly the last time, and has not begun anew. */
export const getHasFailed = ({ loading }: StoreState, type: string) =>
  loading[getActionNameFromRequestAction(type)] === 'FAILURE';

/** True while at least one of them is under way. */
export const useIsLoading = (types: string | readonly string[]) =>
  useSelector((state: StoreState) => [types].flat().some((type) => IsLoading(state, type)));
