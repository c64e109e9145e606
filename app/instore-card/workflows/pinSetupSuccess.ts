import { fromHere } from '../../base/navigation/fromHere';
import { navigateToTolvenarCard, toRouteNamed } from '../../base/navigation/navigationActions';
import type { RouteName } from '../../base/navigation/routes';
import { dispatch } from '../../base/workflows/dispatch';
import { t } from '../../i18n/translator';
import { showToast } from '../../ui/toast/store/actions';
import { setTolvenarCardPinSuccess } from '../store/actions';

/**
 * After a PIN was set, in the app or on the issuer's page. Without a route to return to the tab starts again.
 * Who has left the screen where they set it stays where they are.
 */
export function pinSetupSuccess(prevRouteName?: RouteName, here = fromHere()) {
  here.move(prevRouteName ? toRouteNamed(prevRouteName) : navigateToTolvenarCard());
  dispatch(setTolvenarCardPinSuccess());
  dispatch(showToast(t('POS.card.tolvenarCard.sagas.pinSetupSuccess.toast')));
}
