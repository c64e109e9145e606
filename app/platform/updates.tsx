import { type ComponentType, useEffect } from 'react';
import { nativeModule, onNativeEvent } from './nativeModule';

export interface RunningUpdate {
  label: string;
  /** Of the deployment that it came from. */
  deploymentKey?: string;
}

export type UpdateStatus =
  | 'checking'
  | 'upToDate'
  | 'downloading'
  | 'installing'
  | 'installed'
  | 'error';

type Updates = {
  getRunningUpdate(): Promise<RunningUpdate | null>;
  /** Fetches the newest update for the next start. The host refuses one whose signature is not ours. */
  fetchSigned(): Promise<void>;
  /** Checks the signature in the same way, and tells how far it is by the event "UpdateStatus". */
  installSigned(deploymentKey: string): Promise<void>;
  restart(): void;
};
const updates = () => nativeModule<Updates>('UpdatesHelper');

/** The over-the-air update that runs, or none when it is the build from the store. */
export const runningUpdate = async (): Promise<RunningUpdate | null> =>
  updates().getRunningUpdate();

/** Installs the deployment's update and restarts into it. One whose signature is not ours ends in "error". */
export async function installUpdate(
  deploymentKey: string,
  onStatus: (status: UpdateStatus) => void,
) {
  const stop = onNativeEvent<{ deploymentKey: string; status: UpdateStatus }>(
    'UpdatesHelper',
    'UpdateStatus',
    (event) => event.deploymentKey === deploymentKey && onStatus(event.status),
  );
  await updates()
    .installSigned(deploymentKey)
    .catch(() => onStatus('error'));
  stop();
}

export const restartApp = () => updates().restart();

/** Looks for an update each time the app starts. */
export const withUpdates = <Props extends object>(Root: ComponentType<Props>) =>
  function Updated(props: Props) {
    useEffect(() => {
      fetchUpdate();
    }, []);
    return <Root {...props} />;
  };

async function fetchUpdate() {
  try {
    await updates().fetchSigned();
  } catch (error) {
    console.warn('No update was fetched.', error); // the app that is there runs on
  }
}
