// Type check, lint, every test and journey. The last line counts them.
import { installBrowser, installPackages, run } from './install.mjs';

process.env.TEST_DEV_PASSWORD ??= 'for-development-only'; // a journey looks that it isn't built in
installPackages();
installBrowser();
const steps = [
  ['tsc'],
  ['biome', 'check', '--error-on-warnings'],
  ['vite', 'build', '--logLevel', 'warn'],
  ['vitest', 'run', ...process.argv.slice(2)],
];
for (const [tool, ...args] of steps) {
  const status = run(`node_modules/.bin/${tool}`, args);
  if (status === 0) continue;
  if (tool !== 'vitest')
    console.log(`\n${tool} found mistakes; no test ran.\n\n0 passed, 1 failed`);
  process.exit(status);
}
