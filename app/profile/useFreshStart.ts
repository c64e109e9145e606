import { useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { clearUpdateFinished } from './store/consumerActions';

/** Drops the texts of an earlier change. Only on opening: those of this one are read on the way back. */
export function useFreshStart() {
  const dispatch = useDispatch();
  useLayoutEffect(() => {
    dispatch(clearUpdateFinished());
  }, [dispatch]);
}
