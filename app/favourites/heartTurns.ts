import { getState } from '../base/workflows/dispatch';
import { getConsumerId } from '../profile/store/consumerSelectors';
import { watchConsumer } from './watchConsumer';

// Hearts are pressed faster than the service answers. Each is named by its key among the favourites.

interface Turn {
  end: Promise<void>;
  /** Counted like the readings. Never while it is under way, and 0 when no answer tells what became of it. */
  answeredAt: number;
}

let presser: string | null = null;
let latest = new Map<string, Turn>();
let count = 0;

/** Of who is signed in: what the one before pressed says nothing of their hearts. */
function latestTurns() {
  const consumer = getConsumerId(getState());
  if (consumer !== presser) latest = new Map();
  presser = consumer;
  return latest;
}

/**
 * Sends a change of the heart once the earlier ones are answered, so that the service ends as the heart stands.
 * Of a change that a later press has overtaken nobody needs to hear.
 */
export async function inTurn<Reply>(key: string, send: () => Promise<Reply>) {
  const isSameConsumer = watchConsumer();
  const turns = latestTurns();
  const earlier = turns.get(key);
  let goOn = () => {};
  const end = new Promise<void>((resolve) => {
    goOn = resolve;
  });
  const turn: Turn = { end, answeredAt: Number.POSITIVE_INFINITY };
  turns.set(key, turn);
  try {
    await earlier?.end;
    const reply = isSameConsumer() ? await send() : undefined;
    turn.answeredAt = ++count;
    return reply;
  } catch (error) {
    turn.answeredAt = 0;
    if (turns.get(key) === turn) throw error;
    return undefined;
  } finally {
    goOn();
  }
}

/** False when only a new reading can tell how the heart stands at the service. */
export const isAnswered = (key: string) => latestTurns().get(key)?.answeredAt !== 0;

/** Take it before a reading. Then it gives the hearts of which the phone knows better than that reading. */
export function watchHearts() {
  const reading = ++count;
  return () =>
    [...latestTurns()].flatMap(([key, { answeredAt }]) => (answeredAt > reading ? key : []));
}
