import { fakeTolvenarCardAdded } from '../../base/buildSwitches';
import { getFeatureFlags } from '../../services/flags/store/selectors';

declare global {
  interface StoreState {
    tolvenarCard: { pinSet?: boolean; lastFour?: string | null };
  }
}

export const getIsTolvenarCardPINSet = ({ tolvenarCard }: StoreState) =>
  fakeTolvenarCardAdded || Boolean(tolvenarCard.pinSet);
export const getLastFour = ({ tolvenarCard }: StoreState) => tolvenarCard.lastFour ?? null;

/** As the flag service has it: overrides of this phone don't count. */
export function shouldLogAmplitudeEventsForTolvenarCard(state: StoreState) {
  const flags = getFeatureFlags(state);
  return Boolean(
    flags['tolvenar-card']?.logAmplitudeEvent || flags['tolvenar-card-au']?.logAmplitudeEvent,
  );
}
