import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { logCardAmplitudeEvent } from './events';

export interface CardEvent {
  name: string;
  properties?: Readonly<Record<string, unknown>>;
}

/**
 * Gives back the function that logs an event of the in-store card.
 * A given event is logged once the screen is drawn, and again whenever it is another record.
 */
export function useCardAmplitudeEvent(event?: CardEvent): (event: CardEvent) => void {
  const dispatch = useDispatch();
  const log = useCallback(
    ({ name, properties }: CardEvent) => {
      dispatch(logCardAmplitudeEvent(name, properties));
    },
    [dispatch],
  );
  useEffect(() => {
    if (event) log(event);
  }, [event, log]);
  return log;
}
