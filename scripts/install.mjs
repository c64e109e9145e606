// Installs what is missing, for the commands that work on a fresh clone. Uses nothing but Node itself.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

/**
 * Holds a copy of the lock file that the packages were last installed from.
 */
const installed = 'node_modules/.installed';

/**
 * Waits for the command to end. A command that couldn't start or was killed by a signal has no
 * status and counts as failed.
 */
export function run(command, args, options = {}) {
  const { status } = spawnSync(command, args, { stdio: 'inherit', ...options });
  return status ?? 1;
}

export function installPackages() {
  const wanted = readFileSync('package-lock.json', 'utf8');
  // Any change in the lock file, even a single character, leads to a new installation.
  if (existsSync(installed) && readFileSync(installed, 'utf8') === wanted) return;
  console.log('Installing packages…');
  if (run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel', 'error']) !== 0) process.exit(1);
  // Written only after npm has succeeded, so an installation that broke off is done again next
  // time.
  writeFileSync(installed, wanted);
}

/** The browser that journeys run in: the setting BROWSER_PATH, or one that is installed. */
export function findBrowser() {
  // A browser named in the setting wins without a look at the disk. Otherwise the folders of PATH
  // go in their order, and within each folder the names in theirs.
  const places = (process.env.PATH ?? '').split(':');
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  return (
    process.env.BROWSER_PATH ??
    places.flatMap((place) => names.map((name) => `${place}/${name}`)).find(existsSync)
  );
}

export function installBrowser() {
  if (findBrowser()) return;
  // Only root on a Debian system can go on to apt-get. Where Node has no getuid, as on Windows,
  // this ends with the message too.
  if (process.getuid?.() !== 0 || !existsSync('/etc/debian_version')) {
    console.error(
      'The journeys need Chromium. Install it (Debian: apt-get install chromium fonts-noto-core), or name a browser in BROWSER_PATH.',
    );
    process.exit(1);
  }
  console.log('Installing Chromium…');
  const quiet = { stdio: ['ignore', 'ignore', 'inherit'] };
  run('apt-get', ['update'], quiet);
  run('apt-get', ['install', '-y', '--no-install-recommends', 'chromium', 'fonts-noto-core'], {
    ...quiet,
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  });
  // What counts is whether a browser can be found now, not how the two commands ended.
  if (!findBrowser()) process.exit(1);
}
