/*
 * Holds the choice of a new payment date for both picker screens and sends it. The offered dates
 * become labelled items, the picked index is kept as state, and the selected item is derived from
 * it at each render. While the store reports a request for this schedule, the button is disabled
 * and asks the consumer to wait.
 */
import dayjs, { type Dayjs } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { doPaymentRescheduleRequest } from '../../orders/store/actions';
import { getIsPostingFor } from '../../orders/store/selectors';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import type { PickerItem } from '../../ui/pickers/PickerItem';

// The "Do" in the labels needs this plugin: with it, 3 March 2025 reads "Monday, 3rd March 2025".
dayjs.extend(advancedFormat);

export interface DateOffer {
  /** The earliest first; at least one. */
  paymentDateOptions: readonly Dayjs[];
  paymentScheduleId: string;
  title?: string;
}

/** What list and button of either date picker are given. */
export function useDateChoice({ paymentDateOptions, paymentScheduleId }: DateOffer, event: string) {
  const dispatch = useDispatch();
  const isPosting = useSelector(getIsPostingFor(paymentScheduleId));
  // Starts at the earliest offer, so confirming without a pick sends that date.
  const [place, setPlace] = useState(0);
  const items = paymentDateOptions.map((date) => ({
    label: date.format('dddd, Do MMMM YYYY'),
    value: date,
  }));
  const selectedItem = items[place];

  function onItemSelected(_: PickerItem, index: number) {
    ProductAnalytics.logEvent(event);
    setPlace(index);
  }
  function onConfirmNextPayment() {
    // With an empty list there is no item at index 0, and nothing is sent.
    if (!selectedItem) return;
    dispatch(
      doPaymentRescheduleRequest(paymentScheduleId, selectedItem.value.format('YYYY-MM-DD')),
    );
  }

  return {
    picker: { items, selectedItem, onItemSelected },
    button: {
      I18nId: isPosting
        ? 'orders.paymentRescheduleContainer.pleaseWait'
        : 'orders.paymentRescheduleContainer.confirmDate',
      disabled: isPosting,
      onPress: onConfirmNextPayment,
    },
  };
}
