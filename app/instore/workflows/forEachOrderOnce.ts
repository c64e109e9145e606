import type { Action } from 'redux';
import { takeEvery } from 'typed-redux-saga';
import { guard } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import type { InStoreOrder } from '../store/records';

/** A watcher of push messages. One that comes again, as when its notification is pressed too, is dropped. */
export function forEachOrderOnce<Message extends Action<string>>(
  type: string,
  orderOf: (message: Message) => InStoreOrder | null | undefined,
  handler: (message: Message) => Generator,
) {
  const handle = guard(untilSignOut(handler));
  return function* watchOrders(): Generator {
    const told = new Set<string | number>();
    yield* takeEvery(type, function* (action: Action) {
      const message = action as Message;
      const order = orderOf(message);
      const id = order?.id ?? order?.orderId;
      if (id !== undefined && told.has(id)) return;
      if (id !== undefined) told.add(id);
      yield* handle(message);
    });
  };
}
