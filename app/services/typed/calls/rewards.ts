/*
 * Describes the call that fetches the explanations of loyalty points and tiers, as titled sections
 * in which paragraphs and tables may follow each other in any order.
 */
import * as z from 'zod';
import { createCall } from '../createCall';
import { success } from '../createScenario';
import { UnauthorizedErrorScenario } from '../UnauthorizedErrorScenario';

/**
 * A value may be a number such as 60 or a text such as "31 December 2030", so its type must be
 * checked before any sum. 0 is a real value, as in "Late payments so far", and must not be taken
 * for a missing one.
 */
const rowSchema = z.object({ description: z.string(), value: z.union([z.string(), z.number()]) });

/**
 * Entries of contents carry no tag: a text is one paragraph, and an array is one table with its
 * rows.
 */
export const tierInfoSchema = z.object({
  info: z.array(
    z.object({
      title: z.string(),
      /** Paragraphs and tables. */
      contents: z.array(z.union([z.string(), z.array(rowSchema)])),
    }),
  ),
});

/**
 * The call has no schema for path, query or body, so its function in the client can be called
 * without an argument.
 */
export const rewardsCalls = {
  getLoyaltyTierInfo: createCall({
    name: 'Get Loyalty Tier Info',
    url: 'loyalty/v2/tier-info',
    method: 'GET',
    scenarios: [
      success(tierInfoSchema, 200, {
        info: [
          {
            title: 'How you earn points',
            contents: [
              'You earn points when you pay an instalment on time.',
              [
                { description: 'Payments on time', value: 6 },
                { description: 'Points so far', value: 60 },
              ],
            ],
          },
          {
            title: 'Tiers',
            contents: [
              'The more points you have, the higher your tier.',
              [
                { description: 'Gold', value: 100 },
                { description: 'Your tier holds until', value: '31 December 2030' },
              ],
            ],
          },
          { title: 'Offers', contents: ['Each 50 points unlock an offer.'] },
          {
            title: 'Late payments',
            contents: [
              'Late payments earn no points.',
              [{ description: 'Late payments so far', value: 0 }],
            ],
          },
          { title: 'Questions?', contents: ['Our help centre has the answers.'] },
        ],
      }),
      UnauthorizedErrorScenario,
    ],
  }),
};
