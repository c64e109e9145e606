import { WRONG_PINS } from '../../base/constants/storageKeys';
import { steadyNow } from '../../platform/clock';
import { removeItems, setItem } from '../../platform/storage';
import { recall } from '../../services/deviceMemory';
import { recordError } from '../../services/reporting/errors';

/** The first ones in a row cost nothing. */
const FREE = 9;
/** Seconds before the next try, after each further one. The last stays. */
const waits = [30, 60, 300, 3600];

let wrong = 0;
let opensAt = 0;

/**
 * Makes guessing a PIN take long. After a restart the whole wait begins anew: what the clock says of the time between
 * can't be trusted.
 */
export const wrongPins = {
  async load() {
    count(Number(await recall(WRONG_PINS)) || 0);
  },
  secondsToWait: () => Math.max(0, Math.ceil((opensAt - steadyNow()) / 1000)),
  async add() {
    count(wrong + 1);
    await setItem(WRONG_PINS, String(wrong)).catch(recordError);
  },
  async forget() {
    if (wrong) await removeItems(WRONG_PINS).catch(recordError);
    count(0);
  },
};

function count(next: number) {
  wrong = next;
  const wait = wrong > FREE ? waits[Math.min(wrong - FREE, waits.length) - 1] : undefined;
  opensAt = wait ? steadyNow() + wait * 1000 : 0;
}
