import { all, fork } from 'typed-redux-saga';
import { challengeEndWatchers, watchAddCard } from './addCard';
import { watchClientSideValidation } from './doCardClientSideValidation';
import { watchCardScanCheck } from './doCardScanCheck';
import { watchTokenizeCard } from './doTokenizeCard';
import {
  watchCardConfiguration,
  watchDeleteCard,
  watchListCards,
  watchOpenCardList,
  watchPreferredCard,
  watchUpdatePreferredCard,
} from './savedCards';
import { watchThreeDSFinalise, watchThreeDSInit, watchUserCancel3DS } from './threeDS';

export function* cardsRootSaga(): Generator {
  yield* all(
    [
      watchPreferredCard,
      watchListCards,
      watchOpenCardList,
      watchCardConfiguration,
      watchDeleteCard,
      watchTokenizeCard,
      watchAddCard,
      watchUpdatePreferredCard,
      watchClientSideValidation,
      watchThreeDSInit,
      watchUserCancel3DS,
      watchThreeDSFinalise,
      ...challengeEndWatchers,
      watchCardScanCheck,
    ].map((watch) => fork(watch)),
  );
}
