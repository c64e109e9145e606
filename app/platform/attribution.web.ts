/*
 * Passes links that arrive at the simulated phone on to listeners, and keeps the request metadata
 * there.
 */
import type { AttributionEvent } from './attribution';
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';

const { arrived, metadata } = phonePart('attribution');

export const onAttribution = (listener: (event: AttributionEvent) => void) =>
  untilRestart(arrived.listen(listener));

/**
 * Copies the record, so that other keys stay; a repeated key replaces its value.
 */
export const setAttributionMetadata = (key: string, value: string) =>
  metadata.set({ ...metadata.get(), [key]: value });
