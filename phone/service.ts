import { useCallback, useEffect, useState } from 'react';
import { build } from './parts/host';
import { useCell } from './useCell';

/** Asks the local service's control address; with a body it tells it something. */
export async function control<T>(what: string, body?: object): Promise<T> {
  const reply = await fetch(`${build.get().service}control/${what}`, {
    method: body ? 'POST' : 'GET',
    headers: body && { 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  });
  if (!reply.ok) throw new Error(`The service refuses this (${reply.status}).`);
  return reply.json();
}

/** What the service tells, asked for again every other second. Null while it doesn't answer. */
export function useControl<T>(what: string): T | null {
  const [answer, setAnswer] = useState<T | null>(null);
  const { service } = useCell(build);
  const ask = useCallback(async () => {
    try {
      const next = await control<T>(what);
      setAnswer((before: T | null) => (isSame(before, next) ? before : next));
    } catch {
      setAnswer(null);
    }
  }, [what]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another service answers something else
  useEffect(() => {
    ask();
    const timer = setInterval(ask, 2000);
    return () => clearInterval(timer);
  }, [ask, service]);
  return answer;
}

const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);
