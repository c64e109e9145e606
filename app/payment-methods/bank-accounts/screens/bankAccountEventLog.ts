/*
 * Passes events of the bank-linking window on to analytics under their mapped names, and drops
 * those without one.
 */
import type { LinkEvent } from '../../../platform/bankLinking';
import { ProductAnalytics } from '../../../services/analytics/ProductAnalytics';
import { PLAID_EVENT_MAPPINGS } from '../bankAccountConstants';

export function bankAccountEventLog({ event, metadata }: LinkEvent) {
  // The empty object keeps the destructuring from throwing on an unmapped event.
  const { name, metadataAs } = PLAID_EVENT_MAPPINGS[event] ?? {};
  if (!name) return;
  if (metadataAs) ProductAnalytics.logEventWithProps(name, { [metadataAs]: metadata });
  else ProductAnalytics.logEvent(name);
}
