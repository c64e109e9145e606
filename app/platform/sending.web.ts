import { phonePart } from './phonePart';

export async function send(address: string, options: RequestInit): Promise<Response> {
  const startedAt = performance.now();
  const report = (status: number | string) =>
    phonePart('reports').requests.add({
      method: options.method ?? 'GET',
      address: withoutCardToken(address),
      status,
      milliseconds: Math.round(performance.now() - startedAt),
    });
  if (!phonePart('network').state.get().isConnected) {
    report('offline');
    throw new Error('The phone is offline.');
  }
  try {
    // With its cache the browser would let a call wait for an earlier one to the same address.
    const reply = await fetch(address, { cache: 'no-store', ...options });
    report(reply.status);
    return reply;
  } catch (error) {
    report('no reply');
    throw error;
  }
}

/** Calls about one card have its token in their path. */
const withoutCardToken = (address: string) =>
  address.replace(
    /(\/(?:cards|payment-method)\/)(?!(?:start|complete|preferred)(?:[/?]|$))[^/?]+/,
    '$1(card)',
  );
