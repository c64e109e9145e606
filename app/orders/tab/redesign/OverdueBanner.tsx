/*
 * Puts a fixed message over the screen below the status bar and, if the flag is on, a link to pay.
 * A press on the link looks up the overdue order, requests its schedules again and opens the
 * payment of its instalments.
 */
import type { LayoutChangeEvent } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { useNavigation } from '../../../base/navigation/useNavigation';
import { t } from '../../../i18n/translator';
import { getPaymentsRedesignV1Enabled } from '../../../services/flags/store/selectors';
import { TLBlueLink } from '../../../ui/text/TLBlueLink';
import { getStatusBarOffset } from '../../../ui/theme/statusBarOffset';
import { atoms, palette } from '../../../ui/theme/theme';
import {
  navigateToOrderInstallmentPayment,
  reloadOrderPaymentSchedules,
} from '../../store/actions';
import { orderUtils } from '../../store/orderUtils';
import { getOverdueOrder } from './getOverdueOrder';
import { NoticeBanner } from './NoticeBanner';

interface Props {
  /**
   * Goes to the outer frame of the banner, so the height includes whatever the frame adds.
   */
  onLayout: (event: LayoutChangeEvent) => void;
}

export function OverdueBanner({ onLayout }: Props) {
  const store = useStore<StoreState>();
  const navigation = useNavigation();
  const isPaymentsRedesign = useSelector(getPaymentsRedesignV1Enabled);

  function pay() {
    // Looked up at the press: getOverdueOrder builds a new object on each call, which in
    // useSelector would render the banner again after every action.
    const overdue = getOverdueOrder(store.getState());
    // The banner shows because of another selector, so an overdue order isn't certain to be found
    // here. The press then does nothing.
    if (!overdue) return;
    const { order, instalments } = overdue;
    const title = orderUtils.title(order);
    // The navigation doesn't wait for this request. The payment screen receives the instalments as
    // they were at the press.
    store.dispatch(reloadOrderPaymentSchedules(order.id));
    navigation.dispatch(
      navigateToOrderInstallmentPayment({ title, order, paymentSchedule: instalments }),
    );
  }

  // No onPress is given, so touches beside the link go through to the page.
  return (
    <NoticeBanner
      color={palette.accessory5}
      style={{ top: getStatusBarOffset() }}
      buttonRight={
        isPaymentsRedesign && (
          <TLBlueLink
            I18nId="orders.ordersManagement.pay"
            style={[atoms.white, atoms.underline]}
            onPress={pay}
          />
        )
      }
      onLayout={onLayout}
    >
      {t('orders.ordersManagement.overdue')}
    </NoticeBanner>
  );
}
