import { useEffect } from 'react';
import { LOAD_SCREENS_FAILED } from '../../base/launch/actions';
import { NavigationService } from '../../base/navigation/NavigationService';
import { resetToLaunch } from '../../base/navigation/navigationActions';
import { dispatch } from '../../base/workflows/dispatch';
import { recordError } from '../../services/reporting/errors';
import { loadRest } from '../registry/loadRest';
import { AppLoadScreen } from './AppLoadScreen';

/** Stands in a route that was opened before the rest of the app had come. */
export function ScreenOnItsWay() {
  useEffect(() => void loadRest().catch(giveUp), []);
  return <AppLoadScreen />;
}

function giveUp(error: unknown) {
  recordError(error);
  NavigationService.dispatch(resetToLaunch());
  dispatch({ type: LOAD_SCREENS_FAILED });
}
