import { NativeEventEmitter, NativeModules } from 'react-native';

/** A module of the host, for files that only phones load. It is looked up with its first use, and missed with a clear message. */
export const nativeModule = <T extends object>(name: string): T =>
  new Proxy({} as T, {
    get(_, operation) {
      const module: T | undefined = NativeModules[name];
      if (!module) throw new Error(`This host lacks the native module "${name}".`);
      return module[operation as keyof T];
    },
  });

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
