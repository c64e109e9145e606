import type { UpdateStatus } from '../../app/platform/updates';
import { cell } from '../cell';
import { restartApp } from './appState';

/** Name of the over-the-air update that the app takes for the running one. No code is ever loaded here. */
export const label = cell('', 'updates.label');
export const deploymentKey = cell('', 'updates.deploymentKey');

const courses = {
  sound: ['checking', 'downloading', 'installing', 'installed'],
  missing: ['checking', 'upToDate'],
  'badly signed': ['checking', 'downloading', 'error'],
} satisfies Record<string, UpdateStatus[]>;
type Condition = keyof typeof courses;

/** Of each build's update, by the number of its pull request. One that isn't named is sound. */
export const conditions = cell<Readonly<Record<string, Condition>>>({}, 'updates.conditions');

/** A key is the platform and the build: "ios-101". */
export async function install(key: string, onStatus: (status: UpdateStatus) => void) {
  const build = key.replace(/^\w+-/, '');
  const condition = key ? (conditions.get()[build] ?? 'sound') : 'missing';
  for (const status of courses[condition]) {
    await new Promise((resolve) => setTimeout(resolve, 50));
    onStatus(status);
  }
  if (condition === 'sound') run(`pr-${build}`, key);
}

export const runShippedBuild = () => run('', '');

function run(nextLabel: string, key: string) {
  label.set(nextLabel);
  deploymentKey.set(key);
  restartApp();
}
