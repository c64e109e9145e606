import { crashReporter } from '../../platform/crashReporter';
import { type HostState, onHostStateChange } from '../../platform/host';
import { onNetworkChange } from '../../platform/network';
import { runningUpdate } from '../../platform/updates';
import {
  appDidEnterBackground,
  appDidEnterForeground,
  connectionStatusChange,
} from '../../services/device/store/actions';
import { recordError } from '../../services/reporting/errors';
import { isIOS } from '../platformHelpers';
import { dispatch } from '../store/dispatch';

/** iPhones tell both; the first one is when the app's picture is taken. */
const background: HostState = isIOS ? 'inactive' : 'background';

/** Tells the store what happens to the phone. Gives back the function that stops it. */
export function watchPhone(): () => void {
  const stopHost = onHostStateChange((state) => {
    if (state === 'active') dispatch(appDidEnterForeground());
    if (state === background) dispatch(appDidEnterBackground());
  });
  const stopNetwork = onNetworkChange((state) => dispatch(connectionStatusChange(state)));
  nameRunningUpdate().catch(recordError);
  return () => {
    stopHost();
    stopNetwork();
  };
}

async function nameRunningUpdate() {
  const update = await runningUpdate();
  if (update) await crashReporter.setAttribute('codepushBuild', String(update.label));
}
