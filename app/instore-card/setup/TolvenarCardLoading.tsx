/*
 * Draws a spinner and, whenever the screen has gained focus, dispatches the action that loads the
 * tab.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { atoms } from '../../ui/theme/theme';
import { loadTolvenarCardTab } from '../store/actions';

/** Stands until the workflow has found out what the tab shows. */
export function TolvenarCardLoading() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  useEffect(() => {
    // Tied to focus and not to mounting, so coming back to a screen that stayed mounted loads
    // again.
    if (isFocused) dispatch(loadTolvenarCardTab());
  }, [isFocused, dispatch]);
  return <TLLoadingContainer isLoading style={[atoms.pa0, atoms.bg_white]} />;
}
