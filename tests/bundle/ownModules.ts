import { readFileSync } from 'node:fs';

/** What is React Native's, and what the app can't start without. */
const needed = ['Clipboard', 'DeviceInfoHelper'];

/** The modules that the host writes, as its guide lists them, but for the needed ones. */
export const ownModules = readFileSync('docs/host.md', 'utf8')
  .split('\n')
  .filter((row) => /`\w+\.tsx?`/.test(row))
  .flatMap((row) =>
    [...(row.split('|')[2] ?? '').matchAll(/`(\w+)`/g)].map(([, name = '']) => name),
  )
  .filter((name) => !needed.includes(name));
