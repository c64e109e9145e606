import { useEffect, useState } from 'react';
import { controlClient } from '../server/controlClient';
import { build } from './parts/host';
import { useCell } from './useCell';

type Client = ReturnType<typeof controlClient>;
/** What can be asked without saying more. */
type Question = {
  [What in keyof Client]: Client[What] extends () => unknown ? What : never;
}[keyof Client];
type Told<What extends Question> = Awaited<ReturnType<Client[What]>>;

/** The local service that this phone's app calls. */
export const localService = () => controlClient(build.get().service);

/** Asks now and every other second. Gives back the function that ends it. */
export function keepAsking(ask: () => void) {
  ask();
  const timer = setInterval(ask, 2000);
  return () => clearInterval(timer);
}

/** What the service tells, asked for again every other second. Null while it doesn't answer. */
export function useControl<What extends Question>(what: What): Told<What> | null {
  const [told, setTold] = useState<Told<What> | null>(null);
  const { service } = useCell(build);
  useEffect(() => {
    async function ask() {
      try {
        const next = (await controlClient(service)[what]()) as Told<What>;
        setTold((before) => (isSame(before, next) ? before : next));
      } catch {
        setTold(null);
      }
    }
    return keepAsking(ask);
  }, [service, what]);
  return told;
}

const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);
