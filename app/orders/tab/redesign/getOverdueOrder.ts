import { getShowInternalHardship } from '../../../profile/store/consumerFlagSelectors';
import { getHasHardshipStatus } from '../../../profile/store/consumerSelectors';
import { getHasOverdueOrders, getOrderItemById } from '../../store/selectors';
import { getOwedInstalments } from '../shared/owedInstalments';

/** Who has an agreement about what is owed isn't reminded of it. */
export const getIsRemindedToPay = (state: StoreState) =>
  getHasOverdueOrders(state) === true &&
  !getShowInternalHardship(state) &&
  !getHasHardshipStatus(state);

/** The order that is overdue longest, with all that is owed of it. */
export function getOverdueOrder(state: StoreState) {
  const owed = getOwedInstalments(state);
  const orderId = owed.find(({ overdue }) => overdue)?.orderId;
  const order = getOrderItemById(orderId)(state);
  const instalments = owed.filter((instalment) => instalment.orderId === orderId);
  return order && { order, instalments };
}
