/*
 * Checks the exact ping addresses for sign-up, login and purchase, including missing ids, unlisted
 * countries and an empty order. A separate test covers a reply whose body does not end.
 */
import { expect, test, vi } from 'vitest';
import { callsOf, fetch } from './callsOf';
import * as conversions from './conversions';

const calls = callsOf(conversions);

const account = 'tag_for_child_directed_treatment=0;tfua=;npa=;ord=1;num=1?';
const purchase = 'tag_for_child_directed_treatment=0;tfua=0;npa=;';

// These functions take all their arguments at once, so there is no context. The pings carry no
// token, content type or phone headers.
calls(undefined, { to: 'http://pings/ddm/activity/src=1000001;', tellsOfPhone: false, type: '' }, [
  [
    'floodlightAppSignUp',
    ['AU', 'idfa'],
    `GET type=auuyk0;cat=flood004;dc_lat=0;dc_rdid=idfa;${account}`,
  ],
  ['floodlightAppLogin', ['NZ', ''], `GET type=nzcl00;cat=flood009;dc_lat=1;dc_rdid=;${account}`],
  ['floodlightAppLogin', ['US'], `GET type=;cat=flood009;dc_lat=1;dc_rdid=;${account}`],
  [
    'floodlightPurchase',
    [
      'AU',
      'idfa',
      {
        id: 123,
        orderAmount: { amount: '45.00', currency: 'AUD' },
        merchantInfo: { name: 'Shoe & Co' },
        orderItems: [1, 2, 3],
      },
    ],
    `GET type=au-sa0;cat=flood00;qty=1;cost=45.00;u1=;u4=AUD;u5=Shoe%20%26%20Co;u6=3;dc_lat=0;dc_rdid=idfa;${purchase}ord=123?`,
  ],
  [
    'floodlightPurchase',
    ['NZ', null, {}],
    `GET type=nz-sa0;cat=flood00;qty=1;cost=0;u1=;u4=0;u5=;u6=0;dc_lat=1;dc_rdid=;${purchase}ord=0?`,
  ],
]);

test('a ping that is never read to its end fails in time', async () => {
  // The fake clock must be in place before the ping starts its timer. The rejection is awaited
  // only after the clock has moved, but its handler is attached first, so it is not reported as
  // unhandled.
  vi.useFakeTimers();
  fetch.mockResolvedValueOnce(new Response(new ReadableStream()));
  const ping = expect(conversions.floodlightAppLogin('NZ', '')).rejects.toMatchObject({
    message: 'timeout',
  });
  await vi.advanceTimersByTimeAsync(16_000);
  await ping;
});
