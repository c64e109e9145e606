import { afterSalesControl } from './after-sales/afterSalesControl';
import { paymentMethodsControl } from './bank-accounts/paymentMethodsControl';
import { cardsControl } from './cards/cardsControl';
import type { ListedAccount } from './control';
import { registrationsControl } from './families/registrationsControl';
import { favouritesControl } from './favourites/favouritesControl';
import { identityControl } from './identity/identityControl';
import { shopControl } from './instore/shopControl';
import type { Message } from './messages';
import { paymentsControl } from './orders/paymentsControl';
import { posCardControl } from './pos-card/posCardControl';
import type { PreparedReply } from './preparedReplies';
import type { ReceivedRequest } from './receivedRequests';
import { rewardsControl } from './rewards/rewardsControl';

/** "GET consumers/orders"; "*" is any one part: "GET consumers/orders/*". */
export type CallName = `${string} ${string}`;

/** Asks "/control/<path>"; with a body it posts. */
export type Send = <Reply>(path: string, body?: unknown) => Promise<Reply>;

/** What tests, journeys and the control panel ask of the service at `url`. */
export function controlClient(url: string) {
  async function send<Reply>(path: string, body?: unknown): Promise<Reply> {
    const reply = await fetch(`${url}control/${path}`, {
      method: body ? 'POST' : 'GET',
      headers: body ? { 'content-type': 'application/json' } : undefined,
      body: body ? JSON.stringify(body) : undefined,
    });
    if (!reply.ok) throw new Error(`control/${path}: ${reply.status} ${await reply.text()}`);
    return reply.json();
  }

  const replyNext = (call: CallName, reply: Partial<Omit<PreparedReply, 'method' | 'path'>>) => {
    const [method, path] = call.split(' ');
    return send('reply', { method, path, ...reply });
  };

  return {
    accounts: () => send<ListedAccount[]>('accounts'),
    requests: () => send<ReceivedRequest[]>('requests'),
    messages: () => send<Message[]>('messages'),

    /** The code that was sent last, to this address or number if one is given. */
    async lastCode(to?: string) {
      const sent = await send<Message[]>('messages');
      const message = sent.findLast((each) => !to || each.to === to);
      return message?.text.match(/\d{6}/)?.[0] ?? '';
    },

    ...registrationsControl(send),
    ...favouritesControl(send),
    ...rewardsControl(send),

    ...cardsControl(send),
    ...paymentMethodsControl(send),
    ...identityControl(send),
    ...shopControl(send),
    ...afterSalesControl(send),
    ...posCardControl(send),
    ...paymentsControl(send),

    replyNext,
    failNext: (call: CallName, status: number, errorCode = 'provoked') =>
      replyNext(call, { status, body: { errorCode, errorId: 'provoked', message: errorCode } }),
    /** Does the next such call, but keeps its reply back until `release` or for the time given. */
    hold: (call: CallName, milliseconds = 60_000) => replyNext(call, { delay: milliseconds }),
    release: () => send('release', {}),
    /** Cuts the connection of the next such call; nothing is done. */
    drop: (call: CallName) => replyNext(call, { drop: true }),

    /** Pays the order's next instalment, as if the consumer did it elsewhere. */
    pay: (orderId: string) => send('pay', { orderId }),

    /** Puts the data back to the start. Whoever is signed in stays so. */
    reset: () => send('reset', {}),
    /** Seconds that access tokens last from the next login on. */
    setTokenLifetime: (tokenLifetime: number) => send('settings', { tokenLifetime }),
    /** Ends the account's device credentials; its access tokens run out by themselves. */
    revoke: (email: string) => send('revoke', { email }),
  };
}
