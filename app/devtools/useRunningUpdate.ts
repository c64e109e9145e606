import { useEffect, useState } from 'react';
import { type RunningUpdate, runningUpdate } from '../platform/updates';
import { recordError } from '../services/reporting/errors';

/** Undefined until the host has answered, null when the build from the store runs. */
export function useRunningUpdate() {
  const [update, setUpdate] = useState<RunningUpdate | null>();
  useEffect(() => {
    runningUpdate().then(setUpdate, recordError);
  }, []);
  return update;
}
