import { call, type SagaGenerator } from 'typed-redux-saga';
import { type CountryCode, type Region, settings } from '../base/settings';
import { doFetchGlobalConsumer } from '../services/api/signIn';
import type { ApiError } from '../services/request/ApiError';
import { takeRegionOver } from './takeRegionOver';

/** Finds the region of an e-mail address before its owner signs in. Nothing when no region knows it; never fails. */
export function* fetchConsumerRegion(
  email: string,
  region = settings.defaultRegion,
): SagaGenerator<Region | undefined> {
  try {
    const found = (yield* call(doFetchGlobalConsumer, email, region)) as Partial<Whereabouts>;
    if (!found?.region) return undefined;
    yield* takeRegionOver(found.region, found.countryCode);
    return found.region;
  } catch (error) {
    const isUnknown = (error as ApiError | undefined)?.error === 404;
    if (!isUnknown || region !== settings.defaultRegion) return undefined;
    return yield* fetchConsumerRegion(email, region === 'OCEANIA' ? 'NORTH_AMERICA' : 'OCEANIA');
  }
}

interface Whereabouts {
  region: Region;
  countryCode: CountryCode;
}
