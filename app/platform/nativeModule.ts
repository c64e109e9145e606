import { NativeEventEmitter, NativeModules } from 'react-native';

/** Android throws when an operation is given fewer values than it takes: none of them can be left out. */
type Exact<Module> = {
  [Operation in keyof Module]: Module[Operation] extends (...values: infer Values) => unknown
    ? Values extends Required<Values>
      ? Module[Operation]
      : 'No value of a native operation can be left out.'
    : Module[Operation];
};

/**
 * A module of the host, for files that only phones load. It is looked up at each use. Without it nothing is done,
 * and who waits for an answer gets an error: it costs its own feature alone.
 */
export const nativeModule = <T extends Exact<T>>(name: string): T =>
  new Proxy({} as T, {
    get: (_, operation) => {
      const module: T | undefined = NativeModules[name];
      return module ? module[operation as keyof T] : () => refuse(name);
    },
  });

/** One that the app can't start without. */
export const neededModule = <T extends Exact<T>>(name: string): T =>
  new Proxy({} as T, {
    get(_, operation) {
      const module: T | undefined = NativeModules[name];
      if (!module) throw lacking(name);
      return module[operation as keyof T];
    },
  });

const lacking = (name: string) => new Error(`This host lacks the native module "${name}".`);

function refuse(name: string) {
  const refused = Promise.reject(lacking(name));
  refused.catch(() => {}); // most operations are not waited for
  return refused;
}

/** Events that a module of the host sends. Gives back the function that stops listening. */
export function onNativeEvent<E>(
  name: string,
  event: string,
  listener: (event: E) => void,
): () => void {
  const emitter = new NativeEventEmitter(nativeModule(name));
  const subscription = emitter.addListener(event, (value) => listener(value as E));
  return () => subscription.remove();
}
