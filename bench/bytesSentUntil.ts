import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright-core';

/** All files of `folder` that the phone's page and the app had asked for by then, as a server that gzips sends them. */
export async function bytesSentUntil(moment: number, page: Page, folder: string, content: string) {
  const asked = `performance.getEntriesByType('resource')
    .filter(({ name, startTime }) => name.includes('/assets/') && performance.timeOrigin + startTime < ${moment})
    .map(({ name }) => new URL(name).pathname.slice(1))`;
  const assets = await Promise.all(page.frames().map((frame) => frame.evaluate<string[]>(asked)));
  return [...new Set(['index.html', content, ...assets.flat()])]
    .map((file) => gzipSync(readFileSync(`${folder}/${file}`)).length)
    .reduce((sum, size) => sum + size, 0);
}
