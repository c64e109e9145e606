import { useCallback, useEffect, useEffectEvent } from 'react';
import { useIsFocused } from '../base/navigation/useIsFocused';
import { useCardAmplitudeEvent } from '../services/analytics/useCardAmplitudeEvent';

type Properties = Record<string, unknown>;

/** Gives back the function that logs an event of the card. `viewed` is logged once each time the screen comes in front. */
export function useCardEvents(viewed?: string, viewedProperties?: Properties) {
  const send = useCardAmplitudeEvent();
  const isFocused = useIsFocused();
  const log = useCallback(
    (name: string, more?: Properties) =>
      send({ name, properties: { category: 'Instore', ...more } }),
    [send],
  );
  const logView = useEffectEvent((name: string) => log(name, viewedProperties));
  useEffect(() => {
    if (viewed && isFocused) logView(viewed);
  }, [viewed, isFocused]);
  return log;
}
