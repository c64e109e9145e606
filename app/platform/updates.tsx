import { type ComponentType, useEffect } from 'react';
import { nativeModule } from './nativeModule';

export interface RunningUpdate {
  label: string;
}

type Updates = {
  getRunningUpdate(): Promise<RunningUpdate | null>;
  /** Fetches the newest update for the next start. The host refuses one whose signature is not ours. */
  fetchSigned(): Promise<void>;
};
const updates = () => nativeModule<Updates>('UpdatesHelper');

/** The over-the-air update that runs, or none when it is the build from the store. */
export const runningUpdate = async (): Promise<RunningUpdate | null> =>
  updates().getRunningUpdate();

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
