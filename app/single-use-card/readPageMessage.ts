/** A page's `{ type, payload }`. Of any other text nothing is left. */
export function readPageMessage(text: string): { type?: unknown; payload?: unknown } {
  try {
    const { type, payload } = JSON.parse(text);
    return { type, payload };
  } catch {
    return {};
  }
}
