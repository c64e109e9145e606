/** What was thrown, as one line: name and message of an error, all else as JSON. */
export const errorText = (error: unknown): string =>
  error instanceof Error || typeof error === 'string'
    ? String(error)
    : (JSON.stringify(error) ?? String(error));
