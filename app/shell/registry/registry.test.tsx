import { expect, test } from 'vitest';
import type { NavigatorTable } from '../../base/navigation/table';
import { rootStack } from '../navigation/routes/rootStack';
import { rootReducer } from '../store/rootReducer';
import { roots } from '../store/rootSaga';
import { features } from './features';
import { firstScreens } from './firstScreens';
import { laterScreens } from './laterScreens';

const screensOf = ({ routes }: NavigatorTable): string[] =>
  routes.flatMap(({ name, screen, navigator }) =>
    navigator ? screensOf(navigator) : (screen ?? name),
  );

test('every route has a screen', () => {
  const screens = { ...firstScreens, ...laterScreens };
  expect(screensOf(rootStack).filter((name) => !(name in screens))).toEqual([]);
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
