import { call, type SagaGenerator } from 'typed-redux-saga';
import { type CountryCode, type Region, settings } from '../base/settings';
import { doFetchGlobalConsumer } from '../services/api/signIn';
import type { ApiError } from '../services/request/ApiError';
import { takeRegionOver } from './takeRegionOver';

/**
 * Finds the region of an e-mail address before its owner signs in: requests go there from now on. When nobody can say,
 * they go to the build's own region, not to that of whoever used the phone before. Never fails.
 */
export function* fetchConsumerRegion(email: string): SagaGenerator<Region> {
  const { region = settings.defaultRegion, countryCode } = yield* lookUp(email);
  yield* takeRegionOver(region, countryCode);
  return region;
}

function* lookUp(
  email: string,
  region = settings.defaultRegion,
): SagaGenerator<Partial<Whereabouts>> {
  try {
    const found = yield* call(doFetchGlobalConsumer, email, region);
    return (found as Partial<Whereabouts> | null) ?? {};
  } catch (error) {
    const isUnknown = (error as ApiError | undefined)?.error === 404;
    if (!isUnknown || region !== settings.defaultRegion) return {};
    return yield* lookUp(email, region === 'OCEANIA' ? 'NORTH_AMERICA' : 'OCEANIA');
  }
}

interface Whereabouts {
  region: Region;
  countryCode: CountryCode;
}
