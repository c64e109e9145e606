/*
 * Passes only the document's type and country on; the token goes unused.
 */
import type { DocumentCapture } from './documentCapture';
import { phonePart } from './phonePart';

export const documentCapture: DocumentCapture = {
  start: ({ flowSteps }) => phonePart('documentCapture').start(flowSteps.captureDocument),
};
