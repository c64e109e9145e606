import { call, fork, put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import { fromHere, type Here } from '../../base/navigation/fromHere';
import { t } from '../../i18n/translator';
import { showOutcome } from '../../ui/toast/store/actions';
import { failureText } from '../errorHelpers';
import type { Outcome } from '../request/ApiError';
import { FETCH_TIMEOUT } from '../request/withTimeout';
import type { ChangeRequest, RequestAction } from '../requestActions';
import { type Answer, answerTo } from './answerTo';
import { lookUp, meanwhile, type Reading, readAnew, readUntilTold, repeated } from './readAnew';

interface Errand {
  /** What tells how things stand now, if anything does. */
  readAnew: () => Reading | Reading[];
  /** Said after a lost answer where nothing can be read anew. */
  unanswered?: () => string;
  /** The words of a refusal. The screen that asked shows the text of its slice, so only who has left it hears them. */
  failure: (error: Answer['error']) => string;
  /** Where the screen that asked shows no text: who is still there hears them too. */
  isToldHere?: boolean;
  /** Taken at the press, where other calls come first. */
  here?: Here;
  /** Whether the new reading shows the change. Then a lost answer ends like one that came. */
  isMade?: (state: StoreState) => boolean;
  /** How the screen that asked ends. A change that only a later reading shows ends it, too, for who still looks at it. */
  onceMade?: (here: Here, data: Answer['data']) => unknown;
  /** What that answer would have brought, where its reducer or the workflow needs it. */
  reply?: (state: StoreState) => unknown;
  /** By what a second press of the same is known, where the call's arguments are new each time. */
  sameAs?: string;
  /** The press shows the change as made, so a reading before the answer would take it back. */
  isShownAtOnce?: boolean;
}

interface Result extends Omit<Answer, 'isSuccess'> {
  outcome: Outcome;
  /** Leads on, or back, only who is still on the screen that asked. */
  here: Here;
}

/** Has the service change something. However it ends and wherever the consumer is by then, they hear what is true. */
export function* errand(change: ChangeRequest, told: Errand): SagaGenerator<Result> {
  const result = yield* settle(change, told);
  const { outcome, here, data } = result;
  if (outcome === 'done' && told.onceMade) yield* call(told.onceMade, here, data);
  return result;
}

function* settle(change: ChangeRequest, told: Errand): SagaGenerator<Result> {
  const here = told.here ?? fromHere();
  const sent = change as unknown as RequestAction;
  const madeBefore = yield* findMadeBefore(sent, told);
  if (madeBefore) return { ...madeBefore, outcome: 'done', here };
  const { isSuccess, ...answer } = yield* answerTo({ ...sent, isChange: true });
  // A sign-out, or a session that has ended, lets the request go without an outcome: there is nobody to tell.
  const outcome = isSuccess ? 'done' : (answer.outcome ?? 'unsent');

  if (outcome === 'done') {
    yield* readAnew(readingsOf(told));
  } else if (outcome === 'unknown') {
    const made = yield* findOut(sent, told, here);
    if (made) return { ...made, outcome: 'done', here };
  } else if (answer.error && (told.isToldHere || !here.isInFront())) {
    // A second tap deletes what the first has deleted.
    const made = answer.error.error === 404 ? yield* lookForMade(sent, told) : undefined;
    if (made) return { ...made, outcome: 'done', here };
    yield* tell(failureText(answer.error, told.failure(answer.error)), 'FAILURE');
  }
  return { ...answer, outcome, here };
}

/** What they tell about stands on the screen, and stays there meanwhile. */
const readingsOf = (told: Errand) => [told.readAnew()].flat().map(repeated);

const tell = (text: string, status: 'INFO' | 'FAILURE') => put(showOutcome(text, status));

type Made = Pick<Answer, 'data'>;

/** Changes that got no answer. Each stays until the next one of its kind is made, or the consumer signs out. */
const doubts = new Set<{ press: string; told: Errand }>();

const pressOf = ({ successType, apiArgumentsArray }: RequestAction, { sameAs }: Errand) =>
  `${successType} ${sameAs ?? JSON.stringify(apiArgumentsArray)}`;

/** Who got no answer presses again. What the first press has made is not made twice, nor refused because it is made. */
function* findMadeBefore(sent: RequestAction, told: Errand): SagaGenerator<Made | undefined> {
  const earlier = [...doubts].find(({ press }) => press === pressOf(sent, told));
  if (!earlier || told.isShownAtOnce) return undefined;
  return yield* lookForMade(sent, earlier.told);
}

function* lookForMade(sent: RequestAction, told: Errand): SagaGenerator<Made | undefined> {
  const readings = readingsOf(told);
  const isRead = readings.length > 0 && (yield* lookUp(readings));
  return isRead ? yield* endIfMade(sent, told) : undefined;
}

/** After a lost answer. Gives what it would have brought, or says that nobody knows. */
function* findOut(sent: RequestAction, told: Errand, here: Here): SagaGenerator<Made | undefined> {
  const readings = readingsOf(told);
  if (!readings.length) {
    yield* tell(told.unanswered?.() ?? t('errors.noAnswer'), 'INFO');
    return undefined;
  }
  const isRead = yield* lookUp(readings);
  const made = isRead ? yield* endIfMade(sent, told) : undefined;
  if (made) return made;
  yield* tell(t(isRead ? 'errors.unknownOutcome' : 'errors.nobodyKnowsYet'), 'INFO');
  // What was read is true for now: the service may be busy with the change for longer than the phone waits.
  const pause = isRead ? FETCH_TIMEOUT : undefined;
  yield* meanwhile(function* endOnceMade() {
    const doubt = { press: pressOf(sent, told), told };
    doubts.add(doubt);
    try {
      const { another } = yield* race({
        read: call(readUntilTold, readings, pause),
        another: take(sent.successType),
      });
      // Whoever listens has heard it from another press, and a second time might undo what was done since.
      if (another) return yield* readUntilTold(readings);
      // Whoever has left that screen may be about something else by now: the readings alone tell them.
      const madeLate = here.isInFront() ? yield* endIfMade(sent, told) : undefined;
      if (madeLate && told.onceMade) yield* fork(told.onceMade, here, madeLate.data);
      yield* take(sent.successType);
    } finally {
      doubts.delete(doubt);
    }
  });
  return undefined;
}

/** A change that a reading shows ends like one that was answered. */
function* endIfMade(sent: RequestAction, told: Errand): SagaGenerator<Made | undefined> {
  if (!told.isMade || !(yield* select(told.isMade))) return undefined;
  const data = told.reply && (yield* select(told.reply));
  yield* put({ type: sent.successType, data, ...sent.successArgs });
  yield* readAnew(readingsOf(told));
  return { data };
}
