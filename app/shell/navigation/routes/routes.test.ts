import { expect, test } from 'vitest';
import { TRACK_SCREEN_NAMES } from '../../../base/constants/trackScreenNames';
import { BottomNavTabNames } from '../../../base/navigation/BottomNavTabNames';
import type { NavigatorTable, RouteEntry } from '../../../base/navigation/table';
import { rootStack } from './rootStack';
import { tabs } from './tabs';

const navigators = (table: NavigatorTable): NavigatorTable[] => [
  table,
  ...(table.routes as RouteEntry[]).flatMap(({ navigator }) =>
    navigator ? navigators(navigator) : [],
  ),
];
const namesOf = ({ routes }: NavigatorTable) => routes.map(({ name }) => name);
const all = navigators(rootStack);

test('no navigator holds a name twice', () => {
  const twice = all.flatMap((table) => {
    const names = namesOf(table);
    return names.filter((name, at) => names.indexOf(name) !== at);
  });
  expect(twice).toEqual([]);
});

/** Screens that are gone; reports keep their names. */
const gone = [
  'profileTutorialModal',
  'updateProfileV2',
  'sessions',
  'help',
  'storeWebViewModal',
  'tolvenarCard',
  'tutorialModal',
  'storeWebViewBottomSheet',
  'loyaltyCurrentStatusBottomSheet',
];

test('every screen that product analytics knows can be opened', () => {
  const names = new Set(all.flatMap(namesOf));
  const missing = Object.keys(TRACK_SCREEN_NAMES).filter((name) => !names.has(name));
  expect(missing).toEqual(gone);
});

test('every tab has its place in the bar', () => {
  expect(namesOf(tabs)).toEqual(BottomNavTabNames);
});
