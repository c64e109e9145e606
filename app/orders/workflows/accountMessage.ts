import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { isNavigation } from '../../base/navigation/records';
import { t } from '../../i18n/translator';
import {
  getHasHardshipStatus,
  getHasRestrictedAccount,
  getHasSuspendedAccount,
} from '../../profile/store/consumerSelectors';
import { getOrderRedesignV1Enabled } from '../../services/flags/store/selectors';
import { closeToastOn } from '../../ui/toast/closeToastOn';
import { showToast } from '../../ui/toast/store/actions';
import { getHasOverdueOrders } from '../store/selectors';

const DURATION = 8000;

/** Tells why the consumer can't buy now. It goes with the screen it came up on. */
export function* doShowOrderMessaging(): SagaGenerator<void> {
  const name = yield* select(messageFor);
  if (!name) return;
  const isRedesign = yield* select(getOrderRedesignV1Enabled);
  if (isRedesign && !(yield* select(getHasHardshipStatus))) return;
  const status = isRedesign ? 'FAILURE' : undefined;
  yield* put(showToast(t(`orders.orderMessaging.${name}`), DURATION, true, status));
  yield* closeToastOn(isNavigation);
}

function messageFor(state: StoreState) {
  const isOverdue = getHasOverdueOrders(state);
  if (getHasRestrictedAccount(state)) return isOverdue ? 'overdueAndRestricted' : 'restricted';
  if (getHasSuspendedAccount(state)) return isOverdue ? 'overdueAndSuspended' : 'suspended';
  return isOverdue ? 'overdue' : undefined;
}
