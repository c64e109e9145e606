/*
 * Prepares what the local service does after a sale and shows what the app has sent it. The refund
 * row and the outcome rows each start a request and write its result into one shared cell, which
 * the status line reads, so a later result replaces an earlier one. The articles below come from
 * two lists of the service, independent of those presses.
 */
import { useState } from 'react';
import type { ProblemReport, ReturnNotice } from '../../server/after-sales/afterSalesControl';
import { type StoreName, storeNames } from '../../server/orders/stores';
import { afterSalesOutcomes } from '../afterSalesOutcomes';
import { cell } from '../cell';
import { Select } from '../controls/Choice';
import { plainOptions } from '../controls/plainOptions';
import { build } from '../parts/host';
import { tags } from '../parts/reports';
import type { Section } from '../Section';
import { localService, useControl } from '../service';
import { useCell } from '../useCell';
import './afterSales.css';

/** What came of the last press. */
const said = cell('');

/**
 * A list that is not there counts as empty, so the sum of both lengths can decide on the closing
 * hint. With one notice and no report the sum is 1 and the hint stays away.
 */
function Content() {
  const news = useCell(said);
  const notices = useControl('returnNotices') ?? [];
  const reports = useControl('problemReports') ?? [];
  return (
    <div className="after-sales">
      <StrayRefund />
      {Object.entries(afterSalesOutcomes).map(([label, outcomes]) => (
        <NextOutcome key={label} label={label} outcomes={outcomes} />
      ))}
      <p className="hint" role="status">
        {news}
      </p>
      {notices.map((notice) => (
        <Notice key={notice.orderId} {...notice} />
      ))}
      {reports.map((report) => (
        <Report key={report.files[0]?.path} {...report} />
      ))}
      {notices.length + reports.length === 0 && (
        <p className="hint">No return notice and no problem report has come yet.</p>
      )}
    </div>
  );
}

/**
 * The amount stays text while it is typed, so that a half-written number such as “20.” can stand
 * in the field; only a press turns it into cents. Rounding is needed there: 19.99 * 100 gives a
 * little less than 1999 in floating point. A consumer who is not known goes out as an empty
 * string, and a request that fails for whatever reason ends in the same sentence.
 */
function StrayRefund() {
  const [store, setStore] = useState<StoreName>('Otter & Pine');
  const [amount, setAmount] = useState('20.00');
  const refund = () =>
    localService()
      .refundWithoutOrder({
        consumer: tags.get().consumerId ?? '',
        store,
        cents: Math.round(Number(amount) * 100),
      })
      .then(
        ({ id }) => said.set(`Refund ${id} waits for its order. Its flag is “orphaned-refunds”.`),
        () => said.set('That needs a consumer who is signed in, and an amount.'),
      );
  return (
    <div className="row">
      <Select
        label="Refunding shop"
        options={plainOptions(storeNames)}
        value={store}
        onChange={setStore}
      />
      <label className="field">
        Amount
        <input
          size={7}
          inputMode="decimal"
          value={amount}
          onChange={(event) => setAmount(event.target.value)}
        />
      </label>
      <button type="button" onClick={refund}>
        Refund without an order
      </button>
    </div>
  );
}

interface NextProps {
  label: string;
  outcomes: (typeof afterSalesOutcomes)[string];
}

/**
 * Offers the outcomes by their names and starts with the first. The chosen name is the key of the
 * function that a press calls, and the status line repeats it once the promise is fulfilled.
 * Without any outcome the name matches no function, and the optional call skips the whole chain,
 * so nothing is said.
 */
function NextOutcome({ label, outcomes }: NextProps) {
  const names = Object.keys(outcomes);
  const [name, setName] = useState(names[0] ?? '');
  const prepare = () =>
    outcomes[name]?.().then(
      () => said.set(`${label}: ${name}.`),
      () => said.set('The local service does not answer.'),
    );
  return (
    <div className="row">
      <Select label={label} options={plainOptions(names)} value={name} onChange={setName} />
      <button type="button" aria-label={`Prepare: ${label}`} onClick={prepare}>
        Prepare
      </button>
    </div>
  );
}

/**
 * The new due date alone decides between the two sentences about the payment; the reason code
 * stands after either of them.
 */
const Notice = (notice: ReturnNotice) => (
  <article>
    <h3>Return of order {notice.orderId}</h3>
    <p>
      <code>{notice.returnReason}</code>, {notice.orderReturned ? 'sent' : 'not sent yet'}{' '}
      {notice.returnDate}
    </p>
    <p>
      {notice.updatedScheduleDueDate
        ? `Next payment moved to ${notice.updatedScheduleDueDate}`
        : 'No payment moved '}
      <code>{notice.returnNotifyNoUpdatePushDateReason}</code>
    </p>
  </article>
);

/**
 * The path of a photo counts from the service's address, so the two are joined for the image. It
 * also serves as the key, and so has to be unique within a report.
 */
const Report = ({ orderId, reason, reasonDetail, subject, files }: ProblemReport) => (
  <article>
    <h3>Problem with order {orderId}</h3>
    <p>
      <code>{reason}</code>, <code>{reasonDetail}</code>
    </p>
    <p>{subject}</p>
    <div className="photos-received">
      {files.map(({ name, size, path }) => (
        <figure key={path}>
          <img alt={name} src={build.get().service + path} />
          <figcaption className="hint">{size.toLocaleString('en')} bytes</figcaption>
        </figure>
      ))}
    </div>
  </article>
);

export const section: Section = { title: 'After-sales', tab: 'outside', place: 25, Content };
