/*
 * Heads a row about an order, or about one of its instalments, with a date badge on the left,
 * names in the middle and the caller's content on the right. With an active instalment the badge
 * shows its due date inside a progress ring; otherwise it shows the order's date in a frame
 * coloured by whether the order is paid. The row wraps when large text leaves too little width.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { settings } from '../../base/settings';
import { inOneLine } from '../../platform/inOneLine';
import { useTextScale } from '../../ui/inputs/useTextScale';
import { TLText } from '../../ui/text/TLText';
import { useLineLimit } from '../../ui/text/useLineLimit';
import { atoms, palette, rem } from '../../ui/theme/theme';
import { instalmentName } from '../instalmentName';
import { orderUtils } from '../store/orderUtils';
import type { OrderRecord, PaymentScheduleRecord } from '../store/records';
import { BorderedFrame } from './BorderedFrame';
import { DateBadge } from './DateBadge';
import { PaymentProgressRing } from './PaymentProgressRing';

interface Props {
  order?: OrderRecord | null;
  /** The row is about this instalment, not about the whole order. */
  activePaymentSchedule?: PaymentScheduleRecord;
  style?: StyleProp<ViewStyle>;
  /** At the right. */
  children?: ReactNode;
}

/** An order's date, store and number. */
export function OrderRowHeader({ order, activePaymentSchedule, style, children }: Props) {
  // May come back falsy, meaning no limit; the one-line props of the instalment's name are then
  // not spread either.
  const lines = useLineLimit(2);
  // Widens the least width of the middle part: 5 rem at scale 1, 7.5 rem at 1.5. Larger text thus
  // pushes the right part onto a line of its own instead of squeezing the names.
  const textScale = useTextScale();
  if (!order) return <View />;
  // The default name applies when merchantInfo is undefined. A merchantInfo that has no name keeps
  // its place, and the line for the name is left out.
  const {
    merchantInfo = { name: `${settings.appName} Retailer` },
    orderDate,
    orderSummary,
  } = order;
  // An order without a summary counts as unpaid, as nothing is known of what is owed. Owed 0 or
  // less counts as paid and gives the frame the primary colour.
  const isPaid = orderSummary !== undefined && orderSummary.owed.amount <= 0;
  return (
    <View style={[atoms.flx_row, atoms.flx_wrap, atoms.aic, style]}>
      <View style={{ width: SIDE, height: SIDE }}>
        {activePaymentSchedule ? (
          <PaymentProgressRing
            hideBackgroundRing
            progress={activePaymentSchedule.installmentOrder}
            height={SIDE}
            width={SIDE}
          >
            <DateBadge date={activePaymentSchedule.dueDate} />
          </PaymentProgressRing>
        ) : (
          <BorderedFrame color={isPaid ? palette.primary : palette.secondary}>
            <DateBadge date={orderDate} />
          </BorderedFrame>
        )}
      </View>
      <View style={[atoms.flx_i, atoms.mh2, { minWidth: 5 * rem * textScale }]}>
        {activePaymentSchedule && (
          <TLText {...(lines && inOneLine)} style={[atoms.f7, atoms.b, atoms.darkGray]}>
            {instalmentName(activePaymentSchedule.installmentOrder)}
          </TLText>
        )}
        {merchantInfo.name && (
          <TLText numberOfLines={lines} style={[atoms.f6, atoms.b]}>
            {merchantInfo.name}
          </TLText>
        )}
        <TLText numberOfLines={lines} style={atoms.f7}>
          {orderUtils.title(order)}
        </TLText>
      </View>
      <View style={[atoms.aife, atoms.mlauto]}>{children}</View>
    </View>
  );
}

/** The name that the older orders tab has for it. */
export { OrderRowHeader as OrderRowFrame };

/**
 * Ring and frame share this square, so the names start at the same place in both kinds of row.
 */
const SIDE = 72;
