/*
 * Stands in for the Apple Pay sheet: `open` lays it over the app, and paying, failing or closing
 * ends it with one event on `outcomes`. All three go through `end`. While `shown` holds a sheet,
 * `appState` counts it as a system question, which makes an iPhone's app inactive.
 */
import type { ApplePayPayment, SheetDetails, SheetEvent } from '../../app/platform/applePayHelper';
import { cell, signal } from '../cell';
import { ask, ended } from './appState';
import { hide as hideKeyboard } from './keyboard';
import { cards } from './wallet';

export const isSupported = cell(true, 'applePay.isSupported');
/** What goes wrong before a sheet stands. */
export const fault = cell<'none' | 'preparing' | 'opening'>('none', 'applePay.fault');

/** The sheet that lies over the app. */
export const shown = cell<SheetDetails | null>(null);
export const outcomes = signal<{ event: SheetEvent; payment?: ApplePayPayment }>();

export function open(details: SheetDetails) {
  hideKeyboard();
  shown.set(details);
}

/** With the wallet's first card. `change` lies over what the sheet hands over. */
export function pay(change: Partial<ApplePayPayment> = {}) {
  const [card] = cards.get();
  // With an empty wallet a payment ends as a failure.
  if (!card) return fail();
  // Time and random digits together keep two payments apart, even within one millisecond.
  const transaction = `${Date.now()}-${Math.random().toString(16).slice(2)}`;
  // The same transaction stands in the token and in `transaction_identifier`. A card that is not
  // 'PREPAID' counts as 'debit'.
  end('applePayOnPaymentSuccess', {
    apple_pay_token: JSON.stringify({ transaction, card }, null, 2),
    billing_address: { country: 'AU' },
    payment_network: card.brand,
    payment_method_type: card.type === 'PREPAID' ? 'prepaid' : 'debit',
    payment_method_display_name: `${card.name} ${card.ending}`,
    transaction_identifier: transaction,
    ...change,
  });
}

export const fail = () => end('applePayOnPaymentFailure');
export const close = () => end('applePayOnUserCancel');

function end(event: SheetEvent, payment?: ApplePayPayment) {
  // A sheet ends once: a second press finds none and sends nothing.
  if (!shown.get()) return;
  // Cleared before the event goes out, so a listener already sees the sheet gone.
  shown.set(null);
  outcomes.send({ event, payment });
}

shown.subscribe(() => ask('Apple Pay', shown.get() !== null));
// The app that waited is gone, so no outcome is sent.
ended.listen(() => shown.set(null));
