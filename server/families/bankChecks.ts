/*
 * Carries out the 3-D Secure check of a card trace. Initiate stores a check on the trace and
 * returns the address of a bank page, the links on that page record the answer, and finalise turns
 * an approved check into a passed one. All of them meet in the trace's check field, which holds
 * the state. The bank's pages find the trace by the check's id alone and ask for no signed-in
 * consumer.
 */
import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import { traceOf, traces } from '../cards/traces';
import { plainCard } from '../cards/wallets';
import type { Call, Family } from '../Family';
import { page } from '../pages/page';
import { readBody } from '../readBody';
import { refuse } from '../refuse';

/** The service's second name. A page there ends the challenge, so the bank's own pages are never there. */
const RESULT_HOST = 'localhost';

const bank = plainCard.issuingBank;

/** 3-D Secure: the service's two calls, and the bank's page between them. */
export const bankChecks: Family = (routes, data) => {
  routes.post('/v1/consumers/threeDS/initiate', async (c) => {
    const { traceId } = await readBody(c, z.object({ traceId: z.string() }));
    const trace = traceOf(c, data, traceId);
    if (!trace.source || trace.isUsed) refuse('precondition_failed', 412);
    if (trace.provokes.check === 'unavailable') refuse('service_unavailable', 503);
    const challengeRequired = trace.provokes.check !== 'noChallenge';
    const threeDSId = randomUUID();
    // Replaces an earlier check of the same trace, whose id then no longer finalises. Without a
    // challenge the check starts as passed, and no page needs to be visited.
    trace.check = { id: threeDSId, state: challengeRequired ? 'open' : 'passed' };
    const challenge = new URL(`/bank/checks/${threeDSId}`, c.req.url);
    if (challenge.hostname === RESULT_HOST) challenge.hostname = '127.0.0.1';
    return c.json({
      challengeRequired,
      challengeUri: challengeRequired ? challenge.href : null,
      threeDSId,
    });
  });

  routes.post('/v1/consumers/threeDS/finalise', async (c) => {
    const { traceId, threeDSId } = await readBody(
      c,
      z.object({ traceId: z.string(), threeDSId: z.string() }),
    );
    const { check } = traceOf(c, data, traceId);
    // Passed is accepted as well as approved, so finalise can be repeated and a check without a
    // challenge goes through.
    if (check?.id !== threeDSId || !['approved', 'passed'].includes(check.state))
      return refuse('authentication_failed');
    check.state = 'passed';
    return c.json({});
  });

  function checkedIn(c: Call) {
    const id = c.req.param('id');
    const trace = [...data.get(traces).values()].find(({ check }) => check?.id === id);
    return trace?.check ? { check: trace.check, source: trace.source } : refuse('not_found', 404);
  }

  routes.get('/bank/checks/:id', (c) => {
    const { check, source } = checkedIn(c);
    return c.html(
      page({
        heading: bank,
        title: 'Is this you?',
        paragraphs: [`Somebody wants to use your card ending in ${source?.truncatedNumber}.`],
        links: [
          { text: 'Approve', url: `/bank/checks/${check.id}/approved` },
          { text: 'Decline', url: `/bank/checks/${check.id}/declined` },
        ],
      }),
    );
  });

  routes.get('/bank/checks/:id/:answer{approved|declined}', (c) => {
    const { check } = checkedIn(c);
    // The first answer counts: approving after a decline changes nothing, and a check that has
    // passed stays so.
    if (check.state === 'open')
      check.state = c.req.param('answer') === 'approved' ? 'approved' : 'declined';
    const result = new URL('/bank/result', c.req.url);
    result.hostname = RESULT_HOST;
    return c.redirect(result.href);
  });

  routes.get('/bank/result', (c) =>
    c.html(page({ heading: bank, title: 'Thank you', paragraphs: [] })),
  );
};
