/*
 * Reports how far the signed-in consumer's identity check has come, and serves the passport
 * countries and a few sample pages. The checks themselves are in four other families, which are
 * registered at the end on the same routes and with the same data.
 */
import type { Family } from '../Family';
import { captureChecks } from '../identity/captureChecks';
import { controlRoutes } from '../identity/controlRoutes';
import { documentChecks } from '../identity/documentChecks';
import { identityOf, identityStatusOf, profileAttemptsLeft } from '../identity/identities';
import { profileChecks } from '../identity/profileChecks';
import { page } from '../pages/page';
import { signedIn } from '../signedIn';

/**
 * Sorted by English country name and not by code, so DE comes after FR. The reply keeps this
 * order. The space at the end of the first part keeps SG and ZA apart.
 */
const issuers = (
  'AR AU AT BE BR CA CL CN DK FJ FI FR DE GR IN ID IE IT JP KE MY MX NL NZ NO PG PH PL PT WS SG ' +
  'ZA KR ES LK SE CH TH TO GB US VN'
).split(' ');

/** How a consumer proves who they are: by profile, credit records, document or photo. */
export const identity: Family = (routes, data) => {
  routes.get('/v1/consumers/identities', (c) => {
    const account = signedIn(c);
    const identity = identityOf(data, account);
    const { documents, capture, canCapture, credit } = identity;
    // A null `credit` means that this account has no credit check, and both credit flags are
    // false. With an outcome the check stays enabled but is no longer due.
    return c.json({
      identityCheckStatus: identityStatusOf(data, account),
      identityDocuments: documents,
      biometricCheckProgress: capture,
      biometricCheckEnabled: canCapture,
      creditHeaderCheckEnabled: credit !== null,
      identityCheckMetadata: {
        shouldPerformCreditHeaderCheck: credit !== null && !credit.outcome,
        numberOfProfileCheckAttemptsLeft: profileAttemptsLeft(identity),
      },
    });
  });

  routes.get('/v1/consumers/identities/passport/countries', (c) => {
    // The account is not used; the call only makes sure that somebody is signed in.
    signedIn(c);
    const names = new Intl.DisplayNames('en', { type: 'region' });
    // Gives pairs such as DE and "Germany".
    return c.json(Object.fromEntries(issuers.map((code) => [code, names.of(code)])));
  });

  routes.get('/legal/help/hc/:locale{en-au|en-nz}/articles/:article{360001114266-.+}', (c) =>
    c.html(
      page({
        title: 'How can I verify my account?',
        note: 'Help centre',
        paragraphs: ['Send us a clear photo of your driver licence, Medicare card or passport.'],
      }),
    ),
  );

  // The pattern lets three names through, so the title can be made from the path by raising its
  // first letter.
  routes.get('/credit-bureaus/:name{equifax|experian|illion}', (c) =>
    c.html(
      page({
        title: c.req.param('name').replace(/^./, (first) => first.toUpperCase()),
        note: 'Credit reporting agency',
        paragraphs: ['This is a sample page. It stands where the agency’s own web site stands.'],
      }),
    ),
  );

  for (const family of [profileChecks, documentChecks, captureChecks, controlRoutes]) {
    family(routes, data);
  }
};
