/*
 * Keeps the flag client, the merged flags and this phone's overrides side by side. Overrides are
 * never written into `flags`; `getFeatureFlag` lays them over when it reads, so they outlast a new
 * answer from the service and can be cleared without loading again.
 */
import type { Action } from 'redux';
import type { FlagClient } from '../../../platform/flagService';
import * as flags from './actions';
import { defaultFlags, type FeatureFlags } from './defaults';

interface FeatureFlagsState {
  /**
   * Null until the first `setLDClient`; the loading saga configures a client only then.
   */
  ldClient: FlagClient | null;
  flags: FeatureFlags;
  overrides: Readonly<Record<string, flags.FlagOverride | undefined>>;
}

declare global {
  interface StoreState {
    featureFlags: FeatureFlagsState;
  }
}

const initialState: FeatureFlagsState = { ldClient: null, flags: defaultFlags, overrides: {} };

type FlagAction = ReturnType<
  | typeof flags.setFlags
  | typeof flags.setLDClient
  | typeof flags.setFlagDebugOverrideEnabled
  | typeof flags.clearFlagDebugOverrides
>;

export function featureFlagsReducer(state = initialState, anyAction: Action): FeatureFlagsState {
  const action = anyAction as FlagAction;
  switch (action.type) {
    case flags.SET_LD_CLIENT:
      return { ...state, ldClient: action.client };
    case flags.SET_FLAGS:
      // Merges into the present flags, not the defaults: what an answer leaves out keeps its last
      // value.
      return { ...state, flags: mergeKeepingTypes(state.flags, action.data) as FeatureFlags };
    case flags.SET_FLAG_OVERRIDE:
      // A second override of a flag replaces the first whole.
      return { ...state, overrides: { ...state.overrides, [action.flag]: action.value } };
    case flags.CLEAR_FLAG_OVERRIDES:
      return { ...state, overrides: {} };
    default:
      return state;
  }
}

type Fields = Record<string, unknown>;
/**
 * Null counts as 'object', like a record.
 */
const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/** What the service sends takes the place of what is there, unless it is of another kind. */
export function mergeKeepingTypes(current: unknown, incoming: unknown): unknown {
  const kind = kindOf(current);
  if (kind !== kindOf(incoming)) return current;
  // An empty list says nothing; any other replaces the list whole.
  if (kind === 'list') return (incoming as unknown[]).length ? incoming : current;
  if (kind !== 'object') return incoming;
  // Null on either side acts as an empty record, so a null from the service changes nothing.
  const fields = (current ?? {}) as Fields;
  const merged = Object.entries((incoming ?? {}) as Fields).map(([name, value]) => [
    name,
    name in fields ? mergeKeepingTypes(fields[name], value) : copyOf(value),
  ]);
  return { ...fields, ...Object.fromEntries(merged) };
}

/**
 * Without a default there is no type to compare, so the value is taken as sent, but copied.
 */
const copyOf = (value: unknown): unknown =>
  typeof value === 'object' ? JSON.parse(JSON.stringify(value)) : value;
