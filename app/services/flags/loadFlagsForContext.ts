import { call, delay, put, race, type SagaGenerator, select } from 'typed-redux-saga';
import { featureFlagOverrides, isDev } from '../../base/buildSwitches';
import { FEATURE_FLAG_OVERRIDE_STORAGE_KEY } from '../../base/constants/storageKeys';
import { settings } from '../../base/settings';
import { createFlagClient, type FlagClient, type FlagContext } from '../../platform/flagService';
import { getItem } from '../../platform/storage';
import type { TraceTags } from '../../platform/traces';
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
  const client = (yield* select(getLDClient)) ?? (yield* configureFlagClient(context));
  yield* identifyFlagContext(client, context);
  const flags = yield* fetchAllFlags(client);
  // First, or a flag that is overridden would for a moment be what the service says.
  yield* replayOverrides();
  yield* put(setFlags(flags as FeatureFlags));
}

function* configureFlagClient(context: FlagContext): SagaGenerator<FlagClient> {
  const { launchDarklyDevelopmentKey, launchDarklyProductionKey } = settings;
  const mobileKey = isDev ? launchDarklyDevelopmentKey : launchDarklyProductionKey;
  const client = createFlagClient();
  yield* measured('configure', { anonymous: context.anonymous }, () =>
    client
      .configure({ mobileKey, stream: false, offline: false }, context)
      // A client that was ready already only needs to know whom it is for.
      .catch(() => client.identify(context)),
  );
  yield* put(setLDClient(client));
  return client;
}

function* identifyFlagContext(client: FlagClient, context: FlagContext): SagaGenerator<void> {
  yield* measured('identify', { anonymous: context.anonymous }, () => client.identify(context));
  yield* put(setLDClient(client));
}

const fetchAllFlags = (client: FlagClient) => measured('getAllFlags', {}, () => client.allFlags());

/** How long the flag service has for a step. Start and login wait for it. */
export const LONGEST_WAIT = 10_000;

/** The trace of a step that fails never ends. */
function* measured<T>(step: string, tags: TraceTags, work: () => Promise<T>): SagaGenerator<T> {
  const trace = startTrace({ name: `featureFlagsSagas.${step}`, tags });
  const { result, isLate } = yield* race({ result: call(work), isLate: delay(LONGEST_WAIT) });
  if (isLate) throw new Error(`The flag service did not answer: ${step}.`);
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
