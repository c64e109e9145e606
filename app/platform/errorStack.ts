/** The way to where an error was thrown. One thrown while drawing also says in which component. */
export function errorStack(error: unknown): string | undefined {
  if (!(error instanceof Error)) return undefined;
  const { stack, componentInfo }: Error & { componentInfo?: string } = error;
  return componentInfo ? `${stack}\n${componentInfo}` : stack;
}
