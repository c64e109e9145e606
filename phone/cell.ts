// What the simulated phone is made of. The panel sets a cell, the app reads it, or the other way round.

export interface Cell<T> {
  get(): T;
  set(value: T): void;
  /** Gives back the function that ends the subscription. */
  subscribe(listener: () => void): () => void;
}

/** A value of the phone. With a name it outlives a reload of the page. */
export function cell<T>(initial: T, name?: string): Cell<T> {
  const key = name && `phone.${name}`;
  const stored = key ? browserStorage()?.getItem(key) : null;
  let value: T = stored ? JSON.parse(stored) : initial;
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set(next) {
      value = next;
      if (key) browserStorage()?.setItem(key, JSON.stringify(next));
      for (const listener of [...listeners]) listener();
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

interface Signal<T> {
  /** True when a listener handled it; the newest listener is asked first. */
  send(value: T): boolean;
  /** Gives back the function that stops listening. */
  listen(listener: (value: T) => unknown): () => void;
}

/** Something that happens to the phone: a press on a hardware button, a push message. */
export function signal<T = void>(): Signal<T> {
  let listeners: ((value: T) => unknown)[] = [];
  return {
    send: (value) => listeners.some((listener) => listener(value) === true),
    listen(listener) {
      listeners = [listener, ...listeners];
      return () => {
        listeners = listeners.filter((other) => other !== listener);
      };
    },
  };
}

export interface Log<T> extends Cell<readonly T[]> {
  add(entry: T): void;
}

/** A running list that the panel shows, newest last. */
export function log<T>(most = 500): Log<T> {
  const entries = cell<readonly T[]>([]);
  return { ...entries, add: (entry) => entries.set([...entries.get(), entry].slice(-most)) };
}

// Tests run the phone without a browser.
const browserStorage = () => (typeof localStorage === 'undefined' ? undefined : localStorage);
