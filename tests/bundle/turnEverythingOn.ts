import type * as workflows from '../../app/base/workflows/dispatch';
import type * as flags from '../../app/services/flags/store/actions';
import { flagSets } from '../../phone/flagSets';
import { deliveredIn, values } from '../../phone/parts/flags';
import type { App } from './startApp';

/** The flag service has the newest designs and every feature, and the app has just asked it. */
export function turnEverythingOn(app: App) {
  values.set(flagSets.everything());
  const { dispatch } = app.moduleWith<typeof workflows>('dispatch', 'getState');
  const { setFlags } = app.moduleWith<typeof flags>('setFlags');
  dispatch(setFlags(deliveredIn('AU') as Parameters<typeof setFlags>[0]));
}
