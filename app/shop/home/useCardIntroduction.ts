import { useEffect, useState } from 'react';
import { HAS_SHOWN_CARD_CTA_PROMPT } from '../../base/constants/storageKeys';
import { getItem, setItem } from '../../platform/storage';
import { recordError } from '../../services/reporting/errors';
import { resetHomeScroll } from './homeScroll';

/** The in-store card is introduced once on each phone, and only when the phone can say that it was not yet. */
export function useCardIntroduction() {
  const [hasSeenTLCardCTA, setHasSeen] = useState(true);

  useEffect(() => {
    getItem(HAS_SHOWN_CARD_CTA_PROMPT)
      .then((value) => setHasSeen(Boolean(value)), recordError)
      .finally(resetHomeScroll);
  }, []);

  function markAsSeen() {
    setItem(HAS_SHOWN_CARD_CTA_PROMPT, 'true').then(() => setHasSeen(true), recordError);
  }

  return { hasSeenTLCardCTA, markAsSeen };
}
