import type * as z from 'zod';
import type { Scenario } from './createScenario';

/** What a call of the service takes and answers. The schemas of what it sends give it its types. */
export interface CallDefinition {
  /** For people. */
  name: string;
  /** Below the client's base address. A part such as ":listId" is filled from the parameter of that name. */
  url: string;
  method: 'GET' | 'POST' | 'PATCH' | 'DELETE';
  urlParamSchema?: z.ZodType;
  urlQuerySchema?: z.ZodType;
  requestSchema?: z.ZodType;
  scenarios: readonly Scenario[];
}

export const createCall = <const Definition extends CallDefinition>(definition: Definition) =>
  definition;
