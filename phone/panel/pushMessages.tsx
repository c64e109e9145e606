import { useState } from 'react';
import { Choice, Select } from '../controls/Choice';
import { plainOptions } from '../controls/plainOptions';
import { CellSwitch } from '../controls/Switch';
import * as push from '../parts/pushMessaging';
import { tags } from '../parts/reports';
import type { Section } from '../Section';
import { useCell } from '../useCell';

const amount = { amount: '80.00', currency: 'AUD' };
const order = {
  id: '100001',
  merchantName: 'Otter & Pine',
  merchantInfo: { name: 'Otter & Pine' },
  orderAmount: amount,
};

/** Fields by type. What is no text goes as JSON. */
const samples: Record<string, () => Record<string, unknown>> = {
  ORDER_APPROVED: () => ({ payload: { ...order, orderId: order.id } }),
  ORDER_DECLINED: () => ({
    payload: { reason: 'INSUFFICIENT_FUNDS', maximum_otb_amount: amount },
  }),
  REFUND_PENDING: () => ({}),
  'deepLinking/OPEN_DEEP_LINK_NOTIFICATION': () => ({
    payload: { url: 'https://www.tolvenar.example/en-AU/payment-schedule' },
  }),
  PRE_APPROVAL_REDEMPTION: () => ({
    consumerId: tags.get().consumerId ?? '',
    status: 'SUCCESSFUL',
    preApproval: {},
    order,
  }),
};
const types = plainOptions(Object.keys(samples));

const sample = (type: string) =>
  Object.entries({ type, ...samples[type]?.() })
    .map(([name, value]) => `${name}: ${typeof value === 'string' ? value : JSON.stringify(value)}`)
    .join('\n');

const read = (message: string) =>
  Object.fromEntries(
    message.split('\n').flatMap((line) => {
      const [, name, value] = /^\s*(\w+)\s*:\s*(.*)/.exec(line) ?? [];
      return name ? [[name, value]] : [];
    }),
  );

const ways = [
  { text: 'Arrives in the app', deliver: push.arrived.send },
  { text: 'Tapped in the background', deliver: push.tapInBackground },
  { text: 'Starts the app', deliver: push.launchWith },
];

function Content() {
  const [type, setType] = useState('ORDER_DECLINED');
  const [message, setMessage] = useState(() => sample(type));

  function choose(next: string) {
    setType(next);
    setMessage(sample(next));
  }

  return (
    <>
      <Select label="Message" options={types} value={type} onChange={choose} />
      <textarea
        aria-label="Its fields, one a line"
        rows={5}
        value={message}
        onChange={(event) => setMessage(event.target.value)}
      />
      <div className="row">
        {ways.map(({ text, deliver }) => (
          <button type="button" key={text} onClick={() => deliver(read(message))}>
            {text}
          </button>
        ))}
      </div>
      <Token />
    </>
  );
}

const behaviours = plainOptions(['comes', 'fails', 'never comes']);

const Token = () => (
  <>
    <Choice
      label="When the app asks for its push token, it"
      options={behaviours}
      value={useCell(push.tokenBehaviour)}
      onChange={push.tokenBehaviour.set}
    />
    <div className="row">
      <span className="hint">Token: {useCell(push.token)}</span>
      <button type="button" onClick={push.renewToken}>
        Renew
      </button>
      <CellSwitch label="Notifications are allowed" cell={push.isRegistered} />
      <CellSwitch label="Asking for permission fails" cell={push.isPermissionBroken} />
    </div>
  </>
);

export const section: Section = { title: 'Push messages', tab: 'outside', place: 85, Content };
