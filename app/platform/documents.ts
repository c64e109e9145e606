import { nativeModule, onNativeEvent } from './nativeModule';

export interface StoredDocument {
  id: string;
  fields: Readonly<Record<string, unknown>>;
}

export type CollectionAnswer =
  | { documents: readonly StoredDocument[] }
  | { error: { name: string; message: string } };

const host = nativeModule<{
  subscribe(collection: string, subscription: number): void;
  unsubscribe(subscription: number): void;
}>('DocumentStoreHelper');
let subscriptions = 0;

/** Tells all documents of a collection in the cloud, at first and with each change. Gives back what ends that. */
export function watchCollection(collection: string, listener: (answer: CollectionAnswer) => void) {
  const subscription = ++subscriptions;
  const stop = onNativeEvent<CollectionAnswer & { subscription: number }>(
    'DocumentStoreHelper',
    'CollectionAnswer',
    (answer) => answer.subscription === subscription && listener(answer),
  );
  host.subscribe(collection, subscription);
  return () => {
    stop();
    host.unsubscribe(subscription);
  };
}
