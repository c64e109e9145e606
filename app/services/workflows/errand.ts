import type { Action } from 'redux';
import { all, call, delay, put, race, type SagaGenerator, select } from 'typed-redux-saga';
import { fromHere, type Here } from '../../base/navigation/fromHere';
import { ask } from '../../base/workflows/ask';
import { t } from '../../i18n/translator';
import { showOutcome } from '../../ui/toast/store/actions';
import type { ApiError, Outcome } from '../request/ApiError';
import { FETCH_TIMEOUT } from '../request/withTimeout';
import type { ChangeRequest, RequestAction } from '../requestActions';
import { type Answer, answerTo } from './answerTo';

type Reading = Action<string>;

interface Errand {
  /** What tells how things stand now; nothing for a step that changes nothing yet. Each is a type that ends in "_REQUEST" and is answered by one in "_SUCCESS" or "_FAILURE". */
  readAnew: () => Reading | Reading[];
  /** The words of a refusal. The screen that asked shows the text of its slice, so only who has left it hears them. */
  failure: (error: Answer['error']) => string;
  /** Where the screen that asked shows no text: who is still there hears them too. */
  isToldHere?: boolean;
  /** Whether the new reading shows the change. Then a lost answer ends like one that came. */
  isMade?: (state: StoreState) => boolean;
}

interface Result extends Omit<Answer, 'isSuccess'> {
  outcome: Outcome;
  /** Leads on, or back, only who is still on the screen that asked. */
  here: Here;
}

/** Has the service change something. However it ends and wherever the consumer is by then, they hear what is true. */
export function* errand(change: ChangeRequest, told: Errand): SagaGenerator<Result> {
  const here = fromHere();
  const { isSuccess, ...answer } = yield* answerTo({
    ...(change as unknown as RequestAction),
    isChange: true,
  });
  // A sign-out, or a session that has ended, lets the request go without an outcome: there is nobody to tell.
  const outcome = isSuccess ? 'done' : (answer.outcome ?? 'unsent');
  const result = { ...answer, here };
  const readings = [told.readAnew()].flat();

  if (outcome === 'unknown' && !readings.length) {
    // A step on the way to a change: nothing is changed yet.
    yield* tell(t('errors.tryAgain'), 'FAILURE');
  } else if (outcome === 'unknown') {
    const isRead = yield* lookUp(readings);
    if (isRead && told.isMade && (yield* select(told.isMade)))
      return { ...result, outcome: 'done' };
    yield* tell(t(isRead ? 'errors.unknownOutcome' : 'errors.nobodyKnowsYet'), 'INFO');
  } else if (outcome === 'done') {
    yield* all(readings.map((reading) => put(reading)));
  } else if (answer.error && (told.isToldHere || !here.isInFront())) {
    const text = outcome === 'unsent' ? t('errors.noConnection') : told.failure(answer.error);
    yield* tell(text, 'FAILURE');
  }
  return { ...result, outcome };
}

const tell = (text: string, status: 'INFO' | 'FAILURE') => put(showOutcome(text, status));

/** Whether all that was asked for came. */
function* lookUp(readings: Reading[]): SagaGenerator<boolean> {
  const { answers } = yield* race({
    answers: all(readings.map((reading) => call(askAnew, reading))),
    late: delay(FETCH_TIMEOUT + 1000),
  });
  return answers?.every(tells) ?? false;
}

/** A 404 does, too: there is none. */
const tells = ({ type, error }: Reading & { error?: Partial<ApiError> }) =>
  type.endsWith('_SUCCESS') || error?.error === 404;

function askAnew(reading: Reading) {
  const name = reading.type.replace(/_REQUEST$/, '');
  return ask(reading, [`${name}_SUCCESS`, `${name}_FAILURE`]);
}
