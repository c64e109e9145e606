import { isIOS } from '../../base/platformHelpers';
import { dispatch } from '../../base/workflows/dispatch';
import { crashReporter } from '../../platform/crashReporter';
import { type HostState, onHostStateChange } from '../../platform/host';
import { type NetworkState, onNetworkChange } from '../../platform/network';
import { runningUpdate } from '../../platform/updates';
import {
  appDidEnterBackground,
  appDidEnterForeground,
  connectionStatusChange,
} from '../../services/device/store/actions';
import { recordError } from '../../services/reporting/errors';

/** iPhones tell both; the first one is when the app's picture is taken. */
const background: HostState = isIOS ? 'inactive' : 'background';

/** Tells the store what happens to the phone. Gives back the function that stops it. */
export function watchPhone(): () => void {
  const stopHost = onHostStateChange(handleAppStateChange);
  const stopNetwork = onNetworkChange(handleConnectivityChange);
  nameRunningUpdate().catch(recordError);
  return () => {
    stopHost();
    stopNetwork();
  };
}

function handleAppStateChange(state: HostState) {
  if (state === 'active') dispatch(appDidEnterForeground());
  if (state === background) dispatch(appDidEnterBackground());
}

const handleConnectivityChange = (state: NetworkState) => dispatch(connectionStatusChange(state));

async function nameRunningUpdate() {
  const update = await runningUpdate();
  if (update) await crashReporter.setAttribute('codepushBuild', String(update.label));
}
