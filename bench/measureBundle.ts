import { execFileSync } from 'node:child_process';
import { statSync } from 'node:fs';

/** What an Android phone gets, and how much of it runs before the first screen. */
export function measureBundle() {
  const told = execFileSync('npm', ['run', '--silent', 'bundle:android'], { encoding: 'utf8' });
  return {
    modules: Number(/(\d+) modules/.exec(told)?.[1]),
    bytes: statSync('dist/android/app.hbc').size,
  };
}
