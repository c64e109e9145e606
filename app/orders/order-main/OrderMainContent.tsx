/*
 * Puts the screen of one order together: the header, the slider with its two pages, and the
 * payment button on top. `useOrderRequests` reports failures, while the order, its instalments and
 * the loading state are read from the store. The slider tells which page is shown, and that
 * decides about the button and the wiggle. What the store knows is also written back to the
 * route's parameters.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { NavigationOf } from '../../base/navigation/table';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { LoadingBody } from '../../ui/screens/LoadingBody';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { atoms } from '../../ui/theme/theme';
import { hideSliderWiggle } from '../store/actions';
import { orderUtils } from '../store/orderUtils';
import {
  getIsFetchingOrder,
  getOrderIsLoading,
  getOrderItemById,
  getOrderPaymentSchedulesState,
  getShouldShowSliderWiggle,
} from '../store/selectors';
import { OrdersFailure } from '../tab/shared/OrdersFailure';
import { useOrderRequests } from '../useOrderRequests';
import { MakePaymentButton } from './MakePaymentButton';
import { OrderMainHeader } from './OrderMainHeader';
import { OrderMainSlider } from './OrderMainSlider';

interface Props {
  orderId: string;
  navigation: NavigationOf<'orderMain'>;
}

/**
 * `OrderMain` uses the order's id as the key, so another order starts with fresh state, on the
 * first page.
 */
export function OrderMainContent({ orderId, navigation }: Props) {
  const failure = useOrderRequests(orderId);
  const dispatch = useDispatch();
  const order = useSelector(getOrderItemById(orderId));
  // Missing instalments become an empty list, for which the slider draws nothing and a loading or
  // failure area takes its place.
  const { paymentSchedules = [], unpaidPaymentSchedule } = useSelector(
    getOrderPaymentSchedulesState(orderId),
  );
  const isLoading = useSelector(getOrderIsLoading(orderId));
  const isFetching = useSelector(getIsFetchingOrder);
  const showWiggle = useSelector(getShouldShowSliderWiggle);
  const [sliderIndex, setSliderIndex] = useState(0);

  const { title, orderPaid: isSaidPaid } = navigation.state.params ?? {};
  const orderTitle = orderUtils.title(order);
  // Either source is enough: an amount owed of exactly 0, or the opener's word, which holds even
  // if the store says 20 is owed. A missing summary doesn't count as paid.
  const orderPaid = isSaidPaid === true || order?.orderSummary?.owed.amount === 0;

  // The header reads both.
  const isHeaderWrong = title !== orderTitle || (orderPaid && isSaidPaid === false);
  // Once the parameters agree, `isHeaderWrong` turns false and the effect stops, so `setParams`
  // doesn't set off a loop. It waits for the order and for fetching to end, so as not to write a
  // title from unfinished data.
  useEffect(() => {
    if (order && !isFetching && isHeaderWrong) {
      navigation.setParams({ title: orderTitle, orderPaid });
    }
  }, [order, isFetching, isHeaderWrong, navigation, orderTitle, orderPaid]);

  // The hint has served its purpose once the second page was reached.
  useEffect(() => {
    if (showWiggle && sliderIndex === 1) dispatch(hideSliderWiggle());
  }, [dispatch, showWiggle, sliderIndex]);

  function showPage(index: number) {
    setSliderIndex(index);
    ProductAnalytics.logEvent('Order - Order Details - V2');
  }

  // Has to come before the loading check, which would otherwise show a spinner for an order that
  // failed to load. With an order at hand, a failure appears below the header instead, and only if
  // there are no instalments.
  if (!order && failure) return <OrdersFailure {...failure} />;
  if (!order || isLoading) return <TLLoadingContainer isLoading />;

  // Paying belongs to the first page, and is not offered while something is deferred.
  const canPay =
    sliderIndex === 0 &&
    !orderPaid &&
    !orderUtils.checkHasDeferredPaymentSchedules(paymentSchedules);
  return (
    <View style={atoms.flx_i}>
      <TLLoadingContainer scroll style={[atoms.ph0, atoms.pt2, atoms.pb0]}>
        <OrderMainHeader order={order} orderPaid={orderPaid} />
        {!paymentSchedules.length && (
          <View style={{ height: 240 }}>
            {failure ? <OrdersFailure {...failure} /> : <LoadingBody />}
          </View>
        )}
        <OrderMainSlider
          order={order}
          paymentSchedules={paymentSchedules}
          orderPaid={orderPaid}
          doWiggle={showWiggle}
          onPageShown={showPage}
        />
      </TLLoadingContainer>
      {canPay && unpaidPaymentSchedule && (
        <MakePaymentButton order={order} unpaidSchedules={unpaidPaymentSchedule} />
      )}
    </View>
  );
}
