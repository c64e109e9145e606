import type { HttpBindings } from '@hono/node-server';
import type { Context, Hono } from 'hono';
import type { Account } from './Account';
import type { Data } from './Data';
import type { Session } from './sessions';

export interface Env {
  /** Absent when a test asks the service without a port. */
  Bindings: Partial<HttpBindings>;
  Variables: { account?: Account; session?: Session; isMissing?: boolean; isCut?: boolean };
}

export type Call = Context<Env>;
type Routes = Hono<Env>;

/** A family of calls: adds its routes, and keeps what it knows in parts of the data. */
export type Family = (routes: Routes, data: Data) => void;
