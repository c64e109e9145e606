/*
 * Shows the slider's wiggle while its stored flag allows it, and turns the flag off once the
 * wiggle is hidden.
 */
import { call, put, type SagaGenerator, takeLatest } from 'typed-redux-saga';
import { SHOULD_SHOW_SLIDER_WIGGLE } from '../../base/constants/storageKeys';
import { guarded } from '../../base/workflows/guarded';
import { getItem, setItem } from '../../platform/storage';
import { HIDE_SLIDER_WIGGLE, SHOW_SLIDER_WIGGLE } from '../store/actions';
import { isHintDue } from './isHintDue';

/**
 * A missing entry is stored as 'true' and counts as due. After that 'true' stays due, and 'false'
 * or other text doesn't.
 */
async function isDue() {
  const stored = await getItem(SHOULD_SHOW_SLIDER_WIGGLE);
  if (!stored) await setItem(SHOULD_SHOW_SLIDER_WIGGLE, 'true');
  return !stored || stored === 'true';
}

/** Until the second page of an order was reached once on this phone. */
export function* showSliderWiggle(): SagaGenerator<void> {
  if (yield* isHintDue(isDue)) yield* put({ type: SHOW_SLIDER_WIGGLE });
}

export const watchHideSliderWiggle = guarded(
  takeLatest,
  HIDE_SLIDER_WIGGLE,
  function* doHideSliderWiggle() {
    // Stores 'false' instead of removing the entry, as a missing one would count as due again.
    yield* call(setItem, SHOULD_SHOW_SLIDER_WIGGLE, 'false');
  },
);
