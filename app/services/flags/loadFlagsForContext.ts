import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { createFlagClient, type FlagClient, type FlagContext } from '../../platform/flagService';
import { getItem } from '../../platform/storage';
import type { TraceTags } from '../../platform/traces';
import { featureFlagOverrides, isDev } from '../../shell/buildSwitches';
import { FEATURE_FLAG_OVERRIDE_STORAGE_KEY } from '../../shell/constants/storageKeys';
import { settings } from '../../shell/settings';
import { startTrace } from '../reporting/traces';
import {
  type FlagOverride,
  setFlagDebugOverrideEnabled,
  setFlags,
  setLDClient,
} from './store/actions';
import type { FeatureFlags } from './store/defaults';
import { getLDClient } from './store/selectors';

/** Reads all flags once. Values that change at the service later come with the next load. */
export function* loadFlagsForContext(context: FlagContext): SagaGenerator<void> {
  const tags = { anonymous: context.anonymous };
  let client = yield* select(getLDClient);
  if (!client) {
    client = createFlagClient();
    yield* measured('configure', tags, configure(client, context));
    yield* put(setLDClient(client));
  }
  yield* measured('identify', tags, () => client.identify(context));
  yield* put(setLDClient(client));
  const flags = yield* measured('getAllFlags', {}, () => client.allFlags());
  // First, or a flag that is overridden would for a moment be what the service says.
  yield* replayOverrides();
  yield* put(setFlags(flags as FeatureFlags));
}

function configure(client: FlagClient, context: FlagContext) {
  const { launchDarklyDevelopmentKey, launchDarklyProductionKey } = settings;
  const mobileKey = isDev ? launchDarklyDevelopmentKey : launchDarklyProductionKey;
  return () =>
    client
      .configure({ mobileKey, stream: false, offline: false }, context)
      // A client that was ready already only needs to know whom it is for.
      .catch(() => client.identify(context));
}

/** The trace of a step that fails never ends. */
function* measured<T>(step: string, tags: TraceTags, work: () => Promise<T>): SagaGenerator<T> {
  const trace = startTrace({ name: `featureFlagsSagas.${step}`, tags });
  const result = yield* call(work);
  trace.stop();
  return result as T;
}

/** What was switched on this phone, then what the build switches. */
function* replayOverrides() {
  try {
    const stored = yield* call(getItem, FEATURE_FLAG_OVERRIDE_STORAGE_KEY);
    if (stored) yield* override(JSON.parse(stored));
    yield* override(featureFlagOverrides as Record<string, FlagOverride>);
  } catch {
    // A developer's text that can't be read keeps nobody from the flags.
  }
}

function* override(overrides: Record<string, FlagOverride>) {
  for (const [flag, value] of Object.entries(overrides)) {
    yield* put(setFlagDebugOverrideEnabled(flag, value));
  }
}
