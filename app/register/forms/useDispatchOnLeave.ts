/*
 * Dispatches an action from an effect's cleanup, so `create` must keep its identity between
 * renders or it fires early.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { UnknownAction } from 'redux';

/** When the component goes away. */
export function useDispatchOnLeave(create: () => UnknownAction) {
  const dispatch = useDispatch();
  useEffect(() => () => void dispatch(create()), [dispatch, create]);
}
