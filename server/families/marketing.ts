/*
 * Reads and changes two marketing switches for each account, which both start as off. They are
 * kept as booleans and become words only in the reply. PUT and DELETE set both alike, while POST
 * sets each by its own verb.
 */
import { z } from 'zod';
import { perAccount } from '../accounts';
import type { Family } from '../Family';
import { readBody } from '../readBody';
import { signedIn } from '../signedIn';

const subscriptions = perAccount(() => ({ email: false, pushNotification: false }));

/**
 * Parsing already yields the boolean to store: 'subscribe' gives true, 'unsubscribe' false, and
 * other words fail.
 */
const verb = z.enum(['subscribe', 'unsubscribe']).transform((typed) => typed === 'subscribe');
const word = (isOn: boolean) => (isOn ? 'SUBSCRIBED' : 'UNSUBSCRIBED');

/** Marketing by e-mail and push message. The overall state is on while either is. */
export const marketing: Family = (routes, data) => {
  const path = '/v1/consumers/subscriptions/marketing';

  routes.get(path, (c) => {
    const { email, pushNotification } = data.get(subscriptions)(signedIn(c));
    return c.json({
      status: word(email || pushNotification),
      email: word(email),
      pushNotification: word(pushNotification),
    });
  });

  routes.on(['PUT', 'DELETE'], path, (c) => {
    const isOn = c.req.method === 'PUT';
    // Written into the object that the store hands out, which is how the change lasts until the
    // next GET.
    Object.assign(data.get(subscriptions)(signedIn(c)), { email: isOn, pushNotification: isOn });
    return c.json({});
  });

  routes.post(path, async (c) => {
    const subscription = data.get(subscriptions)(signedIn(c));
    const wanted = await readBody(c, z.object({ email: verb, pushNotification: verb }));
    Object.assign(subscription, wanted);
    return c.json({});
  });
};
