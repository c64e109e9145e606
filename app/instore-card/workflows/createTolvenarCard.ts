import { put, select, takeLeading } from 'typed-redux-saga';
import { screenInFront } from '../../base/navigation/screenInFront';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { doCreateTolvenarCardRequest } from '../../services/api/inStore';
import { getIsSkipCardPinFlow } from '../../services/flags/store/selectors';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import {
  CREATE_TOLVENAR_CARD_FAILURE,
  CREATE_TOLVENAR_CARD_REQUEST,
  CREATE_TOLVENAR_CARD_SUCCESS,
  type createNewCard,
  tolvenarCardSetPin,
} from '../store/actions';

/** Who has left before the card is there is asked for its PIN when they come back to its tab. */
function* doCreateTolvenarCard({ cardPolicyAgree }: ReturnType<typeof createNewCard>) {
  const from = screenInFront();
  const { isSuccess } = yield* answerTo(
    request(
      doCreateTolvenarCardRequest,
      [CREATE_TOLVENAR_CARD_SUCCESS, CREATE_TOLVENAR_CARD_FAILURE],
      cardPolicyAgree,
    ),
  );
  const needsPin = isSuccess && !(yield* select(getIsSkipCardPinFlow));
  if (needsPin && screenInFront() === from) yield* put(tolvenarCardSetPin());
}

export const watchCreateTolvenarCard = guarded(
  takeLeading,
  CREATE_TOLVENAR_CARD_REQUEST,
  untilSignOut(doCreateTolvenarCard),
);
