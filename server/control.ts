/*
 * Registers the "/control/" routes, through which tests and the control panel look into the
 * service and steer it. The GET routes answer straight from the shared `data`, while the POST
 * routes check their body if they need one, change that same data and answer with an empty object.
 * `controlClient` is the caller's side of these paths, so a path or a body changed here must
 * change there too.
 */
import { z } from 'zod';
import type { Account } from './Account';
import { accountNamed, accounts } from './accounts';
import type { Family } from './Family';
import { messages } from './messages';
import { isOwed, payInstalment } from './orders/ledger';
import { orderBooks } from './orders/orderBooks';
import { preparedReplies, preparedReply, releaseReplies } from './preparedReplies';
import { readBody } from './readBody';
import { receivedRequests } from './receivedRequests';
import { refuse } from './refuse';
import { devicesOf, revokeCredentials, sessions } from './sessions';
import { settings } from './settings';

/** An account as the control panel lists it. */
export type ListedAccount = Pick<
  Account,
  'id' | 'about' | 'countryCode' | 'email' | 'password' | 'mobile'
> &
  ReturnType<typeof devicesOf>;

/** What a person or a test asks of the service, beside what the app asks. */
export const control: Family = (routes, data) => {
  // Fields are named one by one, so that an account's other fields stay out of the reply.
  routes.get('/control/accounts', (c) =>
    c.json(
      data.get(accounts).map(
        (account): ListedAccount => ({
          id: account.id,
          about: account.about,
          countryCode: account.countryCode,
          email: account.email,
          password: account.password,
          mobile: account.mobile,
          ...devicesOf(data, account),
        }),
      ),
    ),
  );
  routes.get('/control/requests', (c) => c.json(data.get(receivedRequests)));
  routes.get('/control/messages', (c) => c.json(data.get(messages)));

  routes.post('/control/reply', async (c) => {
    // Added at the end of the list, so replies prepared earlier stand before it.
    data.get(preparedReplies).push(await readBody(c, preparedReply));
    return c.json({});
  });

  routes.post('/control/release', (c) => {
    releaseReplies(data);
    return c.json({});
  });

  routes.post('/control/reset', (c) => {
    // Replies held back are let go before the data is put back to the start.
    releaseReplies(data);
    data.reset(sessions); // whoever is signed in goes on
    return c.json({});
  });

  routes.post('/control/settings', async (c) => {
    const { tokenLifetime } = await readBody(c, z.object({ tokenLifetime: z.number() }));
    // Counted in seconds, and written into the shared settings object, where later readers find
    // it.
    data.get(settings).tokenLifetime = tokenLifetime;
    return c.json({});
  });

  routes.post('/control/revoke', async (c) => {
    const { email } = await readBody(c, z.object({ email: z.string() }));
    revokeCredentials(data, accountNamed(data, email));
    return c.json({});
  });

  routes.post('/control/pay', async (c) => {
    const { orderId } = await readBody(c, z.object({ orderId: z.string() }));
    // The body names no account, so the orders of all accounts are joined into one list and
    // searched by id.
    const order = data
      .get(accounts)
      .flatMap(data.get(orderBooks))
      .find(({ id }) => id === orderId);
    // The first instalment still owed, in the order's own sequence; asking again pays the one
    // after it.
    const instalment = order?.instalments.find(isOwed);
    // An unknown order and one with nothing left to pay get the same answer.
    if (!order || !instalment) return refuse('not_found', 404);
    payInstalment(order, instalment);
    return c.json({});
  });
};
