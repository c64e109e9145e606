/*
 * Shows the payment reschedule tooltip if it is due, and stores a flag when it is hidden so that
 * it doesn't come back.
 */
import { call, put, type SagaGenerator, takeLatest } from 'typed-redux-saga';
import { HAS_SHOWN_CHANGE_NEXT_PAYMENT_TOOLTIP } from '../../base/constants/storageKeys';
import { guarded } from '../../base/workflows/guarded';
import { getItem, setItem } from '../../platform/storage';
import { HIDE_PAYMENT_RESCHEDULE_TOOLTIP, SHOW_PAYMENT_RESCEDULE_TOOLTIP } from '../store/actions';
import { isHintDue } from './isHintDue';

/**
 * Any stored text, even 'false', counts as shown; a missing entry means due.
 */
const isDue = async () => !(await getItem(HAS_SHOWN_CHANGE_NEXT_PAYMENT_TOOLTIP));

/** Until it was closed once on this phone. */
export function* doShowPaymentRescheduleTooltip(): SagaGenerator<void> {
  if (yield* isHintDue(isDue)) yield* put({ type: SHOW_PAYMENT_RESCEDULE_TOOLTIP });
}

export const watchHidePaymentRescheduleTooltip = guarded(
  takeLatest,
  HIDE_PAYMENT_RESCHEDULE_TOOLTIP,
  function* doHidePaymentRescheduleTooltip() {
    // Written on hiding, not on showing: a tooltip that was never closed stays due.
    yield* call(setItem, HAS_SHOWN_CHANGE_NEXT_PAYMENT_TOOLTIP, 'true');
  },
);
