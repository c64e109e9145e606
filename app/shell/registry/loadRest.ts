// The app comes in two parts: what its first screen needs, and the rest.

/** Before the second and the third try. */
const pauses = [300, 1500];

let bring: () => Promise<unknown> = async () => {};
let loading: Promise<unknown> | undefined;

/** The navigator says how; an app without one has no rest. */
export function bringRestBy(way: typeof bring) {
  bring = way;
  loading = undefined;
}

/** Begins once the first screen stands, or when somebody can't go on without it. After a failure it can be asked anew. */
export function loadRest() {
  loading ??= bringPatiently().catch((error) => {
    loading = undefined;
    throw error;
  });
  return loading;
}

async function bringPatiently() {
  for (const pause of pauses) {
    try {
      return await bring();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
  return bring();
}
