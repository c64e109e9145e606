import { isIOS } from '../../base/platformHelpers';
import { dispatch } from '../../base/workflows/dispatch';
import { crashReporter } from '../../platform/crashReporter';
import { type HostState, onHostStateChange } from '../../platform/host';
import { type NetworkState, onNetworkChange } from '../../platform/network';
import { isOwnQuestion } from '../../platform/ownQuestion';
import { runningUpdate } from '../../platform/updates';
import {
  appDidEnterBackground,
  appDidEnterForeground,
  connectionStatusChange,
} from '../../services/device/store/actions';
import { recordError } from '../../services/reporting/errors';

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

let isAway = false;

function handleAppStateChange(state: HostState) {
  if (state === 'active') {
    isAway = false;
    dispatch(appDidEnterForeground());
  } else if (!isAway && leaves(state)) {
    isAway = true;
    dispatch(appDidEnterBackground());
  }
}

/** An iPhone shows the app among the open ones as soon as it is inactive, but for questions it is so, too. */
const leaves = (state: HostState) =>
  state === 'background' || (state === 'inactive' && isIOS && !isOwnQuestion());

const handleConnectivityChange = (state: NetworkState) => dispatch(connectionStatusChange(state));

async function nameRunningUpdate() {
  const update = await runningUpdate();
  if (update) await crashReporter.setAttribute('codepushBuild', String(update.label));
}
