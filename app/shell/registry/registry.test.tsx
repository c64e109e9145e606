import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import type { NavigatorTable } from '../../base/navigation/table';
import { rootStack } from '../navigation/routes/rootStack';
import { rootReducer } from '../store/rootReducer';
import { roots } from '../store/rootSaga';
import { features } from './features';
import { firstScreens } from './firstScreens';
import { laterScreens } from './laterScreens';

const sources = readdirSync('app', { recursive: true, encoding: 'utf8' })
  .filter((file) => /\.tsx?$/.test(file) && !file.includes('.test.'))
  .map((file) => readFileSync(`app/${file}`, 'utf8'));
const found = (pattern: RegExp, texts = sources) =>
  texts.flatMap((text) => [...text.matchAll(pattern)].map(([, match = '']) => match));

const screensOf = ({ routes }: NavigatorTable): string[] =>
  routes.flatMap(({ name, screen, navigator }) =>
    navigator ? screensOf(navigator) : (screen ?? name),
  );

test('every route has a screen', () => {
  const screens = { ...firstScreens, ...laterScreens };
  expect(screensOf(rootStack).filter((name) => !(name in screens))).toEqual([]);
});

test('every slice of the state has a reducer in a `feature.ts`', () => {
  const declarations = found(/^ {2}interface StoreState \{\n(.*?)^ {2}\}/gms);
  const slices = found(/^ {4}(\w+):/gm, declarations);
  expect(slices).toContain('order');
  const kept = Object.keys(rootReducer(undefined, { type: 'START' }));
  expect(slices.filter((slice) => !kept.includes(slice))).toEqual([]);
});

test('every workflow that waits for actions is started by another one', () => {
  const watchers = found(/^export const (\w+) = (?:guarded|on|watch\w*)[(<]/gm);
  expect(watchers).toContain('watchListOrders');
  const once = new Set<string>();
  const again = new Set<string>();
  for (const word of found(/(\w+)/g)) (once.has(word) ? again : once).add(word);
  expect(watchers.filter((name) => !again.has(name))).toEqual([]);
});

test('what a feature brings has its place in the store', () => {
  const slices = Object.keys(rootReducer(undefined, { type: 'START' }));
  const brought = features.flatMap(({ reducers = {} }) => Object.keys(reducers));
  expect(slices).toEqual(expect.arrayContaining(brought));
  expect(new Set(brought).size).toBe(brought.length);
});

test('the root workflows are just those that the features bring', () => {
  const brought = features.flatMap(({ workflows = {} }) => Object.keys(workflows));
  expect(brought.sort()).toEqual([...roots].sort());
});
