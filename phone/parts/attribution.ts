import type { AttributionEvent } from '../../app/platform/attribution';
import { cell, signal } from '../cell';

export const arrived = signal<AttributionEvent>();
/** What the app sends along with its requests to the attribution service. */
export const metadata = cell<Readonly<Record<string, string>>>({});

export const clickLink = (url: string) =>
  arrived.send({ error: null, params: { '+clicked_branch_link': true, $deeplink_path: url } });

export const fail = (error: string) => arrived.send({ error, params: null });
