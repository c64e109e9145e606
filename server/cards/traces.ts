import { randomUUID } from 'node:crypto';
import type { Account } from '../Account';
import type { Data } from '../Data';
import type { Call } from '../Family';
import type { PaymentMethod } from '../orders/ledger';
import { refuse } from '../refuse';
import { signedIn } from '../signedIn';
import type { TestCard } from './testCards';

/** The way of one card to one purpose: opened for a consumer, bound to a source by `tokenize`, used once. */
export interface Trace {
  id: string;
  account: Account;
  /** "card", "payment" … */
  purpose: string;
  /** Null until something is tokenised. */
  source: PaymentMethod | null;
  /** What the source's test number asks for. */
  provokes: Pick<TestCard, 'refusal' | 'check'>;
  /** The bank's check, once one is opened. */
  check: { id: string; state: 'open' | 'approved' | 'declined' | 'passed' } | null;
  /** How the consumer's physical card compared with the preferred one. */
  scan: { isMatched: boolean; misses: number };
  isUsed: boolean;
}

export const traces = () => new Map<string, Trace>();

/** For whoever asks. Gives what the app needs to tokenise. */
export function openTrace(c: Call, data: Data, purpose: string) {
  const traceId = randomUUID();
  data.get(traces).set(traceId, {
    id: traceId,
    account: signedIn(c),
    purpose,
    source: null,
    provokes: {},
    check: null,
    scan: { isMatched: false, misses: 0 },
    isUsed: false,
  });
  return { url: new URL('/v1/tokenize', c.req.url).href, traceId };
}

/** Another consumer's is refused like one that there isn't. */
export function traceOf(c: Call, data: Data, traceId: string): Trace {
  const { id } = signedIn(c);
  const trace = data.get(traces).get(traceId);
  return trace?.account.id === id ? trace : refuse('not_found', 404);
}

/** What the trace may be used with now; it stays unused. */
export function sourceOf(trace: Trace, purpose: string): PaymentMethod {
  if (trace.purpose !== purpose) refuse('not_found', 404);
  if (trace.isUsed) refuse('trace_used', 409);
  if (trace.check && trace.check.state !== 'passed') refuse('authentication_required', 412);
  return trace.source ?? refuse('precondition_failed', 412);
}

/** The same, and uses it up. */
export function spendTrace(trace: Trace, purpose: string): PaymentMethod {
  const source = sourceOf(trace, purpose);
  trace.isUsed = true;
  return source;
}
