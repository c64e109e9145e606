import * as z from 'zod';
import { createScenario } from './createScenario';

// How the store directory refuses a call. The proxy's refusals have a body, and a scenario of their own.

export const UnauthorizedErrorScenario = createScenario({
  name: 'Error Response - Unauthorized',
  schema: z.object({}),
  response: { status: 401, body: {} },
});

export const ServerErrorScenario = createScenario({
  name: 'Error Response - Server',
  schema: z.object({}),
  response: { status: 500, body: {} },
});
