/*
 * Takes the bank window's outcome and its events from the simulated phone, without a native
 * module.
 */
import type { BankLinking } from './bankLinking';
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';

const { open, events } = phonePart('bankLinking');

export const bankLinking: BankLinking = {
  open,
  onEvent: (listener) => untilRestart(events.listen(listener)),
};
