/*
 * Lays the payments page and the details page side by side in a horizontal scroll view that is as
 * tall as the page shown. Each page reports its height on layout, and `heights` remembers both.
 * When scrolling comes to rest on another page, `rest` marks it as shown, adjusts the height and
 * then tells the parent.
 */
import { type ReactNode, useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  View,
} from 'react-native';
import { device } from '../../platform/device';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { OrderMainDetails } from '../order-main-lists/OrderMainDetails';
import { OrderMainScheduleList } from '../order-main-lists/OrderMainScheduleList';
import { orderUtils } from '../store/orderUtils';
import type { OrderRecord, PaymentScheduleRecord } from '../store/records';
import { OrderCardRow } from './OrderCardRow';
import { PageDots } from './PageDots';
import { useWiggle } from './useWiggle';

interface Props {
  order: OrderRecord;
  paymentSchedules: readonly PaymentScheduleRecord[];
  orderPaid: boolean;
  /** Hints that there is a second page. */
  doWiggle: boolean;
  /**
   * Called with 0 for payments and 1 for details, only on a change, so not for the page shown at
   * first.
   */
  onPageShown: (index: number) => void;
}

/** Two pages side by side: how the order is paid, and what was bought. */
export function OrderMainSlider({
  order,
  paymentSchedules,
  orderPaid,
  doWiggle,
  onPageShown,
}: Props) {
  const [shown, setShown] = useState(0);
  // A guess that holds until the first page has been measured.
  const [height, setHeight] = useState(device.height / 1.8);
  // A ref, since a measurement alone needn't cause a render; only `makeRoom` turns one into state.
  const heights = useRef([0, 0]);
  // Both pages get the same offset, so they move as one.
  const translateX = useWiggle(doWiggle, paymentSchedules);

  const makeRoom = (page: number) =>
    onceSettled(() => setHeight((heights.current[page] ?? 0) + atomSizes.pb4));
  // A hidden page only has its height noted, for when it is swiped to. If the shown one grows, as
  // when a history opens, the view follows.
  const measure = (page: number) => (event: LayoutChangeEvent) => {
    heights.current[page] = event.nativeEvent.layout.height;
    if (page === shown) makeRoom(page);
  };
  // With a width of 400, an offset of 400 is page 1. An offset of 200 gives 0.5, too far from a
  // whole page, so a drag released midway is ignored until the momentum ends.
  function rest({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const place = nativeEvent.contentOffset.x / device.width;
    const page = Math.round(place);
    if (page === shown || Math.abs(place - page) > 0.01) return;
    setShown(page);
    makeRoom(page);
    onceSettled(() => onPageShown(page));
  }
  const scrolling = useScrollEvents({ onScrollEndDrag: rest, onMomentumScrollEnd: rest });

  // Must stay below the hooks, which have to run at each render.
  if (!paymentSchedules.length) return null;
  // The order of the keys is the order of the pages, and their places are the indexes used in
  // `heights` and by the parent.
  const pages: Record<string, ReactNode> = {
    payments: (
      <>
        <OrderCardRow
          card={order.orderPayment}
          orderTitle={orderUtils.title(order)}
          orderId={order.id}
          orderPaid={orderPaid}
        />
        <OrderMainScheduleList
          paymentSchedules={paymentSchedules}
          paymentUpFront={order.paymentUpFront}
        />
        <View style={{ height: atomSizes.pb6 + atomSizes.pb3 }} />
      </>
    ),
    details: <OrderMainDetails order={order} />,
  };
  return (
    <View style={{ marginTop: 48 }}>
      <View style={dots}>
        <PageDots pages={Object.keys(pages)} shown={shown} />
      </View>
      <ScrollView
        {...scrolling}
        testID="orderPages"
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={atoms.aifs}
        style={{ height }}
      >
        {Object.entries(pages).map(([name, page], place) => (
          <Animated.View
            key={name}
            onLayout={measure(place)}
            style={[atoms.ph3, { width: device.width, transform: [{ translateX }] }]}
          >
            {page}
          </Animated.View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Timers with the same delay fire in the order they were set, so `rest` has the new height applied
 * before `onPageShown` is called.
 */
const onceSettled = (change: () => void) => setTimeout(change, 50);

const dots = [atoms.absolute, atoms.left_0, atoms.right_0, { top: -22 }];
