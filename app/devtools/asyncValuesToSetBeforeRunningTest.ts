import {
  HAS_BEEN_PROMPTED_FOR_PIN_CODE,
  HAS_BEEN_PROMPTED_FOR_PUSH,
  HAS_BEEN_PROMPTED_FOR_TOUCH_ID,
  HAS_LAUNCHED_BEFORE,
  HAS_SHOWN_HIW,
} from '../base/constants/storageKeys';

/** What a build for automated tests stores at start: every screen that shows only once counts as seen. */
export const asyncValuesToSetBeforeRunningTest: readonly (readonly [key: string, value: string])[] =
  [
    [HAS_LAUNCHED_BEFORE, 'true'],
    [HAS_BEEN_PROMPTED_FOR_TOUCH_ID, 'true'],
    [HAS_BEEN_PROMPTED_FOR_PIN_CODE, 'true'],
    [HAS_BEEN_PROMPTED_FOR_PUSH, 'true'],
    [HAS_SHOWN_HIW, 'true'],
  ];
