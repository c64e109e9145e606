/*
 * Loads one order and decides what its page shows: a failure, a loading state, or the order
 * itself. The page has the summary ring and card row on top, which take the swipe handlers, and
 * the list of instalments below. What is completed, due next or payable is derived here from the
 * store and decides which optional parts appear.
 */
import { View, type ViewProps } from 'react-native';
import { useSelector } from 'react-redux';
import { device } from '../../platform/device';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { atoms } from '../../ui/theme/theme';
import { orderUtils } from '../store/orderUtils';
import {
  getCompletionDate,
  getIsCustomPaymentFeatureEnabled,
  getOrderItemById,
  getOrderPaymentSchedulesState,
} from '../store/selectors';
import { OrdersFailure } from '../tab/shared/OrdersFailure';
import { useOrderRequests } from '../useOrderRequests';
import { buttonRoom, CustomPaymentButton } from './CustomPaymentButton';
import { OrderCardInfo } from './OrderCardInfo';
import { OrderSummaryRing } from './OrderSummaryRing';
import { PaymentScheduleList } from './PaymentScheduleList';
import { RescheduleTooltip } from './RescheduleTooltip';
import { ReturnPurchaseButton } from './ReturnPurchaseButton';

interface Props {
  orderId: string;
  isTolvenarCardEnabled?: boolean;
  /** Handlers for the upper part. */
  swipe: ViewProps;
}

/**
 * Hooks stand before the early returns, because React needs them in the same order at each render.
 */
export function OrderContent({ orderId, isTolvenarCardEnabled, swipe }: Props) {
  const failure = useOrderRequests(orderId);
  const order = useSelector(getOrderItemById(orderId));
  const { paymentSchedules, owingPaymentSchedule, unpaidPaymentSchedule } = useSelector(
    getOrderPaymentSchedulesState(orderId),
  );
  const isCompleted = useSelector(getCompletionDate(orderId)) !== undefined;
  const hasCustomPayments = useSelector(getIsCustomPaymentFeatureEnabled);
  const countryCode = useSelector(getCountryCode);

  // The page needs both the order's summary and at least one instalment. A failure is shown just
  // while these are missing; once they are there, a failed request leaves the page standing.
  if (!order?.orderSummary || !paymentSchedules?.length) {
    if (failure) return <OrdersFailure {...failure} />;
    return <TLLoadingContainer isLoading style={atoms.bg_lightGray} />;
  }

  // An order of this channel can get the return button, provided the card feature is enabled and
  // the order is not completed.
  const isInStoreCard = order.channel === 'IN_STORE_CARD';
  const unpaid = unpaidPaymentSchedule ?? [];
  // Decides two things: whether the tooltip about rescheduling appears, and what the ring shows.
  // With three unpaid instalments and none of them next due, the ring gets 0 instead of
  // owingPaymentSchedule.
  const hasNext = paymentSchedules.some(({ nextDue }) => nextDue);
  // The floating button needs the feature, something unpaid and no deferred instalments. The same
  // value picks the list's lower padding, so that the last card can be scrolled clear of the
  // button; without the button, 16 and the inset are enough.
  const canPay =
    hasCustomPayments &&
    unpaid.length > 0 &&
    !orderUtils.checkHasDeferredPaymentSchedules(paymentSchedules);
  return (
    <View style={atoms.flx_i}>
      <TLLoadingContainer scroll style={[atoms.pa0, atoms.bg_lightGray]}>
        <View {...swipe}>
          {/* Until an order ships nothing is due, yet all is owed. */}
          <OrderSummaryRing
            order={order}
            progress={hasNext || !unpaid.length ? owingPaymentSchedule : 0}
          />
          {isInStoreCard && isTolvenarCardEnabled && !isCompleted && (
            <ReturnPurchaseButton orderId={order.id} />
          )}
          {!isCompleted && <OrderCardInfo card={order.orderPayment} orderNumber={order.id} />}
        </View>
        <View
          style={[atoms.pt3, { paddingBottom: canPay ? buttonRoom() : 16 + device.insets.bottom }]}
        >
          <PaymentScheduleList
            paymentSchedules={paymentSchedules}
            isInStoreCard={isInStoreCard}
            paymentUpFront={order.paymentUpFront}
            countryCode={countryCode}
          />
        </View>
        {hasNext && <RescheduleTooltip />}
      </TLLoadingContainer>
      {canPay && <CustomPaymentButton order={order} unpaidSchedules={unpaid} />}
    </View>
  );
}
