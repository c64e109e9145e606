import { call, put, race, type SagaGenerator, select, spawn, take } from 'typed-redux-saga';
import type { CountryCode, Region } from '../../base/settings';
import { guard } from '../../base/workflows/guarded';
import { currentLocale } from '../../i18n/translator';
import { forgetOtherConsumer } from '../../login/forgetOtherConsumer';
import { NEW_ACCESS_TOKEN_RECEIVED } from '../../login/store/actions';
import { loadAnonymousFeatureFlags } from '../../services/flags/loadFeatureFlags';
import { setFlags } from '../../services/flags/store/actions';
import { getRegistrationRedesignV1Enabled } from '../../services/flags/store/selectors';

interface Place {
  region: Region;
  countryCode: CountryCode;
}

/** Empties store and cache for a newcomer. The flags go too, but the sign-up goes on in the design that it began in. */
export function* forgetHeldConsumer(place: Place): SagaGenerator<void> {
  const enabled = yield* select(getRegistrationRedesignV1Enabled);
  const keepDesign = setFlags({ 'registration-redesign-v1': { enabled } });
  yield* forgetOtherConsumer();
  yield* put(keepDesign);
  yield* spawn(guard(loadFlagsMeanwhile), place, keepDesign);
}

/** The newcomer's own flags come with the code, if it is ever typed. */
function* loadFlagsMeanwhile(place: Place, keepDesign: ReturnType<typeof setFlags>) {
  const { signedIn } = yield* race({
    loaded: call(loadAnonymousFeatureFlags, { ...place, locale: currentLocale() }),
    signedIn: take(NEW_ACCESS_TOKEN_RECEIVED),
  });
  if (!signedIn) yield* put(keepDesign);
}
