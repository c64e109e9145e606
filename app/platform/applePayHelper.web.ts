/*
 * Plays Apple Pay on the simulated phone. A request must be prepared before the sheet is shown:
 * `createPaymentRequest` keeps the details in module state, and `show` opens the sheet with them.
 * What comes of the sheet reaches listeners through `outcomes`, filtered by event.
 */
import type * as Native from './applePayHelper';
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';

const applePay = phonePart('applePay');
const wallet = phonePart('wallet');

let prepared: Native.SheetDetails | undefined;

export const applePayHelper: Native.ApplePayHelper = {
  canMakePayments: (answer) => answer(applePay.isSupported.get()),
  canMakePaymentsUsingNetworks: (answer) => answer(wallet.cards.get().length > 0),
  openAppleWallet(answer) {
    wallet.open();
    answer(true);
  },
  createPaymentRequest(_method, details, _options, done) {
    // A failed preparation also drops the details of an earlier request, so `show` then refuses.
    prepared = applePay.fault.get() === 'preparing' ? undefined : details;
    done(prepared ? undefined : 'The payment request could not be prepared.');
  },
  show(done) {
    if (!prepared || applePay.fault.get() === 'opening') return done('The sheet could not open.');
    applePay.open(prepared);
    done();
  },
};

export const onSheetEvent: typeof Native.onSheetEvent = (wanted, listener) =>
  untilRestart(
    applePay.outcomes.listen(({ event, payment }) => {
      if (event === wanted) listener(payment);
    }),
  );
