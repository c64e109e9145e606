import type { z } from 'zod';
import type { Call } from './Family';
import { refuse } from './refuse';

/** The JSON body of a call. One of another shape is refused as "invalid_object". */
export async function readBody<Shape extends z.ZodType>(c: Call, shape: Shape) {
  const body: unknown = await c.req.json().catch(() => undefined);
  const read = shape.safeParse(body);
  return read.success ? read.data : refuse('invalid_object');
}
