/*
 * Shows one instalment as a row that can be pressed, with its history folded away beneath it. The
 * row gives the name, the due date, the amount and, once paid or overdue, a status text. A press
 * flips `isOpen`, which mounts the events, and starts `transition`, which drives the height and
 * opacity of the history and the turn of the chevron together.
 */
import { useState } from 'react';
import { Animated, TouchableOpacity, View } from 'react-native';
import { useAnimatedValue } from '../../ui/animation/useAnimatedValue';
import { dateUtils } from '../../ui/format/dateUtils';
import { formatMoney } from '../../ui/format/money';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';
import { instalmentName } from '../instalmentName';
import type { PaymentScheduleRecord } from '../store/records';
import { ExpandChevron } from './ExpandChevron';
import { getPaymentStatusText } from './getPaymentStatusText';
import { OrderMainHistoryRow, useHistoryRowHeight } from './OrderMainHistoryRow';

interface Props {
  payment: PaymentScheduleRecord;
  /**
   * Hides the line under the row and rounds the lower corners of its history, to fit the card's
   * own corners.
   */
  isLast: boolean;
  /** Nothing is due before the order ships. */
  hasDeferredPaymentSchedules: boolean;
  /**
   * Matters only for deferred instalments, whose date is worded from their place in the order
   * instead of `dueDate`.
   */
  paymentUpFront?: boolean;
}

/** An instalment. Once something happened to it, a press shows what. */
export function OrderMainScheduleRow({
  payment,
  isLast,
  hasDeferredPaymentSchedules,
  paymentUpFront,
}: Props) {
  // `hasHistory` alone decides whether the row can be pressed, has a chevron and is announced as a
  // button. `paid` picks which amount is shown: `summary.paid` if set, else `summary.owed`.
  const { installmentOrder, dueDate, overdue, paid, hasHistory, summary } = payment;
  const [isOpen, setIsOpen] = useState(false);
  const transition = useAnimatedValue(0);
  // `Object.entries` throws on null and undefined, so `events` has to be there even when nothing
  // has happened yet. The entry's key serves as the React key.
  const events = Object.entries(payment.events);
  const rowHeight = useHistoryRowHeight();

  // `isOpen` keeps its old value throughout this call, so a closed row (false) animates to 1 and
  // an open one to 0. On closing, the events are unmounted at the next render, while the height
  // still runs down.
  function toggle() {
    setIsOpen(!isOpen);
    const toValue = isOpen ? 0 : 1;
    // A height can't be left to the native driver.
    Animated.timing(transition, { toValue, duration: 50, useNativeDriver: false }).start();
  }

  // Worked out from the number of events instead of being measured: three events at a font scale
  // of 1 open to 34 * 3 = 102 points, and halfway there the height is 51. No events give a height
  // of 0.
  const height = transition.interpolate({
    inputRange: [0, 1],
    outputRange: [0, rowHeight * events.length],
  });
  return (
    <>
      <TouchableOpacity
        accessibilityRole={hasHistory ? 'button' : undefined}
        aria-expanded={hasHistory ? isOpen : undefined}
        disabled={!hasHistory}
        onPress={toggle}
        style={[row, isLast ? atoms.b__transparent : atoms.b__gray80]}
      >
        <View
          style={[
            stateBar,
            paid ? atoms.bg_secondary : overdue ? atoms.bg_accessory5 : atoms.bg_primary,
          ]}
        />
        <View style={[atoms.flx_grow, atoms.mr2, { maxWidth: '50%' }]}>
          <TLText style={[atoms.f6, atoms.b]}>{instalmentName(installmentOrder)}</TLText>
          <TLText style={[atoms.f7, atoms.gray40]}>
            {hasDeferredPaymentSchedules
              ? dateUtils.convertChargeAtShipInstallmentDateToText(installmentOrder, paymentUpFront)
              : dateUtils.formatAsOrderDate(dueDate)}
          </TLText>
        </View>
        <View style={[atoms.flx_grow, atoms.aife, atoms.mr1, { flexShrink: 1 }]}>
          <TLText style={atoms.f6}>{formatMoney(paid ? summary.paid : summary.owed)}</TLText>
          {(paid || overdue) && (
            <TLText style={[atoms.f8, atoms.tr, overdue ? atoms.accessory5 : atoms.secondary]}>
              {getPaymentStatusText(summary, overdue)}
            </TLText>
          )}
        </View>
        <ExpandChevron transition={transition} hasHistory={hasHistory} />
      </TouchableOpacity>
      <Animated.View
        style={[atoms.of_hidden, isLast && roundBottom, { height, opacity: transition }]}
      >
        {isOpen &&
          events.map(([place, event]) => <OrderMainHistoryRow key={place} history={event} />)}
      </Animated.View>
    </>
  );
}

const roundTop = { borderTopLeftRadius: 12, borderTopRightRadius: 12 };
const roundBottom = { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 };
/**
 * The height is a minimum, so that enlarged text can stretch the row.
 */
const row = [
  atoms.flx_row,
  atoms.aic,
  atoms.bb,
  atoms.pl3,
  atoms.pr2,
  atoms.pv1,
  roundTop,
  { minHeight: 64 },
];
/** Half of it stands outside. */
const stateBar = [atoms.absolute, rounded(4), { left: -4, width: 8, height: 40 }];
