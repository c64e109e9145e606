import type { Send } from '../controlClient';
import type { PosCard } from './posCards';

/** `consumer` is an id or an e-mail address. */
export const posCardControl = (send: Send) => ({
  posCard: (consumer: string) =>
    send<PosCard | null>(`pos-card?${new URLSearchParams({ consumer })}`),
  /** A copy of the card for a wallet. Who has no card gets one, with a PIN. */
  readyPosCard: (consumer: string) =>
    send<{ ending: string; referenceId: string }>('pos-card', { consumer }),
});
