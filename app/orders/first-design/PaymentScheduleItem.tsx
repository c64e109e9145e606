/*
 * Draws one instalment as a pressable row with its history folded away beneath. `toggle` flips
 * `open` and runs one animated value between 0 and 2, which is shared by the row and the history.
 * The history is laid out even while closed, so `measure` knows its height before the first press.
 */
import { useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent, View } from 'react-native';
import { useAnimatedValue } from '../../ui/animation/useAnimatedValue';
import { atoms } from '../../ui/theme/theme';
import type { PaymentScheduleRecord } from '../store/records';
import { DuePaymentRow } from './DuePaymentRow';
import { PaidPaymentRow } from './PaidPaymentRow';
import { PaymentHistoryRows } from './PaymentHistoryRows';
import { UpcomingPaymentRow } from './UpcomingPaymentRow';

interface Props {
  schedule: PaymentScheduleRecord;
  isNext: boolean;
  isDownPayment: boolean;
  paymentUpFront?: boolean;
}

/** An instalment. A press shows what happened to it. */
export function PaymentScheduleItem({ schedule, isNext, ...label }: Props) {
  const [open, setOpen] = useState(false);
  const [historyHeight, setHistoryHeight] = useState(0);
  const transition = useAnimatedValue(0);
  // Being next comes before being paid; an instalment that is neither gets the upcoming row.
  const Row = isNext ? DuePaymentRow : schedule.paid ? PaidPaymentRow : UpcomingPaymentRow;

  function toggle() {
    // Until the order ships there is nothing to tell.
    if (!schedule.dueDate) return;
    setOpen(!open);
    // `open` still holds the value from before the press here, so an open row runs to 0 and a
    // closed one to 2.
    Animated.timing(transition, {
      toValue: open ? 0 : 2,
      duration: 400,
      easing: Easing.linear,
      useNativeDriver: false, // it moves no margins and heights
    }).start();
  }
  function measure({ nativeEvent }: LayoutChangeEvent) {
    // A height of 0 is ignored, which keeps the last real measurement.
    if (nativeEvent.layout.height) setHistoryHeight(nativeEvent.layout.height);
  }

  // The clamp holds the result at 0 until the transition passes 1, so the history unfolds in the
  // second 200 ms and folds in the first when closing. At 1.5 a height of 80 gives 40.
  const showing = (value: number) =>
    transition.interpolate({
      inputRange: [1, 2],
      outputRange: [0, value],
      extrapolateLeft: 'clamp',
      easing: Easing.inOut(Easing.ease),
    });
  return (
    <View style={atoms.mb2}>
      <Row {...label} schedule={schedule} transition={transition} open={open} toggle={toggle} />
      <Animated.View
        aria-hidden={!open}
        style={[atoms.of_hidden, { height: showing(historyHeight), opacity: showing(1) }]}
      >
        <View onLayout={measure} style={history}>
          <PaymentHistoryRows schedule={schedule} />
        </View>
      </Animated.View>
    </View>
  );
}

/** It hangs at the lower edge, so that it slides in from above. */
const history = [atoms.absolute, atoms.bottom_0, atoms.left_0, atoms.right_0];
