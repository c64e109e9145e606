import { all, fork } from 'typed-redux-saga';
import {
  watchChangeEnrollment,
  watchChangeNPUFEnrollment,
  watchGetNPUFEnrollment,
} from './enrolments';
import { watchGetGiftCards } from './loadGiftCards';
import { watchGetLoyaltyStatus, watchPayments } from './loadStatus';
import { watchActivateOffers, watchGetOffers, watchHubTutorial } from './offers';

export function* loyaltyRoot(): Generator {
  yield* all(
    [
      watchGetLoyaltyStatus,
      watchPayments,
      watchChangeEnrollment,
      watchGetOffers,
      watchActivateOffers,
      watchGetGiftCards,
      watchHubTutorial,
      watchGetNPUFEnrollment,
      watchChangeNPUFEnrollment,
    ].map((watch) => fork(watch)),
  );
}
