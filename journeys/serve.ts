import { preview } from 'vite';
import type { TestProject } from 'vitest/node';

declare module 'vitest' {
  interface ProvidedContext {
    page: string;
  }
}

/** Serves the built app to all journeys; the setting WEB_BUILD names another build's folder. */
export default async function serve(project: TestProject) {
  const server = await preview({ build: { outDir: process.env.WEB_BUILD }, logLevel: 'warn' });
  project.provide('page', server.resolvedUrls?.local[0] ?? '');
  return () => server.close();
}
