import { put, select, takeLeading } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { doCreateTolvenarCardRequest } from '../../services/api/inStore';
import { getIsSkipCardPinFlow } from '../../services/flags/store/selectors';
import { request } from '../../services/requestActions';
import { errand } from '../../services/workflows/errand';
import {
  CREATE_TOLVENAR_CARD_FAILURE,
  CREATE_TOLVENAR_CARD_REQUEST,
  CREATE_TOLVENAR_CARD_SUCCESS,
  type createNewCard,
  getTolvenarCard,
  tolvenarCardSetPin,
} from '../store/actions';
import { getHasTolvenarCardToken, getTolvenarCardNotFound } from '../store/selectors';
import { latestFailure, showTryAgainError } from './showTryAgainError';

/** Who has left before the card is there is asked for its PIN when they come back to its tab. */
function* doCreateTolvenarCard({ cardPolicyAgree }: ReturnType<typeof createNewCard>) {
  const { outcome, here } = yield* errand(
    request(
      doCreateTolvenarCardRequest,
      [CREATE_TOLVENAR_CARD_SUCCESS, CREATE_TOLVENAR_CARD_FAILURE],
      cardPolicyAgree,
    ),
    {
      readAnew: () => getTolvenarCard(false),
      failure: latestFailure,
      // The slice keeps the token of a card that the service no longer has.
      isMade: (state) => getHasTolvenarCardToken(state) && !getTolvenarCardNotFound(state),
      *onceMade(here) {
        const needsPin = !(yield* select(getIsSkipCardPinFlow));
        if (needsPin && here.isInFront()) yield* put(tolvenarCardSetPin());
      },
    },
  );
  if (outcome === 'refused' || outcome === 'unsent') showTryAgainError(here);
}

export const watchCreateTolvenarCard = guarded(
  takeLeading,
  CREATE_TOLVENAR_CARD_REQUEST,
  untilSignOut(doCreateTolvenarCard),
);
