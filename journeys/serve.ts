import { preview } from 'vite';
import type { TestProject } from 'vitest/node';

declare module 'vitest' {
  interface ProvidedContext {
    page: string;
  }
}

/** Serves the built app to all journeys. */
export default async function serve(project: TestProject) {
  const server = await preview({
    preview: { host: '127.0.0.1', port: 0, strictPort: false },
    logLevel: 'warn',
  });
  project.provide('page', server.resolvedUrls?.local[0] ?? '');
  return () => server.close();
}
