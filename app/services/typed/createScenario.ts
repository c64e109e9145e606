import type * as z from 'zod';

/** A reply that the app understands, with a sample that the mock-scenario tool can give in its place. */
export interface Scenario<Schema extends z.ZodType = z.ZodType, Primary extends boolean = boolean> {
  name: string;
  /** The normal reply. Every other one is a failure. */
  primary: Primary;
  error: boolean;
  /** Of the body. */
  schema: Schema;
  response: { status: number; body?: z.input<Schema>; headers?: Record<string, string> };
}

type Given<Schema extends z.ZodType, Primary extends boolean> = Pick<
  Scenario<Schema>,
  'name' | 'schema' | 'response'
> & { primary?: Primary };

export const createScenario = <Schema extends z.ZodType, const Primary extends boolean = false>({
  primary = false as Primary,
  ...given
}: Given<Schema, Primary>): Scenario<Schema, Primary> => ({ ...given, primary, error: !primary });

/** The normal reply. */
export const success = <Schema extends z.ZodType>(
  schema: Schema,
  status: number,
  body: z.input<Schema>,
) =>
  createScenario({ name: 'Success Response', primary: true, schema, response: { status, body } });
