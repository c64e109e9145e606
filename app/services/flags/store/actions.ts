/*
 * Redux messages that carry the flag client, the service's values and this phone's overrides from
 * the loading saga to `featureFlagsReducer`.
 */
import type { FlagClient } from '../../../platform/flagService';
import type { FeatureFlag, FeatureFlags } from './defaults';

export const SET_FLAGS = 'featureFlags/SET_FLAGS';
export const SET_LD_CLIENT = 'featureFlags/SET_LD_CLIENT';
export const SET_FLAG_OVERRIDE = 'featureFlags/SET_FLAG_OVERRIDE';
export const CLEAR_FLAG_OVERRIDES = 'featureFlags/CLEAR_FLAG_OVERRIDES';

/** A switch alone, or fields that lie over the flag's own. */
export type FlagOverride = boolean | FeatureFlag;

/**
 * May carry a part of the flags, since the reducer merges `data` into what it holds.
 */
export const setFlags = (data: FeatureFlags) => ({ type: SET_FLAGS, data }) as const;
export const setLDClient = (client: FlagClient) => ({ type: SET_LD_CLIENT, client }) as const;
export const setFlagDebugOverrideEnabled = (flag: string, value: FlagOverride) =>
  ({ type: SET_FLAG_OVERRIDE, flag, value }) as const;
/**
 * Drops the overrides alone; the service's values stay.
 */
export const clearFlagDebugOverrides = () => ({ type: CLEAR_FLAG_OVERRIDES }) as const;
