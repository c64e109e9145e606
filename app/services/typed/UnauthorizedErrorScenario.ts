import * as z from 'zod';
import { createScenario } from './createScenario';

/** The proxy refused the access token. Each of its calls lists this among its scenarios. */
export const UnauthorizedErrorScenario = createScenario({
  name: 'Error Response - Unauthorized',
  schema: z.object({
    timestamp: z.string(),
    error: z.literal('Unauthorized'),
    message: z.string(),
  }),
  response: {
    status: 401,
    body: { timestamp: '2021-03-08T21:45:59.927+00:00', error: 'Unauthorized', message: '' },
  },
});
