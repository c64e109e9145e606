import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIsFocused } from '../base/navigation/useIsFocused';
import { getCurrentPreApproval as askForCurrent } from './store/actions';
import { getCurrentPreApproval } from './store/selectors';

/** One that is out may have been used while the consumer was elsewhere. The return to the app asks by itself. */
export function useLatestPreApproval() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const preApproval = useSelector(getCurrentPreApproval);
  const comeBack = useEffectEvent(() => {
    if (preApproval) dispatch(askForCurrent());
  });
  useEffect(() => {
    if (isFocused) comeBack();
  }, [isFocused]);
}
