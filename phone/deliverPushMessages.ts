import { state } from './parts/appState';
import { state as connection } from './parts/network';
import { arrived } from './parts/pushMessaging';
import { tags } from './parts/reports';
import { localService } from './service';

/** Hands the app what the service has sent to its consumer. Messages wait while it is not in front or offline. */
export async function deliverPushMessages() {
  const { consumerId } = tags.get();
  if (!consumerId || state.get() === 'background' || !connection.get().isConnected) return;
  const messages = await localService()
    .takePushMessages(consumerId)
    .catch(() => []);
  for (const message of messages) arrived.send(message);
}
