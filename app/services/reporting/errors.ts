export function recordError(error: unknown) {
  console.error(error);
}
export function logMessage(_message: string) {}
