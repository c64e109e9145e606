import { useState } from 'react';
import {
  type ChangeRefusal,
  type PaymentMishap,
  refusalsAtConfirm,
  refusalsAtInit,
  refusalsOfChange,
} from '../../server/orders/paymentsControl';
import { Select } from '../controls/Choice';
import type { Section } from '../Section';
import { localService, useControl } from '../service';

const inWords = (reason: string) => reason.replaceAll('_', ' ');
const reasonOptions = <Reason extends string>(reasons: readonly Reason[]) =>
  reasons.map((value) => ({ value, text: inWords(value) }));
const amountOf = (cents: number) => (cents / 100).toFixed(2);

const paymentRefusals = reasonOptions<PaymentMishap>([
  ...refusalsAtConfirm,
  ...refusalsAtInit,
  'no_address',
  'server_error',
]);
const changeRefusals = reasonOptions(refusalsOfChange);

function Content() {
  const orders = useControl('openOrders');
  const [note, setNote] = useState('');
  const [chosenId, setChosenId] = useState<string>();
  const [reason, setReason] = useState<PaymentMishap>('card_expiry');
  const [changeReason, setChangeReason] = useState<ChangeRefusal>('previous_order_required');
  if (!orders) return <p className="hint">The local service does not answer.</p>;

  const order = orders.find(({ id }) => id === chosenId) ?? orders[0];
  const button = (text: string, ask: () => Promise<unknown>, done: string) => (
    <button
      type="button"
      onClick={() =>
        ask().then(
          () => setNote(done),
          () => setNote('The local service did not take that.'),
        )
      }
    >
      {text}
    </button>
  );
  const upset = (text: string, mishap: PaymentMishap, done: string) =>
    button(text, () => localService().upsetNextPayment(mishap), `The next payment ${done}.`);

  return (
    <>
      {order && (
        <div className="row">
          <Select
            label="Order"
            options={orders.map(({ id, owedCents }) => ({
              value: id,
              text: `${id}, owes ${amountOf(owedCents)}`,
            }))}
            value={order.id}
            onChange={setChosenId}
          />
          {button(
            'Pay its next instalment elsewhere',
            () => localService().pay(order.id),
            `An instalment of ${order.id} is paid.`,
          )}
        </div>
      )}
      <fieldset className="row">
        <legend>The next payment</legend>
        <Select label="Reason" options={paymentRefusals} value={reason} onChange={setReason} />
        {upset('Is refused', reason, `is refused: ${inWords(reason)}`)}
        {upset('Is made, but not answered', 'unanswered', 'is made; the app hears nothing of it')}
        {upset('Never arrives', 'lost', 'is not made; the app hears nothing of it')}
      </fieldset>
      <fieldset className="row">
        <legend>The next change of method</legend>
        <Select
          label="Reason"
          options={changeRefusals}
          value={changeReason}
          onChange={setChangeReason}
        />
        {button(
          'Is refused',
          () => localService().refuseNextMethodChange(changeReason),
          `The next change is refused: ${inWords(changeReason)}.`,
        )}
      </fieldset>
      <p className="hint" role="status">
        {note}
      </p>
      <TakenPayments />
    </>
  );
}

function TakenPayments() {
  const payments = useControl('takenPayments');
  if (!payments?.length) return <p className="hint">The service has taken no payment yet.</p>;
  return (
    <ol className="entries">
      {payments.toReversed().map(({ traceId, at, orderId, cents, currency, source }) => (
        <li key={traceId}>
          {amountOf(cents)} {currency} for order {orderId}
          <br />
          <span className="hint">
            {source}, {new Date(at).toLocaleTimeString('en-GB')}
          </span>
        </li>
      ))}
    </ol>
  );
}

export const section: Section = { title: 'Paying orders', tab: 'service', place: 16, Content };
