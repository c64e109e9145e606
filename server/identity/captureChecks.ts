/*
 * Runs the two steps an app takes to have a photographed document checked. The first hands out an
 * applicant id and remembers it on the account's identity; the second accepts only such an id and
 * marks the capture as submitted, which is the state a verdict waits for.
 */
import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import type { Family } from '../Family';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { signedIn } from '../signedIn';
import { identityOf } from './identities';

/** A photographed document. Its verdict is given in the control panel. */
export const captureChecks: Family = (routes, data) => {
  routes.post('/v1/consumers/identities/biometric/applicants', (c) => {
    const { canCapture, applicantIds } = identityOf(data, signedIn(c));
    // Nothing returns after a refusal here, so the code relies on refuse throwing.
    if (!canCapture) refuse('verification_not_performed');
    const applicantId = randomUUID();
    applicantIds.push(applicantId);
    return c.json({ applicantId, sdkToken: `capture.${randomUUID()}` });
  });

  routes.post('/v1/consumers/identities/biometric/checks', async (c) => {
    const identity = identityOf(data, signedIn(c));
    const { applicantId } = await readBody(c, z.object({ applicantId: z.string() }));
    // An id handed to another account is answered like one that never existed.
    if (!identity.applicantIds.includes(applicantId)) refuse('not_found', 404);
    identity.capture = 'CHECK_SUBMITTED';
    return c.json({});
  });
};
