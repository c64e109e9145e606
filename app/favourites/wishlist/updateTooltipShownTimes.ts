import { SHOW_BUDGETING_TOOLTIP_TIMES } from '../../base/constants/limits';
import {
  HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP,
  HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP_TIMES,
} from '../../base/constants/storageKeys';
import { setItem } from '../../platform/storage';
import { recall } from '../../services/deviceMemory';
import { recordError } from '../../services/reporting/errors';

/** Counts one dismissal of the budgeting tooltip. After the third it stays away. */
export async function updateTooltipShownTimes() {
  const stored = await recall(HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP_TIMES);
  const times = (Number(stored) || 0) + 1;
  const written =
    times >= SHOW_BUDGETING_TOOLTIP_TIMES
      ? setItem(HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP, 'true')
      : setItem(HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP_TIMES, String(times));
  await written.catch(recordError);
}
