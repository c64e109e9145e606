import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import { postAuthNext } from '../../base/launch/actions';

/** Lets the sign-in go on. Only once: a second answer would count for the next prompt. */
export function usePromptAnswer() {
  const dispatch = useDispatch();
  const isAnswered = useRef(false);
  return () => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    dispatch(postAuthNext());
  };
}
