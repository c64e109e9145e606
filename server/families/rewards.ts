/*
 * Serves the loyalty programme of the signed-in consumer, along with gift cards and information
 * pages that need no sign-in. The member routes derive a standing from the shared data and the
 * account, and hand it to a reply builder. Changes are written straight to the member inside that
 * standing, which is how later requests come to see them. The gift card list has no account to go
 * by and takes its country from the request.
 */
import { z } from 'zod';
import type { Call, Family } from '../Family';
import { page } from '../pages/page';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { PAGES, topics } from '../rewards/benefits';
import { controlRoutes } from '../rewards/controlRoutes';
import { findGiftCard, giftCardsIn } from '../rewards/giftCards';
import { claimAt } from '../rewards/members';
import { PICTURES } from '../rewards/pictureAddresses';
import { offersReply, statusReply, tierInfoReply } from '../rewards/replies';
import { type Standing, standingOf } from '../rewards/standing';
import { readerOf } from '../shop/language';
import { DIRECTORY } from '../shop/resources';
import { signedIn } from '../signedIn';

const LOYALTY = '/:country/loyalty/v2';

/** Points, tiers, offers and gift cards of the rewards programme. */
export const rewards: Family = (routes, data) => {
  // Each route under LOYALTY here goes through this, so none of them answers for a consumer whom
  // the programme does not know.
  function standing(c: Call) {
    const found = standingOf(data, signedIn(c));
    return found.member.isKnown ? found : refuse('NOT_FOUND', 404);
  }
  // The second argument is a locale made from the account's country, such as en-AU.
  const reader = (c: Call) => readerOf(c.req.url, `en-${signedIn(c).countryCode}`);
  function sendOffers(c: Call) {
    // A limit counts only if it is all digits: "2" gives 2, while "-1", "1.5" or none gives
    // undefined. "0" is kept as 0, because the test is made on the text, and a text of one
    // character is truthy.
    const limit = /^\d+$/.exec(c.req.query('limit') ?? '')?.[0];
    return c.json(offersReply(reader(c), standing(c), limit ? Number(limit) : undefined));
  }

  routes.get(`${LOYALTY}/loyalty-status-v2`, (c) => c.json(statusReply(reader(c), standing(c))));
  routes.get(`${LOYALTY}/tier-info`, (c) => c.json(tierInfoReply(standing(c))));
  routes.put(`${LOYALTY}/change-enrollment`, async (c) => {
    const { member } = standing(c);
    const { isEnrolled } = await readBody(c, z.object({ isEnrolled: z.boolean() }));
    member.isEnrolled = isEnrolled;
    return c.json({ isEnrolled });
  });

  routes.get(`${LOYALTY}/offers`, sendOffers);
  routes.post(`${LOYALTY}/offers/activate`, async (c) => {
    const { offerIds } = await readBody(c, z.object({ offerIds: z.array(z.number()) }));
    claim(standing(c), offerIds);
    // claim throws when it refuses, so this is reached after a success only. The standing is
    // derived anew here, and the reply shows the new statuses.
    return sendOffers(c);
  });

  routes.get(`${LOYALTY}/npuf-enrollment-status`, (c) =>
    c.json({ npufEnrollment: standing(c).member.paysNothingUpFront }),
  );
  routes.put(`${LOYALTY}/change-npuf-enrollment`, async (c) => {
    const { member } = standing(c);
    const { enrollNPUF } = await readBody(c, z.object({ enrollNPUF: z.boolean() }));
    member.paysNothingUpFront = enrollNPUF;
    return c.json({ npufEnrollment: enrollNPUF });
  });

  routes.get(`${DIRECTORY}/gift_cards`, (c) => {
    const { origin, country } = readerOf(c.req.url);
    const cards = giftCardsIn(country).map(({ id, name }) => ({
      id,
      type: 'gift_cards',
      links: { self: `${origin}/gift-cards/${id}` },
      attributes: { name, imageUrl: `${origin}/${PICTURES}/${id}/picture.svg` },
    }));
    return c.json({ data: cards });
  });

  pages(routes, data);
  controlRoutes(routes, data);
};

/** All of them or none. One that is claimed already costs nothing. */
function claim({ member, offers, claimsLeft }: Standing, offerIds: number[]) {
  if (!member.isEnrolled) refuse('NOT_ENROLLED', 403);
  // The Set drops repeated ids, so [1, 1] costs one claim. An unknown id refuses the whole call,
  // while offers that are not AVAILABLE fall out silently; that is why a repeated claim succeeds.
  const wanted = [...new Set(offerIds)]
    .map((id) => offers.find(({ offerId }) => offerId === id) ?? refuse('OFFER_NOT_FOUND', 404))
    .filter(({ status }) => status === 'AVAILABLE');
  // Both remaining checks stand before the first write, so a refusal leaves no claim behind. With
  // two claims left, three available offers are refused together.
  if (wanted.length > claimsLeft) refuse('NO_CLAIM_LEFT', 409);
  if (wanted.some(({ endsAt }) => endsAt < Date.now())) refuse('OFFER_ENDED', 409);
  for (const { offerId } of wanted) member.claims.set(offerId, claimAt(Date.now()));
  // Grows by the newly claimed offers alone, so by 0 when all of them were claimed before.
  member.claimsMade += wanted.length;
}

const pages: Family = (routes) => {
  // Each topic gets a fixed route of its own, so an address with another topic matches none of
  // these.
  for (const [topic, [title, text]] of Object.entries(topics)) {
    routes.get(`${PAGES}/${topic}`, (c) =>
      c.html(page({ title, heading: 'Vimro Rewards', paragraphs: [text] })),
    );
  }
  routes.get('/gift-cards/:id', (c) => {
    const { name } = findGiftCard(c.req.param('id')) ?? refuse('not_found', 404);
    // Only the exact text "true" empties the heading, which leaves the page without its header
    // bar; "1" or "TRUE" keeps it.
    return c.html(
      page({
        title: `${name} gift card`,
        heading: c.req.query('hide_navigation') === 'true' ? '' : 'All gift cards',
        note: 'The local service sells none.',
        paragraphs: ['Choose an amount, make the first of four payments, and give it today.'],
      }),
    );
  });
};
